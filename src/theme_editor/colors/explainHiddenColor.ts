import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { colorScheme, type DefinedRole } from '../../theming/colorScheme';
import { type ThemeSettingValues, themeSettingKeys } from '../../theming/settings';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ownColorKey } from './ownColorKey';

interface Remedy {
  say: string;
  settings: Partial<ThemeSettingValues>;
}

const remedies: readonly Remedy[] = [
  { say: 'switch off “Compute dark theme”', settings: { useToDarkMethod: false } },
  { say: 'choose all “Used input colors”', settings: { usedColors: 6 } },
];

/**
 * Whether the theme shows the colour that the owner picks for a role. Otherwise that colour is computed from others.
 */
export function showsPickedColor(
  store: ThemeSettingsStore,
  role: DefinedRole,
  brightness: Brightness,
  changes: Partial<ThemeSettingValues> = {},
): boolean {
  const settings = { ...Object.fromEntries(themeSettingKeys.map((key) => [key, store[key]])), ...changes };
  const key = ownColorKey(store, role, brightness);
  const roleWith = (picked: number) =>
    colorScheme({ ...settings, [key]: picked } as ThemeSettingValues, brightness).colors[role];
  return roleWith(0xffff0000) !== roleWith(0xff0000ff);
}

/**
 * Tells the owner which other settings to change before a picked colour shows in the theme. Undefined if it shows
 * already.
 */
export function explainHiddenColor(
  store: ThemeSettingsStore,
  role: DefinedRole,
  brightness: Brightness,
  changes: Partial<ThemeSettingValues>,
): string | undefined {
  const showsWith = (tried: readonly Remedy[]) =>
    showsPickedColor(store, role, brightness, Object.assign({}, changes, ...tried.map(({ settings }) => settings)));
  let needed = remedies;
  for (const remedy of needed) {
    const others = needed.filter((other) => other !== remedy);
    if (showsWith(others)) needed = others;
  }
  if (needed.length === 0) return;
  return `The theme works this color out from others. To see yours, ${needed.map(({ say }) => say).join(' and ')}.`;
}
