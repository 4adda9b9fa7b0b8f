import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { SaveButtonBar } from '../SaveButtonBar';
import { RestoredDrafts } from './RestoredDrafts';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  /** A second document to save with `document`, if it has changes. */
  also?: SavedDocument;
  label?: string;
}

/** The save bar of a document's own page, where the owner also learns of restored changes. */
export const SaveBar = <Content,>(props: SaveBarProps<Content>) => (
  <>
    <RestoredDrafts document={props.document} />
    <PlainSaveBar {...props} />
  </>
);

export const PlainSaveBar = observer(function PlainSaveBar<Content>(props: SaveBarProps<Content>) {
  const { document, also, label = 'Save' } = props;
  const save = useSave();
  const { design } = useAppModel();
  const saveAndTell = async () => {
    // Changes are detected with a delay, which may have missed the last keystrokes.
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
