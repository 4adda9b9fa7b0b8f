import type { Design } from '../model/documents/Design';
import type { DocumentKind, EditKind } from '../model/documents/DocumentKind';
import { documentKinds } from '../model/documents/documentKinds';
import type { DesignTheme } from '../model/theme/designTheme';
import { withOwnTheme } from './ownTheme';
import type { ThemeSettingsStore } from './ThemeSettingsStore';
import { themeDocument } from './themeDocument';

/** Lets the theme of the shop's app be edited in `shop`, and those of pages and staff apps in stores of their own. */
export const editThemes =
  (shop: ThemeSettingsStore): EditKind =>
  (kind, design) => {
    const { theme } = documentKinds;
    if (kind.option === theme.option) return themeDocument(shop);
    if (kind.type === theme.type) return withOwnTheme(ofStaffApp(kind, design), shop);
    return kind.list ? withOwnTheme(kind, shop) : kind;
  };

/** A staff app without a theme looks like the shop's app, as the owner is editing it. */
function ofStaffApp(kind: DocumentKind<DesignTheme>, design: Design): DocumentKind<DesignTheme> {
  const { type } = kind;
  const shop = design.document(documentKinds.theme);
  // Without `flexLight` and `flexDark`, the colours come from the store with the shop's theme.
  const ofShop = () => ({ ...Object(type.write(shop.content)), flexLight: null, flexDark: null });
  return { ...kind, type: { ...type, read: (stored) => type.read(stored ?? ofShop()) } };
}
