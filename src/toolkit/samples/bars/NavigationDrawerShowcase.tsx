import { useState } from 'react';
import { Divider } from '../../controls/Divider';
import { DrawerDestinations } from '../../overlays/DrawerDestinations';
import { DrawerSample } from '../../overlays/SideDrawer';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';
import { logout, sampleDestinations } from './sampleDestinations';

const [chat, tasks, folder] = sampleDestinations('26');
const destinations = [chat!, tasks!, { ...folder!, above: <Divider /> }, logout];

export function NavigationDrawerShowcase({ showHeading }: WithHeading) {
  const [selected, onSelect] = useState(0);
  return (
    <BarSamples>
      {showHeading && (
        <SampleHeading title="NavigationDrawer">It has the surface color, in Material 3 with a tint.</SampleHeading>
      )}
      <DrawerSample>
        <DrawerDestinations {...{ destinations, selected, onSelect }} />
      </DrawerSample>
    </BarSamples>
  );
}
