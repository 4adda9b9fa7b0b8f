import { observer } from 'mobx-react-lite';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { SaveButtonBar } from '../SaveButtonBar';
import { KeptChanges } from './KeptChanges';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  /** Goes with it when it was changed. */
  also?: SavedDocument;
  label?: string;
  onSaved?: () => void;
}

/**
 * The way to the site for a document, filled while there is something to save. Where its changes are from an earlier
 * time, the owner is told here.
 */
export const SaveBar = observer(function SaveBar<Content>({
  document,
  also,
  label = 'Save',
  onSaved,
}: SaveBarProps<Content>) {
  const save = useSave();
  const more = also?.isChanged ? [also] : [];
  const saveAndTell = async () => {
    const [isSaved] = await Promise.all([save(document), ...more.map(save)]);
    if (isSaved) onSaved?.();
  };
  return (
    <>
      <KeptChanges document={document} />
      <SaveButtonBar
        label={label}
        kind={document.isChanged || more.length > 0 ? 'filled' : 'tonal'}
        onSave={saveAndTell}
      />
    </>
  );
});
