import type { ComponentType } from 'react';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import { documentKinds } from '../../model/documents/documentKinds';
import type { DesignTheme } from '../../model/theme/designTheme';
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
