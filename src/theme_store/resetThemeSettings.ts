import { ownColorSettings } from '../theming/schemes';
import { defaultThemeSettings, type ThemeSettingKey, type ThemeSettingValues } from '../theming/settings';
import { editorSettings } from './editorSettings';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** What no reset touches: how the editor is arranged, the owner's own colours, and the font. */
const untouched = [
  ...editorSettings,
  ...Object.values(ownColorSettings.light),
  ...Object.values(ownColorSettings.dark),
  'fontFamily',
] satisfies ThemeSettingKey[];

/** The defaults that a reset brings back. The theme mode and the colour scheme are the owner's choice in a premade design. */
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
