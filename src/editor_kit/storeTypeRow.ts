import type { MenuItem } from '../model/menuItem';
import type { PanelRow } from './Panel';

/** Limits a link or a block to certain types of vendors. */
export const storeTypeRow = (label: string) =>
  ({
    control: 'text',
    field: 'storeType',
    label,
    isVerbatim: true,
    hint: 'grocery, bakery, restaurant, medical',
    help: 'Eg. grocery, bakery, restaurant, medical. Vendor type you have entered in edit user page in wordpress admin panel. Supports multiple value separated by space.',
  }) satisfies PanelRow<MenuItem>;
