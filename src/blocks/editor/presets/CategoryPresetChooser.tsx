import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { SampleCategories } from '../../preview/categories/useCategories';
import { categoriesOf } from '../../preview/goodsOf';
import { categoryPresetBlocks, type GroupPresets } from './categoryPresetBlocks';
import { PresetChooser } from './PresetChooser';
import { sampleCategories } from './sampleCategories';

const titles = { categoryPresets: 'Category Presets', brandPresets: 'Brand Presets' };

/** `await open<Block>(<CategoryPresetChooser type="brandPresets" />)` is a copy of the chosen one. */
export const CategoryPresetChooser = observer(function CategoryPresetChooser({ type }: { type: GroupPresets }) {
  const [presets] = useState(() => categoryPresetBlocks(type));
  // A few tell how each looks, and leave the next one in view.
  const shown = categoriesOf(presets[0]!, useAppModel()).slice(0, sampleCategories.length);
  return (
    <SampleCategories value={shown.length > 0 ? shown : sampleCategories}>
      <PresetChooser title={titles[type]} presets={presets} />
    </SampleCategories>
  );
});
