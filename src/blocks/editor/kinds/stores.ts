import { storeTypeRow } from '../../../editor_kit/storeTypeRow';
import { kindsOf } from './BlockKind';
import { verticalPadding } from './newContent';

export const storeKinds = kindsOf(
  { group: 'Store Layout', platforms: ['woocommerce'], content: [storeTypeRow('Vendor type (optional)')] },
  {
    storeList: {},
    storeListTile: {},
    storeScroll: {
      initialValues: () => ({ blockPadding: verticalPadding(), childWidth: 100, childHeight: 80 }),
    },
    storeSlider: {
      initialValues: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
  },
);
