import type { Panel } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';

/** Icons that the whole app uses for the cart, the search and so on, most visibly in its app bar. */
export const barIconRows: Panel<AppSettings> = [
  { control: 'icon', field: 'cartIcon', label: 'Cart Icon' },
  { control: 'icon', field: 'searchIcon', label: 'Search Icon' },
  { control: 'icon', field: 'wishListIcon', label: 'Wishlist Icon' },
  { control: 'icon', field: 'wishListIconFilled', label: 'Wishlist Icon Filled' },
];
