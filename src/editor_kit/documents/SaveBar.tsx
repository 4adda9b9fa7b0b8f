import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { SaveButtonBar } from '../SaveButtonBar';
import { RestoredDrafts } from './RestoredDrafts';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  /** Goes with it when it was changed. */
  also?: SavedDocument;
  label?: string;
}

/** For the document's own page. Where its changes are from an earlier time, the owner is told here. */
export const SaveBar = <Content,>(props: SaveBarProps<Content>) => (
  <>
    <RestoredDrafts document={props.document} />
    <PlainSaveBar {...props} />
  </>
);

/** The way to the site for a document, filled while there is something to save. */
export const PlainSaveBar = observer(function PlainSaveBar<Content>(props: SaveBarProps<Content>) {
  const { document, also, label = 'Save' } = props;
  const save = useSave();
  const { design } = useAppModel();
  const saveAndTell = async () => {
    // What was typed last may not have been seen yet.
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
