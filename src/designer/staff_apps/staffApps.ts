import type { App } from '../../api/App';
import { documentKinds } from '../../model/documents/documentKinds';
import type { DocumentKind } from '../../model/documents/SavedDocument';
import type { DesignTheme } from '../../model/theme/designTheme';
import { themeDocument } from '../../theme_store/themeDocument';

export interface StaffApp {
  title: string;
  theme: DocumentKind<DesignTheme>;
  hasSettings?: boolean;
}

/** The apps of those who work for the shop. */
export const staffApps = {
  vendor: { title: 'Vendor App', theme: documentKinds.vendorAppTheme, hasSettings: true },
  deliveryBoy: { title: 'Delivery Boy App', theme: documentKinds.deliveryAppTheme },
} satisfies Record<string, StaffApp>;

/** Until such an app has a theme, it looks like the shop's. */
export function staffTheme({ theme }: StaffApp, { model, themeStore }: App): DocumentKind<DesignTheme> {
  const shop = model.design.document(themeDocument(themeStore));
  // Its colours come from where they are edited.
  const ofShop = () => ({ ...Object(theme.type.write(shop.content)), flexLight: null, flexDark: null });
  return { ...theme, type: { ...theme.type, read: (stored) => theme.type.read(stored ?? ofShop()) } };
}
