import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import type { Glyph } from '../../catalogues/icons/glyph';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Button } from '../../toolkit/controls/Button';
import { ProgressCircle } from '../../toolkit/controls/ProgressCircle';
import { blendOver, contrastOf, cssColor } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useSave } from './useSave';

/** The lowest contrast at which a button stands out from the app bar. */
const MIN_CONTRAST = 3;

export interface AppBarSaveButtonProps {
  document: SavedDocument;
  label?: string;
  icon?: Glyph;
}

/** The button's colours on an app bar in the colour of filled buttons, as in Material 2. Elsewhere it has its own. */
function colorsOnBar({ components, themeColors }: Theme) {
  const { appBar, filledButton } = components;
  const bar = blendOver(appBar.background, themeColors.scaffoldBackground);
  if (contrastOf(bar, filledButton.background) >= MIN_CONTRAST) return;
  return { background: 'var(--app-bar-foreground)', color: cssColor(bar) };
}

/** The button can be pressed again during a save, for changes made meanwhile. */
export const AppBarSaveButton = observer(function AppBarSaveButton({
  document,
  label = 'Save',
  icon,
}: AppBarSaveButtonProps) {
  const save = useSave();
  const { design } = useAppModel();
  const isSaving = document.pendingSaves > 0;
  const hasChanges = design.hasChangesWithin(document.kind);
  const onBar = useFromTheme(colorsOnBar);
  return (
    <Button
      aria-label={label}
      kind={hasChanges ? 'filled' : 'outlined'}
      style={hasChanges ? onBar : undefined}
      icon={isSaving ? undefined : icon}
      onPress={() => save(document)}
    >
      {isSaving && icon && (
        // In the icon's own place, so that the button keeps its width.
        <span className="icon-view">
          <ProgressCircle size={18} thickness={2} color="currentColor" />
        </span>
      )}
      {label}
    </Button>
  );
});
