import { effectiveSchemeColors, mainColorsOf, material3Error, type SchemeColors } from '../theming/schemeColors';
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

/**
 * Copies the current colours into the owner's own scheme, and selects that scheme. Secondary and tertiary colours are
 * copied as they are seen, because the owner's own are never swapped.
 */
export function copyToOwnScheme(store: ThemeSettingsStore): void {
  const { light, dark } = selectedSchemeData(store);
  const swapLegacy = store.useMaterial3 && store.swapLegacyColors;
  const asSeen = (colors: SchemeColors, side: Brightness) =>
    asOwnColors(effectiveSchemeColors(colors, side, { usedColors: 6, swapLegacy, swapMains: false }), side);
  store.setAll({
    ...asSeen(light, 'light'),
    ...asSeen(dark, 'dark'),
    schemeIndex: CUSTOM_SCHEME,
    useM3ErrorColors: store.useM3ErrorColors || light.error === material3Error.light,
  });
}

export function resetOwnColors(store: ThemeSettingsStore): void {
  const defaults = selectedSchemeData({ ...defaultThemeSettings(), schemeIndex: CUSTOM_SCHEME });
  store.setAll({ ...asOwnColors(defaults.light, 'light'), ...asOwnColors(defaults.dark, 'dark') });
}
