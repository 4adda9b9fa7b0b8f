import { DrawerShowcase } from '../../samples/bars/DrawerShowcase';
import { NavigationDrawerShowcase } from '../../samples/bars/NavigationDrawerShowcase';

export default function Drawers() {
  return (
    <>
      <DrawerShowcase showHeading />
      <NavigationDrawerShowcase showHeading />
    </>
  );
}
