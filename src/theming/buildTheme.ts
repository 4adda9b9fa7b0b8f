import { plainThemeColors } from '../toolkit/theme/baselineTheme';
import { isLight, withOpacity } from '../toolkit/theme/color';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import { textThemeIn } from '../toolkit/theme/textThemes';
import { type ColorScheme, colorScheme } from './colorScheme';
import { mixed } from './engineColors';
import { schemeList } from './schemes';
import type { ThemeSettingValues } from './settings';
import { type ThemeInput, themeInput } from './ThemeInput';
import { themedComponents } from './themedComponents';

function themeColorsOf(input: ThemeInput, scheme: ColorScheme): Theme['themeColors'] {
  const { colors, scaffoldBackground, dialogBackground } = scheme;
  const plain = plainThemeColors(colors, input.brightness);
  if (!input.useThemingEngine) return plain;
  const plainInk = input.brightness === 'dark' ? 0xffffffff : 0xff000000;
  const ink = (tinted: boolean) => (tinted && input.useSubThemes ? mixed(plainInk, colors.primary, 0.5) : plainInk);
  const touched = ink(input.interactionEffects);
  const lineOfMaterial3 = input.useMaterial3 && input.useSubThemes && !input.useM2StyleDividerInM3;
  return {
    ...plain,
    primaryColor: colors.primary,
    primaryDark: mixed(colors.primary, 0xff000000, 0.3),
    primaryLight: mixed(colors.primary, 0xffffffff, 0.5),
    secondaryHeader: mixed(colors.surface, colors.primary, 0.12),
    scaffoldBackground,
    dialogBackground,
    divider: lineOfMaterial3 ? colors.outlineVariant : plain.divider,
    disabled: withOpacity(ink(input.tintedDisabledControls), 0.38),
    hover: withOpacity(touched, 0.06),
    focus: withOpacity(touched, 0.12),
    highlight: withOpacity(touched, 0.08),
    splash: withOpacity(touched, 0.12),
    unselected: withOpacity(mixed(colors.onSurface, colors.primary, 0.15), 0.68),
  };
}

function textThemes(input: ThemeInput, { colors }: ColorScheme): Pick<Theme, 'textTheme' | 'primaryTextTheme'> {
  const themed = input.useThemingEngine && input.useSubThemes;
  const modern = (themed ? input.useTextTheme : null) ?? input.useMaterial3;
  const tint = themed && input.blendTextTheme ? 0.3 : 0;
  const onPrimary: Brightness = isLight(colors.primary) ? 'light' : 'dark';
  return {
    textTheme: textThemeIn(mixed(colors.onSurface, colors.surfaceTint, tint), modern, input.brightness),
    primaryTextTheme: textThemeIn(mixed(colors.onPrimary, colors.primary, tint / 2), modern, onPrimary),
  };
}

/**
 * Builds the theme for one brightness. It reads only the settings that this theme uses, so observers ignore the others.
 */
export function buildTheme(
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
  fontFamily: string | null = null,
): Theme {
  const input = themeInput(settings, brightness);
  const scheme = colorScheme(settings, brightness);
  const themeColors = themeColorsOf(input, scheme);
  return {
    scheme: schemeList[input.schemeIndex]!.name,
    brightness,
    material3: input.useMaterial3,
    colors: scheme.colors,
    themeColors,
    fontFamily: input.useAppFont ? fontFamily : null,
    ...textThemes(input, scheme),
    components: themedComponents(input, scheme, themeColors),
  };
}
