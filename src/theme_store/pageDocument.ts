import { runInAction } from 'mobx';
import type { DocumentKind } from '../model/documents/SavedDocument';
import type { PageTheme } from '../model/theme/designTheme';
import { themeSettingKeys } from '../theming/settings';
import { editedTheme, showTheme } from './editedTheme';
import { ThemeSettingsStore } from './ThemeSettingsStore';

interface ThemedPage {
  blockTheme: PageTheme;
}

const stores = new WeakMap<ThemedPage, ThemeSettingsStore>();

/** Where the theme of a page is edited. Nothing in it is kept on the device, or reaches another theme. */
export function themeStoreOf(page: ThemedPage): ThemeSettingsStore {
  const store = stores.get(page) ?? new ThemeSettingsStore();
  stores.set(page, store);
  return store;
}

/** A page that is edited with a theme of its own. It begins with the shop's. */
export const pageDocument = <Page extends ThemedPage>(
  kind: DocumentKind<Page>,
  shop: ThemeSettingsStore,
): DocumentKind<Page> => ({
  ...kind,
  show(page) {
    const store = themeStoreOf(page);
    runInAction(() => {
      store.showAll(Object.fromEntries(themeSettingKeys.map((key) => [key, shop[key]])));
      showTheme(store, page.blockTheme);
    });
  },
  gather: (page) => void Object.assign(page.blockTheme, editedTheme(themeStoreOf(page), page.blockTheme)),
});
