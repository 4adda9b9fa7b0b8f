import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';

const vendorType: PanelRow<Block> = {
  control: 'text',
  field: 'storeType',
  label: 'Vendor type (optional)',
  hint: 'grocery, bakery, restaurant, medical',
  help: 'Eg. grocery, bakery, restaurant, medical. Vendor type you have entered in edit user page in wordpress admin panel. Supports multiple value separated by space.',
};

export const storeKinds = kindsOf(
  { group: 'Store Layout', platforms: ['woocommerce'], content: [vendorType] },
  {
    storeList: { label: 'Store List' },
    storeListTile: { label: 'Store List Tile' },
    storeScroll: {
      label: 'Store Scroll',
      fresh: () => ({ blockPadding: roomAboveAndBelow(), childWidth: 100, childHeight: 80 }),
    },
    storeSlider: {
      label: 'Store Slider',
      fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
  },
);
