import { primarySwatches, shadeOf, shadesOf } from '../../catalogues/colors/swatches';
import { type Argb, isLight } from '../../toolkit/theme/color';
import { brightness } from '../brightness';
import { colorFromText } from '../color';
import { isBlankValue } from '../fields';
import type { StoredMap } from '../json';

export const BLUE = 0xff2196f3;
export const WHITE = 0xffffffff;
export const BLACK = 0xff000000;

export const isDark = (color: Argb) => !isLight(color);
export const inkOn = (color: Argb): Argb => (isDark(color) ? WHITE : BLACK);

export const storedColor = (stored: unknown, missing: Argb): Argb =>
  (isBlankValue(stored) ? undefined : colorFromText(String(stored))) ?? missing;

function mainShade({ primaryColor, primarySwatch }: StoredMap, shade: number): Argb {
  if (!primarySwatch) return shadeOf(storedColor(primaryColor, WHITE), shade);
  const name = String(primarySwatch).toLowerCase();
  const main = primarySwatches.map(({ shades }) => shades.get(500)!).find((color) => name.includes(color.toString(16)));
  return shadesOf(main ?? BLUE).get(shade)!;
}

/**
 * Material 2's defaults for colours that a theme leaves out. Numbers under 1,000 are shades of the theme's main colour.
 */
const openColors = {
  primaryColorLight: { light: 100, dark: 0xff9e9e9e },
  primaryColorDark: { light: 700, dark: BLACK },
  canvasColor: { light: 0xfffafafa, dark: 0xff303030 },
  shadowColor: { light: BLACK, dark: BLACK },
  scaffoldBackgroundColor: { light: 0xfffafafa, dark: 0xff303030 },
  bottomAppBarColor: { light: WHITE, dark: 0xff424242 },
  cardColor: { light: WHITE, dark: 0xff424242 },
  dividerColor: { light: 0x1f000000, dark: 0x1fffffff },
  focusColor: { light: 0x1f000000, dark: 0x1fffffff },
  highlightColor: { light: 0x66bcbcbc, dark: 0x40cccccc },
  splashColor: { light: 0x66c8c8c8, dark: 0x40cccccc },
  selectedRowColor: { light: 0xfff5f5f5, dark: 0xfff5f5f5 },
  unselectedWidgetColor: { light: 0x8a000000, dark: 0xb3ffffff },
  disabledColor: { light: 0x61000000, dark: 0x62ffffff },
  secondaryHeaderColor: { light: 50, dark: 0xff616161 },
  backgroundColor: { light: 200, dark: 0xff616161 },
  dialogBackgroundColor: { light: WHITE, dark: 0xff424242 },
  indicatorColor: { light: WHITE, dark: 0xff64ffda },
  hintColor: { light: 0x99000000, dark: 0x99ffffff },
  errorColor: { light: 0xffd32f2f, dark: 0xffd32f2f },
  toggleableActiveColor: { light: 600, dark: 0xff64ffda },
} as const;
export type OpenColor = keyof typeof openColors;

const sideOf = (theme: StoredMap) => brightness.show!(brightness.read(theme.brightness));

export function openColor(name: OpenColor, theme: StoredMap): Argb {
  const color = openColors[name][sideOf(theme)];
  return color < 1000 ? mainShade(theme, color) : color;
}

/** Works out the colour scheme for a theme that is stored without one. */
export function openColorScheme(theme: StoredMap): StoredMap {
  const dark = sideOf(theme) === 'dark';
  const primary = mainShade(theme, 500);
  const secondary = dark ? 0xff64ffda : primary;
  return {
    brightness: theme.brightness,
    primary,
    onPrimary: inkOn(primary),
    primaryContainer: primary,
    secondary,
    onSecondary: inkOn(secondary),
    secondaryContainer: secondary,
    background: openColor('backgroundColor', theme),
    onBackground: inkOn(primary),
    surface: openColor('cardColor', theme),
    onSurface: dark ? WHITE : BLACK,
    error: openColor('errorColor', theme),
    onError: dark ? BLACK : WHITE,
    errorContainer: openColor('errorColor', theme),
  };
}
