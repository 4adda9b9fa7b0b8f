import { ProductCollectionLinkChooser, ProductCollectionLinkName } from '../../../editor_kit/links/BlockLinkChooser';
import type { PanelRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';

const link: PanelRow<Block> = {
  control: 'page',
  label: 'Link',
  value: (block) => <ProductCollectionLinkName block={block} />,
  open: (block, { open }) => open(<ProductCollectionLinkChooser block={block} />),
};

export const productKinds = kindsOf(
  { group: 'Products Layout', platforms: ['woocommerce', 'odoo', 'opencart'], content: [link] },
  {
    productGrid: { label: 'Product Grid' },
    productList: { label: 'Product List' },
    productScroll: {
      label: 'Product Scroll',
      fresh: () => ({
        blockPadding: roomAboveAndBelow(),
        childWidth: 180,
        childHeight: 280,
        headerAlign: 'top_center',
      }),
    },
    productSlider: {
      label: 'Product Slider',
      fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
  },
);
