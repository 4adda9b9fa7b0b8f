import { useState } from 'react';
import { SampleShop } from '../chooser/SampleShop';
import { categoryPresetBlocks, type GroupPresets } from './categoryPresetBlocks';
import { PresetChooser } from './PresetChooser';

const titles = { categoryPresets: 'Category Presets', brandPresets: 'Brand Presets' };

/**
 * Lets the owner choose a ready-made block of categories or brands. `await open<Block>(<CategoryPresetChooser
 * type="brandPresets" />)` returns a copy of it.
 */
export function CategoryPresetChooser({ type }: { type: GroupPresets }) {
  const [presets] = useState(() => categoryPresetBlocks(type));
  return (
    <SampleShop>
      <PresetChooser title={titles[type]} presets={presets} />
    </SampleShop>
  );
}
