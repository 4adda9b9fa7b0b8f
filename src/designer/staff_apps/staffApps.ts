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
  const ofShop = () => model.design.document(themeDocument(themeStore)).write();
  return { ...theme, type: { ...theme.type, read: (stored) => theme.type.read(stored ?? ofShop()) } };
}
