import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { Glyph } from '../../catalogues/icons/glyph';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Button } from '../../toolkit/controls/Button';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { useSave } from './useSave';

export interface SaveButtonProps {
  document: SavedDocument;
  label?: string;
  icon?: Glyph;
}

/** For an app bar. Filled while there is something to save, and it can be pressed again while a save is under way. */
export const SaveButton = observer(function SaveButton({ document, label = 'Save', icon }: SaveButtonProps) {
  const save = useSave();
  const { design } = useAppModel();
  const isSaving = document.saves > 0;
  return (
    <Button
      aria-label={label}
      kind={design.hasChanges(document.kind) ? 'filled' : 'tonal'}
      icon={isSaving ? undefined : icon}
      onPress={() => save(document)}
    >
      {isSaving && <ProgressCircle size={18} thickness={2} color="currentColor" />}
      {label}
    </Button>
  );
});
