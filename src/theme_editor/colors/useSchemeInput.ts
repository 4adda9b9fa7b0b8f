import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { defaultError, errorContainerOf } from '../../theming/schemeColors';
import { schemeColorsAt } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Argb } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import { useEditorSettings } from '../useEditorSettings';
import type { OwnColor } from './ownColors';

/** What the chosen scheme puts in for the main colours. Computed dark colours begin with the light ones. */
export function schemeInputs(
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
): Record<OwnColor | 'error' | 'errorContainer', Argb> {
  const { schemeIndex, useToDarkMethod } = settings;
  const colors = schemeColorsAt(schemeIndex, settings, useToDarkMethod ? 'light' : brightness);
  const { primary, secondary, tertiary = secondary } = colors;
  const { error = defaultError[brightness] } = schemeColorsAt(schemeIndex, settings, brightness);
  return {
    primary,
    primaryContainer: colors.primaryContainer ?? primary,
    secondary,
    secondaryContainer: colors.secondaryContainer ?? secondary,
    tertiary,
    tertiaryContainer: colors.tertiaryContainer ?? tertiary,
    error,
    errorContainer: errorContainerOf(error, brightness),
  };
}

/** For observers: what reads the colour that the scheme puts in for a role, while the owner wants to see those. */
export function useSchemeInput(store: ThemeSettingsStore) {
  const { brightness } = useLook();
  const { showSchemeInput } = useEditorSettings();
  return (role: keyof ReturnType<typeof schemeInputs>): (() => Argb) | undefined =>
    showSchemeInput ? () => schemeInputs(store, brightness)[role] : undefined;
}
