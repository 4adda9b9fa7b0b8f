import { useContext } from 'react';
import { saveDocument } from '../../api/saveDocument';
import { useApp } from '../../app_context/useApp';
import type { Resolution } from '../../model/documents/mergeVersions';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { inSentence } from '../../model/statusMessage';
import { Button } from '../../toolkit/controls/Button';
import { StackContext, useViews } from '../../toolkit/navigation/useViews';
import { Dialog } from '../../toolkit/overlays/Dialog';
import { useToasts } from '../../toolkit/overlays/useToasts';

/**
 * Returns a function that saves a document on the site, once no form beside it is half filled. On a conflict, it asks
 * which version to keep. Whoever saves several gives a `retry` that saves all of them after a login.
 */
export function useSave() {
  const app = useApp();
  const { open } = useViews();
  const toasts = useToasts();
  const stack = useContext(StackContext);
  return async <Content,>(document: SavedDocument<Content>, retry?: () => unknown) => {
    toasts.dismissResults();
    if (stack?.keepInput() === false) return false;
    const ask = (document: SavedDocument) => open<Resolution>(<ConflictDialog document={document} />);
    return saveDocument(app, document, ask, retry);
  };
}

function ConflictDialog({ document }: { document: SavedDocument }) {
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
      {document.isEmptied ? (
        <>
          On your site, nothing is left of the {document.name}. “Keep mine” puts everything back there. “Take the newer
          one” removes it here, too, except for what you have just changed.
        </>
      ) : (
        <>
          After you had begun, another window or device has changed {inSentence(new Set(document.contested))}, too.
          Where both have changed the same, only one can stay. The rest is kept from both.
        </>
      )}
    </Dialog>
  );
}
