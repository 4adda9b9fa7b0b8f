import { type Argb, isLight } from '../../toolkit/theme/color';
import { brightness } from '../brightness';
import { colorFromText } from '../color';
import { isBlankValue, type StoredMap } from '../fields';

export const BLUE = 0xff2196f3;
export const WHITE = 0xffffffff;
export const BLACK = 0xff000000;

export const isDark = (color: Argb) => !isLight(color);
export const inkOn = (color: Argb): Argb => (isDark(color) ? WHITE : BLACK);

export const storedColor = (stored: unknown, missing: Argb): Argb =>
  (isBlankValue(stored) ? undefined : colorFromText(String(stored))) ?? missing;

const shades = [50, 100, 200, 500, 600, 700] as const;
type Shade = (typeof shades)[number];

/** The main colours that Material 2 names, each in the shades above. */
const swatches: readonly (readonly Argb[])[] = [
  [0xffffebee, 0xffffcdd2, 0xffef9a9a, 0xfff44336, 0xffe53935, 0xffd32f2f],
  [0xfffce4ec, 0xfff8bbd0, 0xfff48fb1, 0xffe91e63, 0xffd81b60, 0xffc2185b],
  [0xfff3e5f5, 0xffe1bee7, 0xffce93d8, 0xff9c27b0, 0xff8e24aa, 0xff7b1fa2],
  [0xffede7f6, 0xffd1c4e9, 0xffb39ddb, 0xff673ab7, 0xff5e35b1, 0xff512da8],
  [0xffe8eaf6, 0xffc5cae9, 0xff9fa8da, 0xff3f51b5, 0xff3949ab, 0xff303f9f],
  [0xffe3f2fd, 0xffbbdefb, 0xff90caf9, 0xff2196f3, 0xff1e88e5, 0xff1976d2],
  [0xffe1f5fe, 0xffb3e5fc, 0xff81d4fa, 0xff03a9f4, 0xff039be5, 0xff0288d1],
  [0xffe0f7fa, 0xffb2ebf2, 0xff80deea, 0xff00bcd4, 0xff00acc1, 0xff0097a7],
  [0xffe0f2f1, 0xffb2dfdb, 0xff80cbc4, 0xff009688, 0xff00897b, 0xff00796b],
  [0xffe8f5e9, 0xffc8e6c9, 0xffa5d6a7, 0xff4caf50, 0xff43a047, 0xff388e3c],
  [0xfff1f8e9, 0xffdcedc8, 0xffc5e1a5, 0xff8bc34a, 0xff7cb342, 0xff689f38],
  [0xfff9fbe7, 0xfff0f4c3, 0xffe6ee9c, 0xffcddc39, 0xffc0ca33, 0xffafb42b],
  [0xfffffde7, 0xfffff9c4, 0xfffff59d, 0xffffeb3b, 0xfffdd835, 0xfffbc02d],
  [0xfffff8e1, 0xffffecb3, 0xffffe082, 0xffffc107, 0xffffb300, 0xffffa000],
  [0xfffff3e0, 0xffffe0b2, 0xffffcc80, 0xffff9800, 0xfffb8c00, 0xfff57c00],
  [0xfffbe9e7, 0xffffccbc, 0xffffab91, 0xffff5722, 0xfff4511e, 0xffe64a19],
  [0xffefebe9, 0xffd7ccc8, 0xffbcaaa4, 0xff795548, 0xff6d4c41, 0xff5d4037],
  [0xffeceff1, 0xffcfd8dc, 0xffb0bec5, 0xff607d8b, 0xff546e7a, 0xff455a64],
];
const blueSwatch = swatches[5]!;

/** Between almost white (50) and almost black (900); 500 is the colour itself. */
function shadeOf(color: Argb, shade: Shade): Argb {
  const lighter = 0.5 - shade / 1000;
  const channel = (shift: number) => {
    const value = (color >>> shift) & 0xff;
    const change = lighter * (lighter > 0 ? 255 - value : value);
    return (value + Math.sign(change) * Math.round(Math.abs(change))) << shift;
  };
  return (0xff000000 | channel(16) | channel(8) | channel(0)) >>> 0;
}

function mainShade({ primaryColor, primarySwatch }: StoredMap, shade: Shade): Argb {
  if (!primarySwatch) return shadeOf(storedColor(primaryColor, WHITE), shade);
  const name = String(primarySwatch).toLowerCase();
  const swatch = swatches.find((colors) => name.includes(colors[3]!.toString(16))) ?? blueSwatch;
  return swatch[shades.indexOf(shade)]!;
}

/** What Material 2 puts where a theme leaves a colour open: in the light also a shade of the theme's main colour. */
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
  return shades.includes(color as Shade) ? mainShade(theme, color as Shade) : color;
}

/** The colour scheme of a theme that has none. */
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
