/*
 * Opens two sample dialogs from text buttons. A press passes a new element to open from useViews,
 * and each dialog gets close from the same hook for its own buttons. No open flag is kept here, so
 * a dialog goes away only through the views.
 */
import { Button } from '../../../../toolkit/controls/Button';
import { Page } from '../../../../toolkit/navigation/Page';
import { useViews } from '../../../../toolkit/navigation/useViews';
import { Dialog } from '../../../../toolkit/overlays/Dialog';
import { Samples } from '../../../../toolkit/samples/Samples';
import './M3Dialogs.css';

/**
 * Both buttons do the same thing: they close the dialog and report no choice to whoever opened it.
 */
function BasicDialog() {
  const { close } = useViews();
  const actions = (
    <>
      <Button kind="text" onPress={() => close()}>
        Okay
      </Button>
      <Button onPress={() => close()}>Dismiss</Button>
    </>
  );
  return (
    <Dialog title="What is a dialog?" actions={actions}>
      A dialog is a type of modal window that appears in front of app content to provide critical information, or prompt
      for a decision to be made.
    </Dialog>
  );
}

/**
 * This one is a whole page marked as a dialog, and its class name lets the style sheet and the
 * browser test find it.
 */
function FullScreenDialog() {
  const { close } = useViews();
  const actions = (
    <Button kind="text" onPress={() => close()}>
      Close
    </Button>
  );
  return <Page title="Full-screen dialog" className="m3-full-screen-dialog" actions={actions} isDialog />;
}

export function M3Dialogs() {
  const { open } = useViews();
  return (
    <Samples>
      <Button kind="text" onPress={() => open(<BasicDialog />)}>
        <strong>Show dialog</strong>
      </Button>
      <Button kind="text" onPress={() => open(<FullScreenDialog />)}>
        <strong>Show full-screen dialog</strong>
      </Button>
    </Samples>
  );
}
