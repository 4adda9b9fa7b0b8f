import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { Glyph } from '../../catalogues/icons/glyph';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Button } from '../../toolkit/controls/Button';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useSave } from './useSave';

export interface SaveButtonProps {
  document: SavedDocument;
  label?: string;
  icon?: Glyph;
}

/** Material 2 gives the bar the very color that filled buttons have. */
const inverse = { background: 'var(--app-bar-foreground)', color: 'var(--app-bar-background)' };

/** For an app bar. Filled while there is something to save, and it can be pressed again while a save is under way. */
export const SaveButton = observer(function SaveButton({ document, label = 'Save', icon }: SaveButtonProps) {
  const save = useSave();
  const { design } = useAppModel();
  const isSaving = document.saves > 0;
  const hasChanges = design.hasChanges(document.kind);
  const isOnItsColor = useFromTheme(
    ({ components: { appBar, filledButton } }) => appBar.background === filledButton.background,
  );
  return (
    <Button
      aria-label={label}
      kind={hasChanges ? 'filled' : 'tonal'}
      style={hasChanges && isOnItsColor ? inverse : undefined}
      icon={isSaving ? undefined : icon}
      onPress={() => save(document)}
    >
      {isSaving && <ProgressCircle size={18} thickness={2} color="currentColor" />}
      {label}
    </Button>
  );
});
