import { definedRoles } from '../theming/colorScheme';
import { effectiveSchemeColors } from '../theming/schemeColors';
import { CUSTOM_SCHEME, ownColorSettings, selectedSchemeData } from '../theming/schemes';
import { type ThemeSettingKey, themeSettings } from '../theming/settings';
import type { Brightness } from '../toolkit/theme/Theme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** The settings that make up the owner's own scheme. */
export const ownSchemeKeys = [
  ...Object.values(ownColorSettings.light),
  ...Object.values(ownColorSettings.dark),
  'hasPickedPrimaryLight',
  'hasPickedPrimaryDark',
] satisfies ThemeSettingKey[];

const defaultColors = Object.fromEntries(ownSchemeKeys.map((key) => [key, themeSettings[key].default]));
export const resetOwnColors = (store: ThemeSettingsStore): void => store.setAll(defaultColors);

/** Copies the current colours, as they are seen, into the owner's own scheme, and selects that scheme. */
export function copyToOwnScheme(store: ThemeSettingsStore): void {
  const scheme = selectedSchemeData(store);
  // Secondary and tertiary colours are swapped in built-in schemes only.
  const swapLegacy = store.useMaterial3 && store.swapLegacyColors;
  const copied = (side: Brightness) => {
    const colors = effectiveSchemeColors(scheme[side], side, { usedColors: 6, swapLegacy, swapMains: false });
    return Object.fromEntries(definedRoles.map((role) => [ownColorSettings[side][role], colors[role]]));
  };
  store.setAll({ ...defaultColors, ...copied('light'), ...copied('dark'), schemeIndex: CUSTOM_SCHEME });
}
