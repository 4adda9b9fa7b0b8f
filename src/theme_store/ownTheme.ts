import { runInAction } from 'mobx';
import type { DocumentKind } from '../model/documents/SavedDocument';
import { carriedSettings } from '../model/theme/schemeSettings';
import { defaultThemeSettings, type ThemeSettingKey, themeSettingKeys } from '../theming/settings';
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

/** A theme of its own doesn’t follow the shop’s in what designs have no place for. */
const notCarried = Object.fromEntries(
  Object.entries(defaultThemeSettings()).filter(([key]) => !carriedSettings.has(key as ThemeSettingKey)),
);

/** A document that is edited with a theme of its own. It begins with the shop's, and follows that until it has one. */
export const withOwnTheme = <Content extends Themed>(
  kind: DocumentKind<Content>,
  shop: ThemeSettingsStore,
): DocumentKind<Content> => ({
  ...kind,
  toEditor(content) {
    const isNew = !stores.has(content);
    const store = ownThemeOf(content);
    const themes = themesIn(content);
    runInAction(() => {
      if (isNew || !themes.flexLight) store.setAll(Object.fromEntries(themeSettingKeys.map((key) => [key, shop[key]])));
      if (themes.flexLight) store.setAll(notCarried);
      showTheme(store, themes);
    });
  },
  fromEditor(content) {
    const themes = themesIn(content);
    Object.assign(themes, editedTheme(ownThemeOf(content), themes));
  },
});
