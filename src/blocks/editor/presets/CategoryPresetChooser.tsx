import { useState } from 'react';
import { SampleShop } from '../chooser/SampleShop';
import { categoryPresetBlocks, type GroupPresets } from './categoryPresetBlocks';
import { PresetChooser } from './PresetChooser';

const titles = { categoryPresets: 'Category Presets', brandPresets: 'Brand Presets' };

/** `await open<Block>(<CategoryPresetChooser type="brandPresets" />)` is a copy of the chosen one. */
export function CategoryPresetChooser({ type }: { type: GroupPresets }) {
  const [presets] = useState(() => categoryPresetBlocks(type));
  return (
    <SampleShop>
      <PresetChooser title={titles[type]} presets={presets} />
    </SampleShop>
  );
}
