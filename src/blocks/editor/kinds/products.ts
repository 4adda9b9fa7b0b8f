import { kindsOf } from './BlockKind';
import { productLink } from './linkRows';
import { roomAboveAndBelow } from './newContent';

export const productKinds = kindsOf(
  { group: 'Products Layout', platforms: ['woocommerce', 'odoo', 'opencart'], content: [productLink] },
  {
    productGrid: { label: 'Product Grid' },
    productList: { label: 'Product List' },
    productScroll: {
      label: 'Product Scroll',
      fresh: () => ({
        blockPadding: roomAboveAndBelow(),
        childWidth: 180,
        // With less, a title of two lines pushes the price out.
        childHeight: 330,
        headerAlign: 'top_center',
      }),
    },
    productSlider: {
      label: 'Product Slider',
      fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
  },
);
