import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { Glyph } from '../../catalogues/icons/glyph';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Button } from '../../toolkit/controls/Button';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { contrastOf } from '../../toolkit/theme/color';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useSave } from './useSave';

/** The contrast from which a shape stands out from what lies around it. */
const SEEN = 3;

export interface SaveButtonProps {
  document: SavedDocument;
  label?: string;
  icon?: Glyph;
}

/** For a bar whose colour is like that of filled buttons, as Material 2 has it. */
const inverse = { background: 'var(--app-bar-foreground)', color: 'var(--app-bar-background)' };

/** For an app bar. Filled while there is something to save, and it can be pressed again while a save is under way. */
export const SaveButton = observer(function SaveButton({ document, label = 'Save', icon }: SaveButtonProps) {
  const save = useSave();
  const { design } = useAppModel();
  const isSaving = document.pendingSaves > 0;
  const hasChanges = design.hasChanges(document.kind);
  const isOnItsColor = useFromTheme(
    ({ components: { appBar, filledButton } }) => contrastOf(appBar.background, filledButton.background) < SEEN,
  );
  return (
    <Button
      aria-label={label}
      kind={hasChanges ? 'filled' : 'outlined'}
      style={hasChanges && isOnItsColor ? inverse : undefined}
      icon={isSaving ? undefined : icon}
      onPress={() => save(document)}
    >
      {isSaving && <ProgressCircle size={18} thickness={2} color="currentColor" />}
      {label}
    </Button>
  );
});
