import { materialTheme } from '../toolkit/theme/baselineTheme';
import { type Argb, blendOver, contrastOf, withOpacity } from '../toolkit/theme/color';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import { textThemeIn } from '../toolkit/theme/textThemes';
import { type ColorScheme, colorScheme } from './colorScheme';
import { themedComponents } from './components';
import { schemeList } from './schemes';
import type { ThemeSettingValues } from './settings';
import { type ThemeInput, themeInput } from './ThemeInput';

const hinted = (color: Argb, tint: Argb, share: number) => blendOver(withOpacity(tint, share), color);

function themeColors(input: ThemeInput, plain: Theme, { colors, scaffoldBackground, dialogBackground }: ColorScheme) {
  const dark = input.brightness === 'dark';
  const plainInk = dark ? 0xffffffff : 0xff000000;
  const ink = (tinted: boolean) => (tinted && input.useSubThemes ? hinted(plainInk, colors.primary, 0.5) : plainInk);
  const touched = ink(input.interactionEffects);
  return {
    ...plain.themeColors,
    primaryColor: colors.primary,
    primaryDark: hinted(colors.primary, 0xff000000, 0.3),
    primaryLight: hinted(colors.primary, 0xffffffff, 0.5),
    secondaryHeader: hinted(colors.surface, colors.primary, 0.12),
    scaffoldBackground,
    dialogBackground,
    divider:
      input.useMaterial3 && input.useSubThemes && !input.useM2StyleDividerInM3
        ? colors.outlineVariant
        : plain.themeColors.divider,
    disabled: withOpacity(ink(input.tintedDisabledControls), 0.38),
    hover: withOpacity(touched, 0.06),
    focus: withOpacity(touched, 0.12),
    highlight: withOpacity(touched, 0.08),
    splash: withOpacity(touched, 0.12),
    unselected: withOpacity(hinted(colors.onSurface, colors.primary, 0.15), 0.68),
  };
}

function textThemes(input: ThemeInput, { colors }: ColorScheme): Pick<Theme, 'textTheme' | 'primaryTextTheme'> {
  const modern = (input.useSubThemes ? input.useTextTheme : null) ?? input.useMaterial3;
  const tint = input.useSubThemes && input.blendTextTheme ? 0.3 : 0;
  const onPrimary: Brightness = contrastOf(colors.primary, 0xffffffff) >= 4.5 ? 'dark' : 'light';
  return {
    textTheme: textThemeIn(hinted(colors.onSurface, colors.surfaceTint, tint), modern, input.brightness),
    primaryTextTheme: textThemeIn(hinted(colors.onPrimary, colors.primary, tint / 2), modern, onPrimary),
  };
}

/**
 * The theme that the settings give for one brightness. It reads only the settings that it is made of: what observes it
 * is built anew when one of those changes, and not with the others.
 */
export function buildTheme(
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
  fontFamily: string | null = null,
): Theme {
  const input = themeInput(settings, brightness);
  const scheme = colorScheme(settings, brightness);
  const plain: Theme = {
    ...materialTheme({
      scheme: schemeList[input.schemeIndex]!.name,
      brightness,
      material3: input.useMaterial3,
      colors: scheme.colors,
    }),
    fontFamily: input.useAppFont ? fontFamily : null,
  };
  if (!input.useThemingEngine) {
    return { ...plain, components: themedComponents(input, scheme, plain.themeColors) };
  }
  const colors = themeColors(input, plain, scheme);
  return {
    ...plain,
    themeColors: colors,
    ...textThemes(input, scheme),
    components: themedComponents(input, scheme, colors),
  };
}
