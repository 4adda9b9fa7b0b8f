/*
 * Shows a bottom navigation bar together with content that lies behind it, followed by an optional
 * heading on its colors. The selected destination is kept here and handed to the bar with its
 * setter, so the bar itself decides what a press selects.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { OverContent } from '../bars/OverContent';
import { sampleDestinations } from '../bars/sampleDestinations';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';

/**
 * Made once when the module loads, so the bar gets the same list at every render.
 */
const destinations = sampleDestinations('3');

export function BottomNavigationBarShowcase({ showHeading }: WithHeading) {
  // Selection goes by number, starting from 0.
  const [selected, onSelect] = useState(0);
  return (
    <BarSamples>
      <OverContent
        behind={
          <>
            Behind Bottom
            <FloatingButton size="small" label="Behind Bottom" icon={editorIcon('add')} />
          </>
        }
      >
        <BottomNavigationBar {...{ destinations, selected, onSelect }} />
      </OverContent>
      {showHeading && (
        <SampleHeading title="BottomNavigationBar (Material 2)">
          The toolkit draws it on the theme’s canvas color, as a rule the background color, with elevation 8. The
          theming engine’s component themes draw it on the background color, with elevation 0.
        </SampleHeading>
      )}
    </BarSamples>
  );
}
