import { documentKinds } from '../model/documents/documentKinds';
import type { DocumentKind } from '../model/documents/SavedDocument';
import type { DesignTheme } from '../model/theme/designTheme';
import { editedTheme, showShopTheme } from './editedTheme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';

/** The theme of the shop's app, which is edited in its store. */
export const themeDocument = (store: ThemeSettingsStore): DocumentKind<DesignTheme> => ({
  ...documentKinds.theme,
  show: (theme) => showShopTheme(store, theme),
  gather: (theme) => void Object.assign(theme, editedTheme(store, theme)),
});
