/*
 * Shows the mail drawer in the page, and opens a second one over it at the press of a button. Each
 * drawer has its own selection, so a choice in the modal one leaves the sample in the page as it
 * was.
 */
import { Button } from '../../../../toolkit/controls/Button';
import { useViews } from '../../../../toolkit/navigation/useViews';
import { DrawerSample, SideDrawer } from '../../../../toolkit/overlays/SideDrawer';
import { BarSamples } from '../../../../toolkit/samples/Samples';
import './M3NavigationDrawer.css';
import { M3MailDrawer } from './M3MailDrawer';

export function M3NavigationDrawer() {
  const { open } = useViews();
  const openDrawer = () =>
    open(
      <SideDrawer label="Mail" side="end">
        <M3MailDrawer />
      </SideDrawer>,
    );
  return (
    <div className="m3-navigation-drawer">
      <BarSamples>
        <DrawerSample>
          <M3MailDrawer />
        </DrawerSample>
      </BarSamples>
      <Button kind="text" onPress={openDrawer}>
        <strong>Show modal navigation drawer</strong>
      </Button>
    </div>
  );
}
