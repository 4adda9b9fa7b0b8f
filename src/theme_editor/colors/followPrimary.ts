import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { definedRoles } from '../../theming/colorScheme';
import { mainColorsOf, schemeColorsFrom } from '../../theming/schemeColors';
import { hasOwnScheme } from '../../theming/schemes';
import { type ThemeSettingValues, themeSettings } from '../../theming/settings';
import { settingKey, themeInput } from '../../theming/ThemeInput';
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

const otherMode = { light: 'dark', dark: 'light' } as const;

/** Whether a mode's primary colour goes with that of the other mode, because the owner has picked none for it. */
export function followsOtherMode(store: ThemeSettingsStore, mode: Brightness): boolean {
  if (!hasOwnScheme(store)) return true;
  if (store.hasPickedPrimaryLight || store.hasPickedPrimaryDark) return !themeInput(store, mode).hasPickedPrimary;
  // Copied colours, and those of a loaded design, don't tell what was picked, but one that follows can be worked out.
  const other = otherMode[mode];
  const key = ownColorKey(store, 'primary', mode);
  const fromOther = schemeFrom(store[ownColorKey(store, 'primary', other)], other)[mode].primary;
  return [themeSettings[key].default, fromOther].includes(store[key]);
}

/**
 * Gives a function that returns the owner's new colours for a picked primary colour. All colours that the owner hasn't
 * chosen follow it, in the other mode only if its primary colour does. If that is so and a colour picked in dark mode
 * can't be read there, it becomes the light theme's.
 */
export function followPrimary(store: ThemeSettingsStore, side: Brightness) {
  const otherFollows = followsOtherMode(store, otherMode[side]);
  const followers = (otherFollows ? sides : [side]).flatMap((mode) => {
    const before = schemeFrom(store[ownColorKey(store, 'primary', mode)], mode)[mode];
    return definedRoles
      .map((role) => ({ mode, role, key: ownColorKey(store, role, mode) }))
      .filter(
        ({ role, key }) =>
          !hasOwnScheme(store) || store[key] === before[role] || store[key] === themeSettings[key].default,
      );
  });
  const picked = {
    [settingKey('hasPickedPrimary', side)]: true,
    [settingKey('hasPickedPrimary', otherMode[side])]: !otherFollows,
  };
  return (primary: Argb): Partial<ThemeSettingValues> => {
    const isForLightTheme = otherFollows && contrastOf(primary, DARK_SURFACE) < READABLE;
    const colors = schemeFrom(primary, isForLightTheme ? 'light' : side);
    return {
      ...picked,
      ...Object.fromEntries(followers.map(({ mode, role, key }) => [key, colors[mode][role]])),
    };
  };
}
