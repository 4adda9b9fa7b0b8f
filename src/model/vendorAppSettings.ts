import { boolean, list, onUnlessFalse, orBlank } from './fields';
import { menuGroup } from './menuItem';
import { type RecordOf, record } from './record';

/** The side menu or the account page of the vendor app. */
export const accountPage = record('AccountPage', {
  enable: onUnlessFalse,
  menuGroup: list(menuGroup),
});
export interface AccountPage extends RecordOf<typeof accountPage> {}

/** What vendors may do in their app, and how they log in. */
export const vendorAppSettings = record('VendorAppSettings', {
  changeOrderStatus: onUnlessFalse,
  editOrder: onUnlessFalse,
  createOrder: onUnlessFalse,
  assignDeliveryBoy: onUnlessFalse,
  account: orBlank(accountPage),
  menu: orBlank(accountPage),
  googleLogin: boolean(false),
  fbLogin: boolean(false),
  otpLogin: boolean(false),
  appleLogin: boolean(false),
});
export interface VendorAppSettings extends RecordOf<typeof vendorAppSettings> {}
