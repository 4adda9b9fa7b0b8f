import type { App } from '../api/App';
import { publishDesign } from '../api/publishDesign';
import { Button } from '../toolkit/controls/Button';
import { type Pages, usePages } from '../toolkit/navigation/usePages';
import { Dialog } from '../toolkit/overlays/Dialog';

type Choice = 'publish' | 'discard';

function UnpublishedDialog() {
  const { close } = usePages();
  const decide = (choice: Choice) => () => close(choice);
  const actions = (
    <>
      <Button kind="text" onPress={decide('discard')}>
        Discard
      </Button>
      <Button kind="text" onPress={decide('publish')}>
        Publish
      </Button>
    </>
  );
  return (
    <Dialog title="Publish your changes?" actions={actions}>
      The changes to this home page aren’t on the site yet.
    </Dialog>
  );
}

/** Asks what becomes of changes that would get lost with the design. False: everything stays as it is. */
export async function leaveDesign(app: App, { open }: Pages): Promise<boolean> {
  if (!app.model.hasUnpublishedBlocks()) return true;
  const choice = await open<Choice>(<UnpublishedDialog />);
  return choice === 'discard' || (choice === 'publish' && (await publishDesign(app)));
}
