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

/** The two themes of a design: the shop's own, a page's or a template's. Null where it has none. */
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
 * How a design's dark colours were worked out from the light ones. It has no place for that, but they tell it. Without this,
 * the next save from another device would change them.
 */
function darkMethodOf(settings: ThemeSettingValues, { colors }: SchemeSettings): DarkMethod | undefined {
  const light = schemeColorsAt(settings.schemeIndex, settings, 'light');
  return darkMethods.find(({ darkMethodLevel, toDarkSwapPrimaryAndContainer }) => {
    const mains = mainColorsOf(deriveDarkColors(light, darkMethodLevel, toDarkSwapPrimaryAndContainer));
    return Object.entries(mains).every(([name, color]) => color === (colors as SchemeSettings)[name]);
  });
}

/** Whether a setting changes the theme here and nowhere else, since designs have no place for it. */
export const isOnlySeenHere = (key: ThemeSettingKey): boolean =>
  !(carriedSettings.has(key) || key in darkMethods[0]! || isEditorSetting(key) || themeSettings[key].passing);

/** All that a design's theme tells of its settings. Nothing where it has none. */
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

/** A design's themes as its app has them, without a store to edit them in. Each is built when it is first asked for. */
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

/** Brings a design's theme into the editor, if it has one. What it says nothing of stays, as the owner's own colours do. */
export const showTheme = (store: ThemeSettingsStore, design: DesignThemes): void =>
  store.setAll(settingsIn(design) ?? {});

/** The same for a shop's own theme. Until one is saved there, it is the default one. */
export const showShopTheme = (store: ThemeSettingsStore, design: DesignThemes): void =>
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
 * The theme of the editor, as a design is about to be saved with it. Names that were received stay as they are, as far
 * as they mean the same.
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
