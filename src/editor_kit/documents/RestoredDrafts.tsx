import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { loadDocument } from '../../api/loadDocument';
import { withProgress } from '../../api/withProgress';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { firstOf } from '../../model/statusMessage';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useToasts } from '../../toolkit/overlays/useToasts';
import './RestoredDrafts.css';

export interface RestoredDraftsProps {
  /** The document that the note is about, with its pages if it lists any. By default, all restored ones. */
  document?: SavedDocument;
}

/** Tells the owner that unsaved changes from an earlier visit are back. */
export const RestoredDrafts = observer(function RestoredDrafts({ document }: RestoredDraftsProps) {
  const app = useApp();
  const { design } = app.model;
  const toasts = useToasts();
  const [isEnding, setEnding] = useState(false);
  const isMeant = ({ kind }: SavedDocument) =>
    !document || [kind.option, kind.list?.option].includes(document.kind.option);
  const isAwaited = ({ isLoaded, kind }: SavedDocument) => !isLoaded && kind.load !== undefined;
  const changed = () => design.dirtyDocuments.filter(isMeant);
  const awaited = () => changed().filter(isAwaited);
  // The changes in a page come back once the page is loaded, which would otherwise happen when it is opened. What comes
  // with the design is on its way already.
  const load = () => Promise.allSettled(awaited().map((document) => loadDocument(app, document)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each design
  useEffect(() => void load(), [design]);
  const restored = () => changed().filter((document) => document.isRestored);
  // Names all changes from the start, so that the note doesn't grow and move the page below it.
  const named = changed().filter((it) => it.isRestored || (isAwaited(it) && !it.loadProblem && it.draft!.at > 0));
  if (named.length === 0) return null;
  const names = new Set(named.flatMap(({ kind }) => design.namesOf(kind)));
  const endWith = async (end: () => unknown) => {
    setEnding(true);
    if (awaited().length > 0) await withProgress(app.model, 'Please Wait Loading...', load);
    await end();
    setEnding(false);
  };
  const discard = async () => {
    // Changes in a list and in its pages go together.
    const isLeft = ({ kind: { list } }: SavedDocument) => awaited().some(({ kind }) => kind.option === list?.option);
    const documents = restored().filter((document) => !isLeft(document));
    if (documents.length > 0) {
      const pages = design.lists.unlistedPages().map((kind) => ({ kind, names: design.namesOf(kind) }));
      const undo = await design.discardAll(documents);
      const dropped = pages.flatMap(({ kind, names }) => (design.lists.has(kind) ? [] : names));
      const text = dropped.length > 0 ? `Discarded, with the new ${dropped.join(', ')}` : 'Discarded';
      toasts.offerUndo(text, undo);
    }
    const left = [...new Set(awaited().flatMap(({ kind }) => design.namesOf(kind)))];
    if (left.length > 0)
      toasts.show({ kind: 'error', text: `Not discarded, since it didn’t load: ${left.join(', ')}` });
  };
  const goOn = () => {
    for (const document of restored()) document.isRestored = false;
  };
  return (
    <aside className="restored-drafts">
      <p>Your changes are back: {firstOf([...names])}</p>
      <Button kind="text" isDisabled={isEnding} onPress={() => endWith(discard)}>
        Discard
      </Button>
      <IconButton
        label="Close"
        icon={editorIcon('close')}
        iconSize={20}
        isDisabled={isEnding}
        onPress={() => endWith(goOn)}
      />
    </aside>
  );
});
