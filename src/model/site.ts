import { hostOf } from '../platform/isSameSite';
import { isWebAddress } from '../platform/isWebAddress';
import { boolean, memberOf, optional, required, text, wholeNumber } from './fields';
import { type RecordOf, record } from './record';

/** For each platform, the part of a request's address between the site's own address and the name of the operation. */
export const platformPathPrefixes = {
  woocommerce: '/wp-admin/admin-ajax.php?action=tarnwick-',
  opencart: '/index.php?route=extension/restapi/module/quillfen/',
  wordPressBlog: '/wp-admin/admin-ajax.php?action=tarnwick-blog-',
  odoo: '/app_connect/ecommerce/',
  magento: '',
};
export type Platform = keyof typeof platformPathPrefixes;

/**
 * Platforms that run on WordPress, and so have its lists of products, pages and media, and its pages for editing them.
 */
export const wordPressPlatforms: readonly Platform[] = ['woocommerce', 'wordPressBlog'];

export const site = record('Site', {
  id: optional(wholeNumber),
  name: required(text()),
  url: required(text()),
  description: optional(text()),
  consumerKey: optional(text()),
  consumerSecret: optional(text()),
  logo: optional(text()),
  type: memberOf(null, Object.keys(platformPathPrefixes) as Platform[]),
  selected: boolean(false),
});
export interface Site extends RecordOf<typeof site> {}

/**
 * Gives the same text for every spelling of a site's address: with http or https, capitals, "www", "index.php" or a slash
 * at its end.
 */
export function addressKey(url: string): string {
  if (!isWebAddress(url)) return url;
  const address = new URL(url);
  return `https://${hostOf(address)}${address.pathname.replace(/(\/index\.php)?\/*$/, '')}`;
}

/**
 * Identifies a connected site. The key contains the platform, because one shop may be connected twice, as two
 * platforms.
 */
export const siteKey = ({ type, url }: { type: string; url: string }) => `${type} ${addressKey(url)}`;
