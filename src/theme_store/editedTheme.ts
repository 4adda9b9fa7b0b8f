import { runInAction } from 'mobx';
import { type SchemeSettings, schemeWith, themeSettingsOf } from '../model/theme/schemeSettings';
import { mainColorsOf, type SchemeColors } from '../theming/schemeColors';
import { builtInSchemeAt, schemeColorsAt } from '../theming/schemes';
import type { Brightness } from '../toolkit/theme/Theme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** The two themes of a design: the shop's own, a page's or a template's. Null where it has none. */
export interface DesignThemes {
  flexLight: SchemeSettings | null;
  flexDark: SchemeSettings | null;
}

/** Shows a design's theme in the editor, if it has one. The device keeps the owner's own. */
export function showTheme(store: ThemeSettingsStore, { flexLight, flexDark }: DesignThemes): void {
  if (flexLight && flexDark) store.showAll({ ...themeSettingsOf(flexLight, flexDark), previewPlatform: 'android' });
}

/** The same for a shop that was just loaded: nothing of another shop's theme stays, or this one would be saved with it. */
export function showShopTheme(store: ThemeSettingsStore, themes: DesignThemes): void {
  runInAction(() => {
    store.showOwn();
    showTheme(store, themes);
  });
}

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
