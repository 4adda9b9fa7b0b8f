import type { Platform } from '../../model/site';

/** The platforms that an owner can choose, with their names. */
export const platforms: readonly [Platform, string][] = [
  ['woocommerce', 'WooCommerce'],
  ['odoo', 'odoo'],
  ['wordPressBlog', 'WordPress Blog'],
  ['opencart', 'Opencart'],
];
