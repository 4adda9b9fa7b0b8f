import { pickColor } from '../../editor_kit/color/pickColor';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { type DefinedRole, isDefinedRole, keepSettings } from '../../theming/colorScheme';
import type { BackgroundRole } from '../../theming/contrastingRole';
import { CUSTOM_SCHEME, hasOwnScheme } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import { settingKey } from '../../theming/ThemeInput';
import { useViews } from '../../toolkit/navigation/useViews';
import { useToasts } from '../../toolkit/overlays/useToasts';
import type { Argb } from '../../toolkit/theme/color';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { explainHiddenColor, showsPickedColor } from './explainHiddenColor';
import { followPrimary, followsOtherMode } from './followPrimary';
import { ownColorKey } from './ownColorKey';

/**
 * For observers: gives the function that opens the colour picker for a role. In a ready-made scheme only the primary
 * colour has a picker, and a picked colour starts the owner's own scheme.
 */
export function usePickOwnColor(store: ThemeSettingsStore) {
  const views = useViews();
  const toasts = useToasts();
  const theme = useThemeSource();
  const isOwn = hasOwnScheme(store);

  const pick = async (role: DefinedRole) => {
    const { brightness, colors } = theme.get();
    const key = ownColorKey(store, role, brightness);
    const keep = { [settingKey(keepSettings[role], brightness)]: true };
    const needed: Partial<ThemeSettingValues> = isOwn
      ? showsPickedColor(store, role, brightness)
        ? {}
        : keep
      : { schemeIndex: CUSTOM_SCHEME, useToDarkMethod: false, ...keep };
    const colorsWith = role === 'primary' ? followPrimary(store, brightness) : (color: Argb) => ({ [key]: color });
    const isLightened = role === 'primary' && brightness === 'dark' && followsOtherMode(store, 'light');
    const undo = await pickColor(views, {
      title: 'Select Color',
      color: colors[role],
      isOpaque: true,
      note:
        explainHiddenColor(store, role, brightness, needed) ??
        (isLightened ? 'Your dark theme shows a dark color lighter, so that it can be read.' : undefined),
      onChange: (color) => store.setAll({ ...needed, ...colorsWith(color) }),
    });
    if (undo && !isOwn) toasts.offerUndo('Light and dark colors follow yours now', undo);
  };

  return (role: BackgroundRole) =>
    isDefinedRole(role) && (isOwn || role === 'primary') ? () => void pick(role) : undefined;
}
