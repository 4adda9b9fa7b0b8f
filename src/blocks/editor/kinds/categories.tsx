import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { boxInsets } from '../../../model/boxInsets';
import { isNameStyled, namePlaceOf } from '../../preview/categories/namePlaces';
import { CategoryPresetChooser } from '../presets/CategoryPresetChooser';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';
import { parentBrand, parentCategory } from './ParentTile';
import { styleRadios, textStyleRow } from './styleRows';

const styles = (count: number): Panel<Block> => [
  styleRadios(count),
  { ...textStyleRow('Text Style', 'textStyle'), when: (block) => isNameStyled(namePlaceOf(block)) },
];

// Brands are drawn like categories, and begin like them.
const grid = {
  style: styles(4),
  fresh: () => ({ blockPadding: boxInsets.make({ top: 10 }), childWidth: 200, childHeight: 200 }),
};
const scroll = {
  style: styles(4),
  fresh: () => ({ blockPadding: roomAboveAndBelow(), childWidth: 100, childHeight: 80 }),
};
const slider = {
  style: styles(3),
  fresh: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
};

export const categoryKinds = kindsOf(
  { group: 'Category Layout', content: [parentCategory] },
  {
    categoryGrid: { label: 'Category Grid', ...grid },
    categoryList: { label: 'Category List' },
    categoryListTile: { label: 'Category List Tile' },
    categoryScroll: { label: 'Category Scroll', ...scroll },
    categorySlider: { label: 'Category Slider', ...slider },
    categoryPresets: {
      label: 'Category Presets',
      presets: () => <CategoryPresetChooser type="categoryPresets" />,
    },
  },
);

export const brandKinds = kindsOf(
  { group: 'Brand Layout', platforms: ['woocommerce'], content: [parentBrand] },
  {
    brandGrid: { label: 'Brand Grid', ...grid },
    brandList: { label: 'Brand List' },
    brandListTile: { label: 'Brand List Tile' },
    brandScroll: { label: 'Brand Scroll', ...scroll },
    brandSlider: { label: 'Brand Slider', ...slider },
    brandPresets: { label: 'Brand Presets', presets: () => <CategoryPresetChooser type="brandPresets" /> },
  },
);
