import { storeTypeRow } from '../../../editor_kit/storeTypeRow';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';

export const storeKinds = kindsOf(
  { group: 'Store Layout', platforms: ['woocommerce'], content: [storeTypeRow('Vendor type (optional)')] },
  {
    storeList: {},
    storeListTile: {},
    storeScroll: {
      fresh: () => ({ blockPadding: roomAboveAndBelow(), childWidth: 100, childHeight: 80 }),
    },
    storeSlider: {
      fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
  },
);
