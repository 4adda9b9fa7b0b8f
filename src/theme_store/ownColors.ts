import { mainColorsOf, type SchemeColors } from '../theming/schemeColors';
import { CUSTOM_SCHEME, ownColorSettings, selectedSchemeData } from '../theming/schemes';
import { defaultThemeSettings, type ThemeSettingValues } from '../theming/settings';
import { settingKey } from '../theming/ThemeInput';
import type { Brightness } from '../toolkit/theme/Theme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

function asOwnColors(colors: SchemeColors, side: Brightness): Partial<ThemeSettingValues> {
  const settings = ownColorSettings[side];
  const mains = Object.entries(mainColorsOf(colors));
  return {
    ...Object.fromEntries(mains.map(([name, color]) => [settings[name as keyof typeof settings], color])),
    [settingKey('hasPickedPrimary', side)]: false,
  };
}

/** Copies the current colours into the owner's own scheme, and selects that scheme. */
export function copyToOwnScheme(store: ThemeSettingsStore): void {
  const { light, dark } = selectedSchemeData(store);
  store.setAll({ ...asOwnColors(light, 'light'), ...asOwnColors(dark, 'dark'), schemeIndex: CUSTOM_SCHEME });
}

export function resetOwnColors(store: ThemeSettingsStore): void {
  const defaults = selectedSchemeData({ ...defaultThemeSettings(), schemeIndex: CUSTOM_SCHEME });
  store.setAll({ ...asOwnColors(defaults.light, 'light'), ...asOwnColors(defaults.dark, 'dark') });
}
