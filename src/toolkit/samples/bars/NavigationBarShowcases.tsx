import { type ReactNode, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { BottomNavigationBar } from '../../navigation/BottomNavigationBar';
import { NavigationBar } from '../../navigation/NavigationBar';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';
import { OverContent } from './OverContent';
import { sampleDestinations } from './sampleDestinations';

const OverPage = ({ behind, children }: { behind: string; children: ReactNode }) => (
  <OverContent
    behind={
      <>
        {behind}
        <FloatingButton size="small" label={behind} icon={editorIcon('add')} />
      </>
    }
  >
    {children}
  </OverContent>
);

const destinations = sampleDestinations('12');

export function SampleNavigationBar() {
  const [selected, onSelect] = useState(0);
  return <NavigationBar {...{ destinations, selected, onSelect }} />;
}

export const NavigationBarShowcase = ({ showHeading }: WithHeading) => (
  <BarSamples>
    <OverPage behind="Behind NavBar">
      <SampleNavigationBar />
    </OverPage>
    {showHeading && (
      <SampleHeading title="NavigationBar (Material 3)">
        The toolkit draws it on the surface color, with elevation 3 and a tint. The theming engine’s component themes
        draw it on the background color with your surface blend.
      </SampleHeading>
    )}
  </BarSamples>
);

const olderDestinations = sampleDestinations('3');

export function BottomNavigationBarShowcase({ showHeading }: WithHeading) {
  const [selected, onSelect] = useState(0);
  return (
    <BarSamples>
      <OverPage behind="Behind Bottom">
        <BottomNavigationBar destinations={olderDestinations} {...{ selected, onSelect }} />
      </OverPage>
      {showHeading && (
        <SampleHeading title="BottomNavigationBar (Material 2)">
          The toolkit draws it on the theme’s canvas color, as a rule the background color, with elevation 8. The
          theming engine’s component themes draw it on the background color, with elevation 0.
        </SampleHeading>
      )}
    </BarSamples>
  );
}
