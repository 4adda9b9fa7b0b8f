import { schemeSettings, schemeWith } from '../../src/model/theme/schemeSettings';
import type { BuiltInScheme } from '../../src/theming/enumerations';
import { builtInSchemeAt, schemeList } from '../../src/theming/schemes';
import { defaultThemeSettings, type ThemeSettingValues } from '../../src/theming/settings';

/** A theme as designs hold it: the editor's own settings, but for the given ones. */
export function storedTheme(usedScheme: BuiltInScheme, changes: Partial<ThemeSettingValues> = {}) {
  const schemeIndex = schemeList.findIndex((_scheme, index) => builtInSchemeAt(index) === usedScheme);
  const settings = { ...defaultThemeSettings(), usedScheme, schemeIndex, ...changes };
  return {
    flexLight: schemeSettings.light.write(schemeWith(settings, 'light', null)),
    flexDark: schemeSettings.dark.write(schemeWith(settings, 'dark', null)),
    useFlexTheme: true,
  };
}
