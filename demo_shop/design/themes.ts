import { schemeSettings, schemeWith } from '../../src/model/theme/schemeSettings';
import type { BuiltInScheme } from '../../src/theming/enumerations';
import { builtInSchemeAt, CUSTOM_SCHEME, schemeList } from '../../src/theming/schemes';
import { defaultThemeSettings, type ThemeSettingValues } from '../../src/theming/settings';

/** A theme in its stored form: the editor's default settings with the given changes. */
export function storedTheme(usedScheme: BuiltInScheme, changes: Partial<ThemeSettingValues> = {}) {
  const schemeIndex = schemeList.findIndex((_scheme, index) => builtInSchemeAt(index) === usedScheme);
  const settings = { ...defaultThemeSettings(), usedScheme, schemeIndex, ...changes };
  return {
    flexLight: schemeSettings.light.write(schemeWith(settings, 'light', null)),
    flexDark: schemeSettings.dark.write(schemeWith(settings, 'dark', null)),
    useFlexTheme: true,
  };
}

/** A theme whose colours are all worked out from a shop's own three. */
export const colored = (
  [primaryLight, secondaryLight, tertiaryLight]: [primary: number, secondary: number, tertiary: number],
  changes: Partial<ThemeSettingValues>,
) =>
  storedTheme('custom', {
    schemeIndex: CUSTOM_SCHEME,
    useKeyColors: true,
    useSecondary: true,
    useTertiary: true,
    keepPrimary: true,
    primaryLight,
    secondaryLight,
    tertiaryLight,
    ...changes,
  });
