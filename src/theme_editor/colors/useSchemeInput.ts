import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { defaultError, errorContainerOf, mainColorsOf } from '../../theming/schemeColors';
import { schemeColorsAt } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Argb } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import { useEditorSettings } from '../kit/useEditorSettings';

/** What the chosen scheme puts in for the main colours. Computed dark colours begin with the light ones. */
function schemeInputs(settings: Readonly<ThemeSettingValues>, brightness: Brightness) {
  const { schemeIndex, useToDarkMethod } = settings;
  const { error = defaultError[brightness] } = schemeColorsAt(schemeIndex, settings, brightness);
  return {
    ...mainColorsOf(schemeColorsAt(schemeIndex, settings, useToDarkMethod ? 'light' : brightness)),
    error,
    errorContainer: errorContainerOf(error, brightness),
  };
}

/** For observers: what reads the colour that the scheme puts in for a role, while the owner wants to see those. */
export function useSchemeInput(store: ThemeSettingsStore) {
  const { brightness } = useLook();
  const { showSchemeInput } = useEditorSettings();
  if (!showSchemeInput) return;
  return (role: keyof ReturnType<typeof schemeInputs>) => (): Argb => schemeInputs(store, brightness)[role];
}
