import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { BottomButton } from '../BottomButton';
import { RestoredDrafts } from './RestoredDrafts';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  /** Returns a second document to save with `document`, if there is one when the owner saves. */
  secondDocument?: () => SavedDocument | undefined;
  label?: string;
}

interface SaveBarWithDraftsProps<Content> extends SaveBarProps<Content> {
  /** Tells of restored changes in all documents, not only in this one. */
  hasAllDrafts?: boolean;
}

/** The save bar of a document's own page, where the owner also learns of restored changes. */
export const SaveBarWithDrafts = <Content,>({ hasAllDrafts, ...bar }: SaveBarWithDraftsProps<Content>) => (
  <>
    <RestoredDrafts document={hasAllDrafts ? undefined : bar.document} />
    <SaveBar {...bar} />
  </>
);

export const SaveBar = observer(function SaveBar<Content>(props: SaveBarProps<Content>) {
  const { document, secondDocument, label = 'Save' } = props;
  const save = useSave();
  const { design } = useAppModel();
  const saveAndTell = async () => {
    // Changes are detected with a delay, which may have missed the last keystrokes.
    design.detectChanges();
    const second = secondDocument?.();
    const retry = second && saveAndTell;
    await Promise.all([save(document, retry), second && save(second, retry)]);
  };
  return (
    <BottomButton
      label={label}
      kind={design.hasChangesWithin(document.kind) || secondDocument?.()?.isDirty ? 'filled' : 'outlined'}
      onPress={saveAndTell}
    />
  );
});
