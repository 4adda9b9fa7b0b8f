/*
 * Shows a navigation rail with the mail destinations and a floating button as its leading element.
 * The selection is an index kept in this component, starting at the first destination, so it is
 * independent of the mail drawers that list the same destinations.
 */
import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../../../toolkit/controls/FloatingButton';
import { NavigationRail } from '../../../../toolkit/navigation/NavigationRail';
import { BarSamples } from '../../../../toolkit/samples/Samples';
import './M3NavigationRail.css';
import { m3MailDestinations } from './m3Destinations';

export function M3NavigationRail() {
  const [selected, onSelect] = useState(0);
  return (
    <BarSamples>
      <div className="m3-navigation-rail">
        <NavigationRail
          destinations={m3MailDestinations}
          labels="selected"
          leading={<FloatingButton label="Write" icon={editorIcon('create')} />}
          {...{ selected, onSelect }}
        />
      </div>
    </BarSamples>
  );
}
