import { kindsOf } from './BlockKind';
import { productLink } from './linkRows';
import { verticalPadding } from './newContent';

/** The height of a new product card in pixels: enough for the picture, all texts and the price. */
const ROOM_FOR_PRICE = 330;

export const productKinds = kindsOf(
  { group: 'Products Layout', platforms: ['woocommerce', 'odoo', 'opencart'], content: [productLink] },
  {
    productGrid: {},
    productList: {},
    productScroll: {
      initialValues: () => ({
        blockPadding: verticalPadding(),
        childWidth: 180,
        childHeight: ROOM_FOR_PRICE,
        headerAlign: 'top_center',
      }),
    },
    productSlider: {
      initialValues: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: ROOM_FOR_PRICE }),
    },
  },
);
