import { observer } from 'mobx-react-lite';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { SaveButtonBar } from '../SaveButtonBar';
import { KeptChanges } from './KeptChanges';
import { useSave } from './useSave';

export interface SaveBarProps<Content> {
  document: SavedDocument<Content>;
  label?: string;
  onSaved?: () => void;
}

/**
 * The way to the site for a document, filled while there is something to save. Where its changes are from an earlier
 * time, the owner is told here.
 */
export const SaveBar = observer(function SaveBar<Content>({
  document,
  label = 'Save',
  onSaved,
}: SaveBarProps<Content>) {
  const save = useSave();
  const saveAndTell = async () => {
    if (await save(document)) onSaved?.();
  };
  return (
    <>
      <KeptChanges document={document} />
      <SaveButtonBar label={label} kind={document.isChanged ? 'filled' : 'tonal'} onSave={saveAndTell} />
    </>
  );
});
