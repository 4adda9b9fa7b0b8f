import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { NavigationBar } from '../../navigation/NavigationBar';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';
import { OverContent } from './OverContent';
import { sampleDestinations } from './sampleDestinations';

const destinations = sampleDestinations('12');

export function SampleNavigationBar() {
  const [selected, onSelect] = useState(0);
  return <NavigationBar {...{ destinations, selected, onSelect }} />;
}

export const NavigationBarShowcase = ({ showHeading }: WithHeading) => (
  <BarSamples>
    <OverContent
      behind={
        <>
          Behind NavBar
          <FloatingButton size="small" label="Behind NavBar" icon={editorIcon('add')} />
        </>
      }
    >
      <SampleNavigationBar />
    </OverContent>
    {showHeading && (
      <SampleHeading title="NavigationBar (Material 3)">
        The toolkit draws it on the surface color, with elevation 3 and a tint. The theming engine’s component themes
        draw it on the background color with your surface blend.
      </SampleHeading>
    )}
  </BarSamples>
);
