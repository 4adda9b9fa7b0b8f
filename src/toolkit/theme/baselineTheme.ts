import { type Argb, blendOver, withOpacity } from './color';
import { completeScheme } from './completeScheme';
import { componentDefaults } from './componentDefaults';
import type { Brightness, Theme } from './Theme';
import { textThemeIn } from './textThemes';

const material3Colors = {
  light: completeScheme({
    primary: 0xff6750a4,
    onPrimary: 0xffffffff,
    primaryContainer: 0xffeaddff,
    onPrimaryContainer: 0xff21005d,
    secondary: 0xff625b71,
    onSecondary: 0xffffffff,
    secondaryContainer: 0xffe8def8,
    onSecondaryContainer: 0xff1d192b,
    tertiary: 0xff7d5260,
    onTertiary: 0xffffffff,
    tertiaryContainer: 0xffffd8e4,
    onTertiaryContainer: 0xff31111d,
    error: 0xffb3261e,
    onError: 0xffffffff,
    errorContainer: 0xfff9dedc,
    onErrorContainer: 0xff410e0b,
    background: 0xfffffbfe,
    onBackground: 0xff1c1b1f,
    surface: 0xfffffbfe,
    onSurface: 0xff1c1b1f,
    surfaceVariant: 0xffe7e0ec,
    onSurfaceVariant: 0xff49454f,
    outline: 0xff79747e,
    outlineVariant: 0xffcac4d0,
    inverseSurface: 0xff313033,
    onInverseSurface: 0xfff4eff4,
    inversePrimary: 0xffd0bcff,
  }),
  dark: completeScheme({
    primary: 0xffd0bcff,
    onPrimary: 0xff381e72,
    primaryContainer: 0xff4f378b,
    onPrimaryContainer: 0xffeaddff,
    secondary: 0xffccc2dc,
    onSecondary: 0xff332d41,
    secondaryContainer: 0xff4a4458,
    onSecondaryContainer: 0xffe8def8,
    tertiary: 0xffefb8c8,
    onTertiary: 0xff492532,
    tertiaryContainer: 0xff633b48,
    onTertiaryContainer: 0xffffd8e4,
    error: 0xfff2b8b5,
    onError: 0xff601410,
    errorContainer: 0xff8c1d18,
    onErrorContainer: 0xfff9dedc,
    background: 0xff1c1b1f,
    onBackground: 0xffe6e1e5,
    surface: 0xff1c1b1f,
    onSurface: 0xffe6e1e5,
    surfaceVariant: 0xff49454f,
    onSurfaceVariant: 0xffcac4d0,
    outline: 0xff938f99,
    outlineVariant: 0xff49454f,
    inverseSurface: 0xffe6e1e5,
    onInverseSurface: 0xff313033,
    inversePrimary: 0xff6750a4,
  }),
};

const material2Colors = {
  light: completeScheme({
    primary: 0xff6200ee,
    onPrimary: 0xffffffff,
    secondary: 0xff03dac6,
    onSecondary: 0xff000000,
    error: 0xffb00020,
    onError: 0xffffffff,
    background: 0xffffffff,
    onBackground: 0xff000000,
    surface: 0xffffffff,
    onSurface: 0xff000000,
  }),
  dark: completeScheme({
    primary: 0xffbb86fc,
    onPrimary: 0xff000000,
    secondary: 0xff03dac6,
    onSecondary: 0xff000000,
    error: 0xffcf6679,
    onError: 0xff000000,
    background: 0xff121212,
    onBackground: 0xffffffff,
    surface: 0xff121212,
    onSurface: 0xffffffff,
  }),
};

const shade = (color: Argb, ink: Argb, opacity: number) => blendOver(withOpacity(ink, opacity), color);

/** How plain Material derives the colours outside a scheme's roles from that scheme. */
export function plainThemeColors(colors: Theme['colors'], brightness: Brightness): Theme['themeColors'] {
  const dark = brightness === 'dark';
  const ink = dark ? 0xffffffff : 0xff000000;
  return {
    primaryColor: dark ? colors.surface : colors.primary,
    primaryDark: dark ? 0xff000000 : shade(colors.primary, 0xff000000, 0.3),
    primaryLight: dark ? 0xff9e9e9e : shade(colors.primary, 0xffffffff, 0.7),
    secondaryHeader: dark ? 0xff616161 : shade(colors.primary, 0xffffffff, 0.9),
    canvas: colors.background,
    card: colors.surface,
    scaffoldBackground: colors.background,
    dialogBackground: colors.background,
    indicator: dark ? colors.onSurface : colors.onPrimary,
    divider: withOpacity(colors.onSurface, 0.12),
    disabled: withOpacity(ink, 0.38),
    hover: withOpacity(ink, 0.04),
    focus: withOpacity(ink, 0.12),
    highlight: dark ? 0x40cccccc : 0x66bcbcbc,
    splash: dark ? 0x40cccccc : 0x66c8c8c8,
    shadowColor: 0xff000000,
    hint: withOpacity(ink, 0.6),
    unselected: withOpacity(ink, dark ? 0.7 : 0.54),
  };
}

/** Plain Material, for everything that is drawn without the owner's settings. */
export function baselineTheme(brightness: Brightness, material3: boolean): Theme {
  const colors = (material3 ? material3Colors : material2Colors)[brightness];
  const themeColors = plainThemeColors(colors, brightness);
  return {
    scheme: 'baseline',
    brightness,
    material3,
    colors,
    themeColors,
    fontFamily: null,
    textTheme: textThemeIn(colors.onSurface, material3, brightness),
    primaryTextTheme: textThemeIn(colors.onPrimary, material3, colors.onPrimary === 0xffffffff ? 'dark' : 'light'),
    components: componentDefaults({ brightness, colors, themeColors }, material3),
  };
}
