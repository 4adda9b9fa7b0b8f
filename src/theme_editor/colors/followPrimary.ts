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
/** The tones in which a colour can be read on the surfaces of the light and the dark theme. */
const readableTone = { light: 40, dark: 80 };
const DARK_SURFACE = 0xff121212;

/** Derives the main colours of the light and the dark theme from the primary colour of one of them. */
function schemeFrom(primary: Argb, side: Brightness) {
  const { hue, chroma } = hueChromaTone(primary);
  const colorsOf = (it: Brightness) =>
    mainColorsOf(schemeColorsFrom(it === side ? primary : toneColor(hue, chroma, readableTone[it]), it));
  return { light: colorsOf('light'), dark: colorsOf('dark') };
}

/**
 * The main colours that follow from the current primary colour. If that follows from the primary colour of the other
 * mode, so do they.
 */
function schemeFromCurrentPrimary(store: ThemeSettingsStore, side: Brightness) {
  const primaryOf = (mode: Brightness) => store[ownColorKey(store, 'primary', mode)];
  const other = side === 'light' ? 'dark' : 'light';
  const fromOther = schemeFrom(primaryOf(other), other);
  return fromOther[side].primary === primaryOf(side) ? fromOther : schemeFrom(primaryOf(side), side);
}

/** Whether the dark theme's primary colour follows the light one, because the owner has chosen none. */
export function darkFollowsLight(store: ThemeSettingsStore): boolean {
  const light = store[ownColorKey(store, 'primary', 'light')];
  const key = ownColorKey(store, 'primary', 'dark');
  const unchosen = [themeSettings[key].default, schemeFrom(light, 'light').dark.primary];
  return !hasOwnScheme(store) || unchosen.includes(store[key]);
}

/**
 * Gives a function that returns the owner's new colours for a picked primary colour. In both modes, all colours that
 * the owner hasn't chosen follow it. If a colour is picked in dark mode but can't be read there, it becomes the light
 * theme's, unless the owner has chosen a primary colour for the dark theme.
 */
export function followPrimary(store: ThemeSettingsStore, side: Brightness) {
  const before = schemeFromCurrentPrimary(store, side);
  const followers = sides
    .flatMap((mode) => definedRoles.map((role) => ({ mode, role, key: ownColorKey(store, role, mode) })))
    .filter(
      ({ mode, role, key }) =>
        !hasOwnScheme(store) || store[key] === before[mode][role] || store[key] === themeSettings[key].default,
    );
  const darkFollows = darkFollowsLight(store);
  return (primary: Argb): Partial<ThemeSettingValues> => {
    const isForLightTheme = darkFollows && contrastOf(primary, DARK_SURFACE) < READABLE;
    const colors = schemeFrom(primary, isForLightTheme ? 'light' : side);
    return Object.fromEntries(followers.map(({ mode, role, key }) => [key, colors[mode][role]]));
  };
}
