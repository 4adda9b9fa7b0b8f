import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { boxInsets } from '../../../model/boxInsets';
import { isNameStyled, namePlaceOf } from '../../preview/categories/namePlaces';
import { CategoryPresetChooser } from '../presets/CategoryPresetChooser';
import { kindsOf } from './BlockKind';
import { parentBrand, parentCategory } from './linkRows';
import { verticalPadding } from './newContent';
import { styleRadios, textStyleRow } from './styleRows';

const styles = (count: number): Panel<Block> => [
  styleRadios(count),
  { ...textStyleRow('Text Style', 'textStyle'), when: (block) => isNameStyled(namePlaceOf(block)) },
];

// Categories and brands share these layouts, because they are drawn alike.
const grid = {
  style: styles(4),
  initialValues: () => ({ blockPadding: boxInsets.make({ top: 10 }), childWidth: 200, childHeight: 200 }),
};
const scroll = {
  style: styles(4),
  initialValues: () => ({ blockPadding: verticalPadding(), childWidth: 100, childHeight: 80 }),
};
const slider = {
  style: styles(3),
  initialValues: () => ({ headerAlign: 'top_center', showTitle: false, childHeight: 200 }),
};

export const categoryKinds = kindsOf(
  { group: 'Category Layout', content: [parentCategory] },
  {
    categoryGrid: grid,
    categoryList: {},
    categoryListTile: {},
    categoryScroll: scroll,
    categorySlider: slider,
    categoryPresets: {
      presets: () => <CategoryPresetChooser type="categoryPresets" />,
    },
  },
);

export const brandKinds = kindsOf(
  { group: 'Brand Layout', platforms: ['woocommerce'], content: [parentBrand] },
  {
    brandGrid: grid,
    brandList: {},
    brandListTile: {},
    brandScroll: scroll,
    brandSlider: slider,
    brandPresets: { presets: () => <CategoryPresetChooser type="brandPresets" /> },
  },
);
