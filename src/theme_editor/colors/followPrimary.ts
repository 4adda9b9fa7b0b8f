import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { definedRoles } from '../../theming/colorScheme';
import { mainColorsOf, schemeColorsFrom } from '../../theming/schemeColors';
import { hasOwnScheme } from '../../theming/schemes';
import { type ThemeSettingValues, themeSettings } from '../../theming/settings';
import { hueChromaTone, toneColor } from '../../theming/tones';
import { type Argb, contrastOf, READABLE } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { ownColorKey } from './ownColorKey';

const sides = ['light', 'dark'] as const;
/** With which a colour can be read on the surfaces of the other mode. */
const readableTone = { light: 40, dark: 80 };
const DARK_SURFACE = 0xff121212;

/** The main colours of both modes from the primary one of one of them. */
function schemeFrom(primary: Argb, side: Brightness) {
  const { hue, chroma } = hueChromaTone(primary);
  const colorsOf = (it: Brightness) =>
    mainColorsOf(schemeColorsFrom(it === side ? primary : toneColor(hue, chroma, readableTone[it]), it));
  return { light: colorsOf('light'), dark: colorsOf('dark') };
}

/** What follows from the primary colour now: from that of the other mode, where the one of this mode follows, too. */
function schemeBefore(store: ThemeSettingsStore, side: Brightness) {
  const primaryOf = (mode: Brightness) => store[ownColorKey(store, 'primary', mode)];
  const other = side === 'light' ? 'dark' : 'light';
  const fromOther = schemeFrom(primaryOf(other), other);
  return fromOther[side].primary === primaryOf(side) ? fromOther : schemeFrom(primaryOf(side), side);
}

/** Whether the owner has left the primary colour of the dark theme to the light one. */
export function isDarkLeft(store: ThemeSettingsStore): boolean {
  const light = store[ownColorKey(store, 'primary', 'light')];
  const key = ownColorKey(store, 'primary', 'dark');
  const unchosen = [themeSettings[key].default, schemeFrom(light, 'light').dark.primary];
  return !hasOwnScheme(store) || unchosen.includes(store[key]);
}

/**
 * Gives the owner's colours for each primary one that is tried. By day and by night they go with it, except those that the
 * owner has chosen: what is neither a default nor follows from the primary colour before. One that is picked by night and
 * can't be read there becomes that of the day, until the dark theme has one of its own.
 */
export function followPrimary(store: ThemeSettingsStore, side: Brightness) {
  const before = schemeBefore(store, side);
  const followers = sides
    .flatMap((mode) => definedRoles.map((role) => ({ mode, role, key: ownColorKey(store, role, mode) })))
    .filter(
      ({ mode, role, key }) =>
        !hasOwnScheme(store) || store[key] === before[mode][role] || store[key] === themeSettings[key].default,
    );
  const canBeLeft = isDarkLeft(store);
  return (primary: Argb): Partial<ThemeSettingValues> => {
    const isOfDay = canBeLeft && contrastOf(primary, DARK_SURFACE) < READABLE;
    const colors = schemeFrom(primary, isOfDay ? 'light' : side);
    return Object.fromEntries(followers.map(({ mode, role, key }) => [key, colors[mode][role]]));
  };
}
