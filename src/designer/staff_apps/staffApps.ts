import type { ComponentType } from 'react';
import type { App } from '../../api/App';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import { documentKinds } from '../../model/documents/documentKinds';
import type { DesignTheme } from '../../model/theme/designTheme';
import { themeDocument } from '../../theme_store/themeDocument';
import { VendorAppSettingsPage } from './VendorAppSettingsPage';

export interface StaffApp {
  title: string;
  theme: DocumentKind<DesignTheme>;
  /** The page with the app's settings, if it has any. */
  Settings?: ComponentType;
}

export const staffApps = {
  vendor: { title: 'Vendor App', theme: documentKinds.vendorAppTheme, Settings: VendorAppSettingsPage },
  deliveryBoy: { title: 'Delivery Boy App', theme: documentKinds.deliveryAppTheme },
} satisfies Record<string, StaffApp>;

/** The theme of a staff app. A staff app without one looks like the shop's app. */
export function staffTheme({ theme }: StaffApp, { model, themeStore }: App): DocumentKind<DesignTheme> {
  const shop = model.design.document(themeDocument(themeStore));
  // Without `flexLight` and `flexDark`, the colours come from the shop's theme as the owner is editing it.
  const ofShop = () => ({ ...Object(theme.type.write(shop.content)), flexLight: null, flexDark: null });
  return { ...theme, type: { ...theme.type, read: (stored) => theme.type.read(stored ?? ofShop()) } };
}
