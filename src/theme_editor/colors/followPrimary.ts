import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { definedRoles } from '../../theming/colorScheme';
import { mainColorsOf, schemeColorsFrom } from '../../theming/schemeColors';
import { hasOwnScheme } from '../../theming/schemes';
import { type ThemeSettingValues, themeSettings } from '../../theming/settings';
import { hueChromaTone, toneColor } from '../../theming/tones';
import { type Argb, contrastOf } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ownColorKey } from './ownColorKey';

const sides = ['light', 'dark'] as const;
/** With which a colour can be read on the surfaces of the other mode. */
const readableTone = { light: 40, dark: 80 };

/** The main colours of both modes from the primary one of one of them. */
function schemeFrom(primary: Argb, side: Brightness) {
  const { hue, chroma } = hueChromaTone(primary);
  const colorsOf = (it: Brightness) =>
    mainColorsOf(schemeColorsFrom(it === side ? primary : toneColor(hue, chroma, readableTone[it]), it));
  return { light: colorsOf('light'), dark: colorsOf('dark') };
}

const DARK_SURFACE = 0xff121212;
const READABLE = 3;

/** Whether a primary colour that is picked now is the owner's first. */
export const hasNoPrimary = (store: ThemeSettingsStore): boolean => {
  const key = ownColorKey(store, 'primary', 'light');
  return !hasOwnScheme(store) || store[key] === themeSettings[key].default;
};

/**
 * Gives the owner's colours for each primary one that is tried. By day and by night they go with it, except those that the
 * owner has chosen: what is neither a default nor follows from the primary colour before. The first one is that of the
 * brand. When it is picked by night and can't be read there, it becomes the one of the day.
 */
export function followPrimary(store: ThemeSettingsStore, side: Brightness) {
  const before = schemeFrom(store[ownColorKey(store, 'primary', side)], side);
  const followers = sides
    .flatMap((mode) => definedRoles.map((role) => ({ mode, role, key: ownColorKey(store, role, mode) })))
    .filter(
      ({ mode, role, key }) =>
        !hasOwnScheme(store) || store[key] === before[mode][role] || store[key] === themeSettings[key].default,
    );
  const isFirst = hasNoPrimary(store);
  return (primary: Argb): Partial<ThemeSettingValues> => {
    const isOfDay = isFirst && contrastOf(primary, DARK_SURFACE) < READABLE;
    const colors = schemeFrom(primary, isOfDay ? 'light' : side);
    return Object.fromEntries(followers.map(({ mode, role, key }) => [key, colors[mode][role]]));
  };
}
