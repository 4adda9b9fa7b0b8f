import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { boxInsets } from '../../../model/boxInsets';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';
import { parentBrand, parentCategory } from './ParentTile';
import { styleRadios, textStyleRow } from './styleRows';

const tileStyle: Panel<Block> = [styleRadios(4), textStyleRow('Text Style', 'textStyle')];

export const categoryKinds = kindsOf(
  { group: 'Category Layout', content: [parentCategory], style: tileStyle },
  {
    categoryGrid: {
      label: 'Category Grid',
      fresh: () => ({ blockPadding: boxInsets.make({ top: 10 }), childWidth: 200, childHeight: 200 }),
    },
    categoryList: { label: 'Category List' },
    categoryListTile: { label: 'Category List Tile', style: undefined },
    categoryScroll: {
      label: 'Category Scroll',
      fresh: () => ({ blockPadding: roomAboveAndBelow(), childWidth: 100, childHeight: 80 }),
    },
    categorySlider: {
      label: 'Category Slider',
      fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
    },
    categoryPresets: { label: 'Category Presets', style: undefined },
  },
);

export const brandKinds = kindsOf(
  { group: 'Brand Layout', platforms: ['woocommerce'], content: [parentBrand] },
  {
    brandGrid: { label: 'Brand Grid' },
    brandList: { label: 'Brand List' },
    brandListTile: { label: 'Brand List Tile' },
    brandScroll: { label: 'Brand Scroll' },
    brandSlider: { label: 'Brand Slider' },
    brandPresets: { label: 'Brand Presets' },
  },
);
