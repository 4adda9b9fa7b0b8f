import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { type BackgroundRole, mainAndContainerRoles } from '../../theming/contrastingRole';
import { defaultError, errorContainerOf, mainColorsOf } from '../../theming/schemeColors';
import { schemeColorsAt } from '../../theming/schemes';
import type { ThemeSettingValues } from '../../theming/settings';
import type { Argb } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import { useEditorSettings } from '../kit/useEditorSettings';

/**
 * The main colours as the chosen scheme defines them. For dark colours that are computed, it gives the light ones
 * behind them.
 */
function schemeInputs(settings: Readonly<ThemeSettingValues>, brightness: Brightness) {
  const { schemeIndex, useToDarkMethod } = settings;
  const { error = defaultError[brightness] } = schemeColorsAt(schemeIndex, settings, brightness);
  return {
    ...mainColorsOf(schemeColorsAt(schemeIndex, settings, useToDarkMethod ? 'light' : brightness)),
    error,
    errorContainer: errorContainerOf(error, brightness),
  };
}

/**
 * For observers: reads the colour that the chosen scheme defines for a role. Undefined for surfaces, and unless the
 * owner wants to see these colours.
 */
export function useSchemeInput(store: ThemeSettingsStore) {
  const { brightness } = useLook();
  const { showSchemeInput } = useEditorSettings();
  if (!showSchemeInput) return;
  return (wanted: BackgroundRole) => {
    const role = mainAndContainerRoles.find((it) => it === wanted);
    return role && ((): Argb => schemeInputs(store, brightness)[role]);
  };
}
