import type { MenuItem } from '../model/menuItem';
import type { PanelRow } from './Panel';

/** Which vendors are meant, as items and blocks hold it. */
export const storeTypeRow = (label: string) =>
  ({
    control: 'text',
    field: 'storeType',
    label,
    hint: 'grocery, bakery, restaurant, medical',
    help: 'Eg. grocery, bakery, restaurant, medical. Vendor type you have entered in edit user page in wordpress admin panel. Supports multiple value separated by space.',
  }) satisfies PanelRow<MenuItem>;
