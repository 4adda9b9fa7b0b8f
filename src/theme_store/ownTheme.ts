import { runInAction } from 'mobx';
import type { DocumentKind } from '../model/documents/SavedDocument';
import { carriedSettings } from '../model/theme/schemeSettings';
import { defaultThemeSettings, themeSettingKeys } from '../theming/settings';
import { type DesignThemes, editedTheme, showTheme } from './editedTheme';
import { ThemeSettingsStore } from './ThemeSettingsStore';

/** A page has its themes in a record, the theme of another app is that record. */
export type Themed = { blockTheme: DesignThemes } | DesignThemes;

const themesIn = (content: Themed): DesignThemes => ('blockTheme' in content ? content.blockTheme : content);

const stores = new WeakMap<object, ThemeSettingsStore>();

/**
 * Where the theme is edited that a page, or another app of the shop's, has for itself. Nothing in it is kept on the
 * device, or reaches another theme.
 */
export function ownThemeOf(content: object): ThemeSettingsStore {
  const store = stores.get(content) ?? new ThemeSettingsStore();
  stores.set(content, store);
  return store;
}

/** A document that is edited with a theme of its own. It begins with the shop's. */
export const withOwnTheme = <Content extends Themed>(
  kind: DocumentKind<Content>,
  shop: ThemeSettingsStore,
): DocumentKind<Content> => ({
  ...kind,
  show(content) {
    const store = ownThemeOf(content);
    const themes = themesIn(content);
    // A theme of its own doesn't follow the shop's in what it has no place for.
    const shared = themeSettingKeys.filter((key) => !themes.flexLight || carriedSettings.has(key));
    runInAction(() => {
      store.showAll({ ...defaultThemeSettings(), ...Object.fromEntries(shared.map((key) => [key, shop[key]])) });
      showTheme(store, themes);
    });
  },
  gather(content) {
    const themes = themesIn(content);
    Object.assign(themes, editedTheme(ownThemeOf(content), themes));
  },
});
