import type { DocumentKind } from '../model/documents/DocumentKind';
import { documentKinds } from '../model/documents/documentKinds';
import type { DesignTheme } from '../model/theme/designTheme';
import { applyShopTheme, editedTheme } from './editedTheme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** The theme of the shop's app as a document. The store holds this theme only while the shop's design is open. */
export function themeDocument(store: ThemeSettingsStore): DocumentKind<DesignTheme> {
  const { design } = store;
  const isOpen = () => store.design === design;
  return {
    ...documentKinds.theme,
    toEditor(theme) {
      if (isOpen()) applyShopTheme(store, theme);
    },
    fromEditor(theme) {
      if (isOpen()) Object.assign(theme, editedTheme(store, theme));
    },
  };
}
