import { isWebAddress } from '../platform/isWebAddress';
import { memberOf, optional, required, text, truth, wholeNumber } from './fields';
import { type RecordOf, record } from './record';

/** What follows a site's address and comes before an operation's name, for each platform. */
export const platformPathPrefixes = {
  woocommerce: '/wp-admin/admin-ajax.php?action=tarnwick-',
  opencart: '/index.php?route=extension/restapi/module/quillfen/',
  wordPressBlog: '/wp-admin/admin-ajax.php?action=tarnwick-blog-',
  odoo: '/app_connect/ecommerce/',
  magento: '',
};
export type Platform = keyof typeof platformPathPrefixes;

/** Behind these stands WordPress, with its lists of products, pages and media and the pages on which they are edited. */
export const wordPressPlatforms: readonly Platform[] = ['woocommerce', 'wordPressBlog'];

/** A connected site. */
export const site = record('Site', {
  id: optional(wholeNumber),
  name: required(text()),
  url: required(text()),
  description: optional(text()),
  consumerKey: optional(text()),
  consumerSecret: optional(text()),
  logo: optional(text()),
  type: memberOf(null, Object.keys(platformPathPrefixes) as Platform[]),
  selected: truth(false),
});
export interface Site extends RecordOf<typeof site> {}

/** The same for each way to write a site's address: in capitals, by http or https, with "index.php" or a slash at its end. */
export function addressKey(url: string): string {
  if (!isWebAddress(url)) return url;
  const { host, pathname } = new URL(url);
  return `https://${host}${pathname.replace(/(\/index\.php)?\/*$/, '')}`;
}

/** One shop may be connected twice, as two platforms. */
export const siteKey = ({ type, url }: { type: string; url: string }) => `${type} ${addressKey(url)}`;
