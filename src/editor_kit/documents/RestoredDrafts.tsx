import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { combineUndos } from '../../model/undo';
import { Note } from '../../toolkit/content/Note';
import { Button } from '../../toolkit/controls/Button';
import { useToasts } from '../../toolkit/overlays/useToasts';

export interface RestoredDraftsProps {
  /** The document that the note is about, by default all restored ones. */
  document?: SavedDocument;
}

const timeFormat = { month: 'short', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;
const nameWithTime = ({ name, restoredFrom }: SavedDocument) =>
  `${name} (${new Date(restoredFrom!).toLocaleString(undefined, timeFormat)})`;

/** Tells the owner that unsaved changes from an earlier visit are back. */
export const RestoredDrafts = observer(function RestoredDrafts({ document }: RestoredDraftsProps) {
  const { design } = useAppModel();
  const toasts = useToasts();
  const restored = design.restoredDocuments.filter((it) => !document || it === document);
  if (restored.length === 0) return null;
  const discard = async () => {
    const undo = await Promise.all(restored.map((document) => design.discardChanges(document)));
    toasts.offerUndo('Discarded', combineUndos(undo));
  };
  const goOn = () => {
    for (const document of restored) document.restoredFrom = null;
  };
  const actions = (
    <>
      <Button onPress={goOn}>Go on</Button>
      <Button kind="text" onPress={discard}>
        Discard
      </Button>
    </>
  );
  return (
    <Note title="Your changes are back" actions={actions}>
      They aren’t on the site yet: {restored.map(nameWithTime).join(', ')}.
    </Note>
  );
});
