import { compareStructural, runInAction } from 'mobx';
import type { DocumentKind } from '../model/documents/DocumentKind';
import { carriedSettings } from '../model/theme/schemeSettings';
import { defaultThemeSettings, type ThemeSettingKey, themeSettingKeys } from '../theming/settings';
import { applyTheme, type DesignThemes, editedTheme } from './editedTheme';
import { ThemeSettingsStore } from './ThemeSettingsStore';

/** Pages store their themes under `blockTheme`. The theme documents of other apps consist of the themes alone. */
export type Themed = { blockTheme: DesignThemes } | DesignThemes;

const themesIn = (content: Themed): DesignThemes => ('blockTheme' in content ? content.blockTheme : content);

const stores = new WeakMap<object, ThemeSettingsStore>();

/**
 * The store for editing the theme of a page or of a staff app. It changes no other theme, and the device doesn't store
 * it.
 */
export function ownThemeOf(content: object): ThemeSettingsStore {
  const store = stores.get(content) ?? new ThemeSettingsStore();
  stores.set(content, store);
  return store;
}

/** Default values of the settings that designs can't store. A page's own theme doesn't take these from the shop's. */
const notCarried = Object.fromEntries(
  Object.entries(defaultThemeSettings()).filter(([key]) => !carriedSettings.has(key as ThemeSettingKey)),
);

/** Whether a document has a theme of its own, and doesn't follow the shop's. */
export const hasOwnTheme = (content: Themed): boolean => themesIn(content).flexLight !== null;

/** The shop's theme as documents without one of their own show it. */
const followed = new WeakMap<object, DesignThemes>();

/**
 * Gives a kind of document a theme of its own. A document follows the shop's theme until the owner changes its own, or
 * saves it.
 */
export const withOwnTheme = <Content extends Themed>(
  kind: DocumentKind<Content>,
  shop: ThemeSettingsStore,
): DocumentKind<Content> => {
  function toEditor(content: Content) {
    const isNew = !stores.has(content);
    const store = ownThemeOf(content);
    const themes = themesIn(content);
    runInAction(() => {
      if (isNew || !themes.flexLight) store.setAll(Object.fromEntries(themeSettingKeys.map((key) => [key, shop[key]])));
      if (themes.flexLight) store.setAll(notCarried);
      applyTheme(store, themes);
    });
    if (hasOwnTheme(content)) followed.delete(content);
    else followed.set(content, editedTheme(store));
  }
  return {
    ...kind,
    toEditor,
    fromEditor(content, stage) {
      const themes = themesIn(content);
      const store = ownThemeOf(content);
      if (followed.has(content) && compareStructural(followed.get(content), editedTheme(store))) {
        Object.assign(themes, { flexLight: null, flexDark: null });
        if (stage === 'unsaved') return;
        // The shop's theme may have changed since.
        if (stage === 'sent') toEditor(content);
      }
      if (stage === 'saved') followed.delete(content);
      Object.assign(themes, editedTheme(store, themes));
    },
  };
};
