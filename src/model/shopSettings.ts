import { boxInsets } from './boxInsets';
import { boolean, color, list, memberOf, number, onlyIfTrue, onUnlessFalse, optional, orBlank, text } from './fields';
import { type RecordOf, readOnlyRecord, record } from './record';
import { typeWords } from './typeWords';

export const pageLayouts = record('PageLayouts', {
  home: text('layout1'),
  category: text('layout1'),
  login: text('layout1'),
  stores: text('layout1'),
  account: text('layout1'),
  product: text('layout1'),
  introScreen: text('layout1'),
});
export interface PageLayouts extends RecordOf<typeof pageLayouts> {}

export const socialLinks = record('SocialLinks', {
  facebook: text(),
  twitter: text(),
  linkedIn: text(),
  instagram: text(),
  bottomText: text(),
  whatsapp: text(),
});
export interface SocialLinks extends RecordOf<typeof socialLinks> {}

/** The order statuses in which a customer can cancel an order, ask for a refund or ask for support. */
export const orderSettings = record('OrderSettings', {
  cancelOrderStatus: list(text()),
  refundOrderStatus: list(text()),
  supportOrderStatus: list(text()),
});
export interface OrderSettings extends RecordOf<typeof orderSettings> {}

/** An order status of the site: `key` is stored in the settings, `value` is shown. */
export const orderStatus = readOnlyRecord('OrderStatus', { key: text(), value: text() });

export const adSettings = record('AdSettings', {
  andriodBannerAddUnitId: text(),
  iOSBannerAddUnitId: text(),
  bannerAdds: onlyIfTrue,
});
export interface AdSettings extends RecordOf<typeof adSettings> {}

export const blogSettings = record('BlogSettings', {
  padding: orBlank(boxInsets),
  margin: orBlank(boxInsets),
  elevation: number(0),
  borderRadius: number(0),
  firstPostAsBanner: onUnlessFalse,
  postItemStyle: text('STYLE1'),
  showExcerpt: onUnlessFalse,
  showImage: onUnlessFalse,
  showCategory: onlyIfTrue,
});
export interface BlogSettings extends RecordOf<typeof blogSettings> {}

export const imageFit = memberOf(
  typeWords.imageFit,
  ['fill', 'contain', 'cover', 'scaleDown', 'fitHeight', 'fitWidth', 'none'],
  'contain',
);

export const productImageSettings = record('ProductImageSettings', {
  imageFit: { ...imageFit, read: (stored) => imageFit.read(stored ?? 'cover') },
});
export interface ProductImageSettings extends RecordOf<typeof productImageSettings> {}

export const progressIndicatorSettings = record('ProgressIndicatorSettings', {
  type: orBlank(optional(text())),
  primaryColor: orBlank(optional(color(0))),
  secondaryColor: orBlank(optional(color(0))),
  width: orBlank(number(4)),
  size: orBlank(number(40)),
});
export interface ProgressIndicatorSettings extends RecordOf<typeof progressIndicatorSettings> {}

export const storeLocation = record('StoreLocation', {
  name: text(),
  latitude: optional(text()),
  longitude: optional(text()),
  address: optional(text()),
  pincode: optional(text()),
});
export interface StoreLocation extends RecordOf<typeof storeLocation> {}

/** The owner's account for push notifications. */
export const firebaseSettings = record('FirebaseSettings', {
  serverKey: text(),
  senderID: text(),
  webAPIKey: text(),
  notifyNewProduct: boolean(false),
  notifyNewOrder: boolean(false),
  serviceAccountEmail: text(),
  privateKey: text(),
});
export interface FirebaseSettings extends RecordOf<typeof firebaseSettings> {}
