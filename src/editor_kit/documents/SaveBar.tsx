import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { SaveButtonBar } from '../SaveButtonBar';
import { RestoredDrafts } from './RestoredDrafts';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  /** A second document, saved together with `document` if it has changes. */
  also?: SavedDocument;
  label?: string;
}

/** The save bar of a document's own page. It also tells the owner about changes restored from an earlier visit. */
export const SaveBar = <Content,>(props: SaveBarProps<Content>) => (
  <>
    <RestoredDrafts document={props.document} />
    <PlainSaveBar {...props} />
  </>
);

/** A "Save" button that is filled while the document has unsaved changes. */
export const PlainSaveBar = observer(function PlainSaveBar<Content>(props: SaveBarProps<Content>) {
  const { document, also, label = 'Save' } = props;
  const save = useSave();
  const { design } = useAppModel();
  const saveAndTell = async () => {
    // Changes are detected with a delay, so the last keystrokes may not count as changes yet.
    design.detectChanges();
    await Promise.all([save(document), also?.isDirty && save(also)]);
  };
  return (
    <SaveButtonBar
      label={label}
      kind={design.hasChanges(document.kind) || also?.isDirty ? 'filled' : 'outlined'}
      onSave={saveAndTell}
    />
  );
});
