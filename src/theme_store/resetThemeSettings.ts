import { defaultThemeSettings, type ThemeSettingKey, type ThemeSettingValues } from '../theming/settings';
import { editorSettings } from './editorSettings';
import { ownSchemeKeys } from './ownColors';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** Settings that a reset doesn't change: those of the editor, the owner's own colours, and the font. */
const untouched = [...editorSettings, ...ownSchemeKeys, 'fontFamily'] satisfies ThemeSettingKey[];

/** Default values for a reset. Premade designs leave out the theme mode and colour scheme, which the owner chose. */
export function resetValues({ modeAndScheme }: { modeAndScheme: boolean }): Partial<ThemeSettingValues> {
  const values: Partial<ThemeSettingValues> = defaultThemeSettings();
  for (const key of untouched) delete values[key];
  if (!modeAndScheme) {
    delete values.themeMode;
    delete values.schemeIndex;
  }
  return values;
}

export const resetThemeSettings = (store: ThemeSettingsStore): void =>
  store.setAll(resetValues({ modeAndScheme: true }));
