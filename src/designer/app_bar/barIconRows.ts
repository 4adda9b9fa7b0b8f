import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';

/** The icons that the whole app has for the same things. Most are seen in its bar. */
export const barIconRows: Panel<AppSettings> = [
  { control: 'icon', field: 'cartIcon', label: 'Cart Icon' },
  { control: 'icon', field: 'searchIcon', label: 'Search Icon' },
  { control: 'icon', field: 'wishListIcon', label: 'Wishlist Icon' },
  { control: 'icon', field: 'wishListIconFilled', label: 'Wishlist Icon Filled' },
];
