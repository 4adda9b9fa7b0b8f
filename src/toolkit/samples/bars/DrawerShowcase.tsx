import { DrawerSample } from '../../overlays/SideDrawer';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';
import './DrawerShowcase.css';

export const DrawerShowcase = ({ showHeading }: WithHeading) => (
  <BarSamples>
    {showHeading && (
      <SampleHeading title="Drawer">
        In Material 3 it has the surface color with a tint and no shadow, in Material 2 the background color and a
        shadow.
      </SampleHeading>
    )}
    <DrawerSample>
      <div className="drawer-showcase">Drawer</div>
    </DrawerSample>
  </BarSamples>
);
