import { carriedSettings, type SchemeSettings, schemeWith, themeSettingsOf } from '../model/theme/schemeSettings';
import { buildTheme } from '../theming/buildTheme';
import { deriveDarkColors, mainColorsOf, type SchemeColors } from '../theming/schemeColors';
import { builtInSchemeAt, schemeColorsAt } from '../theming/schemes';
import {
  defaultThemeSettings,
  type ThemeSettingKey,
  type ThemeSettingValues,
  themeSettings,
} from '../theming/settings';
import type { Brightness, Theme } from '../toolkit/theme/Theme';
import type { Themes } from '../toolkit/theme/ThemeScope';
import { isEditorSetting } from './editorSettings';
import { ThemeSettingsStore } from './ThemeSettingsStore';

/** The light and the dark theme of a shop, page or template; null where it has no theme of its own. */
export interface DesignThemes {
  flexLight: SchemeSettings | null;
  flexDark: SchemeSettings | null;
}

type DarkMethod = Pick<ThemeSettingValues, 'darkMethodLevel' | 'toDarkSwapPrimaryAndContainer'>;

const darkMethods: readonly DarkMethod[] = Array.from({ length: 2 * 101 }, (_, index) => ({
  darkMethodLevel: index >> 1,
  toDarkSwapPrimaryAndContainer: index % 2 === 0,
}));

/**
 * Finds out how dark colours were computed. Designs don't store that, but without it the next save would change the
 * colours.
 */
function darkMethodOf(settings: ThemeSettingValues, { colors }: SchemeSettings): DarkMethod | undefined {
  const light = schemeColorsAt(settings.schemeIndex, settings, 'light');
  return darkMethods.find(({ darkMethodLevel, toDarkSwapPrimaryAndContainer }) => {
    const mains = mainColorsOf(deriveDarkColors(light, darkMethodLevel, toDarkSwapPrimaryAndContainer));
    return Object.entries(mains).every(([name, color]) => color === (colors as SchemeSettings)[name]);
  });
}

/** Whether a setting changes the theme on this device only, because designs can't store it. */
export const isDeviceOnly = (key: ThemeSettingKey): boolean =>
  !(carriedSettings.has(key) || key in darkMethods[0]! || isEditorSetting(key) || themeSettings[key].transient);

function settingsIn({ flexLight, flexDark }: DesignThemes): Partial<ThemeSettingValues> | null {
  if (!flexLight || !flexDark) return null;
  const settings: Partial<ThemeSettingValues> = {
    ...themeSettingsOf(flexLight, flexDark),
    previewPlatform: 'android',
  };
  return settings.useToDarkMethod
    ? { ...settings, ...darkMethodOf({ ...defaultThemeSettings(), ...settings }, flexDark) }
    : settings;
}

/** A design's themes for a preview, without a store to edit them in. Each is built when it is first needed. */
export function themesOf(design: DesignThemes): Themes | null {
  const settings = settingsIn(design);
  if (!settings) return null;
  const whole = { ...defaultThemeSettings(), ...settings };
  const built: Partial<Record<Brightness, Theme>> = {};
  return {
    theme(brightness) {
      built[brightness] ??= buildTheme(whole, brightness, whole.fontFamily);
      return built[brightness];
    },
  };
}

/** Applies a design's theme to the store. Settings that the design doesn't contain keep their values. */
export const applyTheme = (store: ThemeSettingsStore, design: DesignThemes): void =>
  store.setAll(settingsIn(design) ?? {});

/** Applies a shop's theme to the store, or the default theme if the shop has none yet. */
export const applyShopTheme = (store: ThemeSettingsStore, design: DesignThemes): void =>
  store.setAll(settingsIn(design) ?? settingsIn(editedTheme(new ThemeSettingsStore()))!);

function storedColors(colors: SchemeColors) {
  const mains = mainColorsOf(colors);
  return {
    ...mains,
    primaryVariant: mains.primaryContainer,
    secondaryVariant: mains.secondaryContainer,
    appBarColor: colors.appBarColor ?? null,
    error: colors.error ?? null,
  };
}

/**
 * The edited theme as designs store it. Value names in `before` stay as they are where they still match the setting.
 */
export function editedTheme(store: ThemeSettingsStore, before?: DesignThemes): DesignThemes {
  const scheme = builtInSchemeAt(store.schemeIndex);
  const theme = (side: Brightness, known: SchemeSettings | null = null) => {
    const edited = schemeWith(store, side, known);
    Object.assign(edited, { scheme, useBuiltIn: scheme !== null });
    Object.assign(edited.colors as SchemeSettings, storedColors(schemeColorsAt(store.schemeIndex, store, side)));
    return edited;
  };
  return { flexLight: theme('light', before?.flexLight), flexDark: theme('dark', before?.flexDark) };
}
