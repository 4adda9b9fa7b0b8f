import { useContext } from 'react';
import { saveDocument } from '../../api/saveDocument';
import { useApp } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Button } from '../../toolkit/controls/Button';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';
import { Dialog } from '../../toolkit/overlays/Dialog';
import { useMessages } from '../../toolkit/overlays/useMessages';

/** `useSave()(document)` replaces it on the site, and asks the owner where another version was saved meanwhile. */
export function useSave() {
  const app = useApp();
  const { open } = useViews();
  const messages = useMessages();
  const stack = useContext(StackContext);
  return async <Content,>(document: SavedDocument<Content>) => {
    messages.dismissOutcomes();
    stack?.takeDraft();
    // Until whoever asked for it has put it where it belongs.
    await new Promise((done) => setTimeout(done));
    return saveDocument(app, document, (name) => open<'own' | 'site'>(<VersionDialog name={name} />));
  };
}

function VersionDialog({ name }: { name: string }) {
  const { close } = useViews();
  const actions = (
    <>
      <Button kind="text" onPress={() => close('site')}>
        Take the newer one
      </Button>
      <Button kind="text" onPress={() => close('own')}>
        Keep mine
      </Button>
    </>
  );
  return (
    <Dialog title="Which version stays?" actions={actions}>
      The {name} was saved from another window or device after you had begun. Only one of the two can stay.
    </Dialog>
  );
}
