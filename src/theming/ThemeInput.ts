import type { Brightness } from '../toolkit/theme/Theme';
import type { ThemeSettingKey, ThemeSettingValues } from './settings';

/** Settings with separate values for light and dark themes. The order is [light, dark]. */
export const settingsByBrightness = {
  removeElevationTint: ['adaptiveRemoveElevationTintLight', 'adaptiveRemoveElevationTintDark'],
  elevationShadowsBack: ['adaptiveElevationShadowsBackLight', 'adaptiveElevationShadowsBackDark'],
  appBarScrollUnderOff: ['adaptiveAppBarScrollUnderOffLight', 'adaptiveAppBarScrollUnderOffDark'],
  surfaceMode: ['surfaceModeLight', 'surfaceModeDark'],
  blendLevel: ['blendLevel', 'blendLevelDark'],
  blendOnLevel: ['blendOnLevel', 'blendOnLevelDark'],
  blendOnColors: ['blendLightOnColors', 'blendDarkOnColors'],
  blendTextTheme: ['blendLightTextTheme', 'blendDarkTextTheme'],
  swapMains: ['swapLightColors', 'swapDarkColors'],
  plainScaffold: ['lightIsWhite', 'darkIsTrueBlack'],
  surfaceTint: ['surfaceTintLight', 'surfaceTintDark'],
  hasPickedPrimary: ['hasPickedPrimaryLight', 'hasPickedPrimaryDark'],
  keepPrimary: ['keepPrimary', 'keepDarkPrimary'],
  keepSecondary: ['keepSecondary', 'keepDarkSecondary'],
  keepTertiary: ['keepTertiary', 'keepDarkTertiary'],
  keepPrimaryContainer: ['keepPrimaryContainer', 'keepDarkPrimaryContainer'],
  keepSecondaryContainer: ['keepSecondaryContainer', 'keepDarkSecondaryContainer'],
  keepTertiaryContainer: ['keepTertiaryContainer', 'keepDarkTertiaryContainer'],
  onMainsUseBW: ['onMainsUseBWLight', 'onMainsUseBWDark'],
  onSurfacesUseBW: ['onSurfacesUseBWLight', 'onSurfacesUseBWDark'],
  inputDecoratorSchemeColor: ['inputDecoratorSchemeColorLight', 'inputDecoratorSchemeColorDark'],
  inputDecoratorBorderSchemeColor: ['inputDecoratorBorderSchemeColorLight', 'inputDecoratorBorderSchemeColorDark'],
  inputDecoratorBackgroundAlpha: ['inputDecoratorBackgroundAlphaLight', 'inputDecoratorBackgroundAlphaDark'],
  inputDecoratorPrefixIconSchemeColor: [
    'inputDecoratorPrefixIconSchemeColor',
    'inputDecoratorPrefixIconDarkSchemeColor',
  ],
  appBarStyle: ['lightAppBarStyle', 'darkAppBarStyle'],
  appBarOpacity: ['appBarOpacity', 'appBarOpacityDark'],
  appBarElevation: ['appBarElevation', 'appBarElevationDark'],
  appBarScrolledUnderElevation: ['appBarScrolledUnderElevationLight', 'appBarScrolledUnderElevationDark'],
  appBarBackgroundSchemeColor: ['appBarBackgroundSchemeColor', 'appBarBackgroundSchemeColorDark'],
  bottomAppBarElevation: ['bottomAppBarElevationLight', 'bottomAppBarElevationDark'],
  tabBarIndicatorSchemeColor: ['tabBarIndicatorLight', 'tabBarIndicatorDark'],
  tabBarItemSchemeColor: ['tabBarItemSchemeColorLight', 'tabBarItemSchemeColorDark'],
  tabBarUnselectedItemSchemeColor: ['tabBarUnselectedItemSchemeColorLight', 'tabBarUnselectedItemSchemeColorDark'],
  tabBarUnselectedItemOpacity: ['tabBarUnselectedItemOpacityLight', 'tabBarUnselectedItemOpacityDark'],
} as const satisfies Record<string, readonly [ThemeSettingKey, ThemeSettingKey]>;

type Sides = typeof settingsByBrightness;

/** The settings for a theme of one brightness. Each name in `settingsByBrightness` has a single value here. */
export type ThemeInput = Readonly<
  { [Name in keyof Sides]: ThemeSettingValues[Sides[Name][0]] } & Omit<ThemeSettingValues, Sides[keyof Sides][number]>
> & { readonly brightness: Brightness };

export const settingKey = (name: keyof ThemeInput, brightness: Brightness): ThemeSettingKey =>
  settingsByBrightness[name as keyof Sides]?.[brightness === 'light' ? 0 : 1] ?? (name as ThemeSettingKey);

/** Reads each setting only on demand, so that an observed theme depends only on the settings that it uses. */
export const themeInput = (settings: Readonly<ThemeSettingValues>, brightness: Brightness): ThemeInput =>
  new Proxy(settings, {
    get: (all, name) => (name === 'brightness' ? brightness : all[settingKey(name as keyof ThemeInput, brightness)]),
  }) as unknown as ThemeInput;
