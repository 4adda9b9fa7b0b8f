import { useAppModel } from '../../../app_context/useApp';
import type { Block } from '../../../model/block';
import { drawnStyle } from '../../preview/banners/BannerPresets';
import { bannerPresetBlocks } from './bannerPresetBlocks';
import { PresetChooser } from './PresetChooser';

function shuffleStyle(preset: Block) {
  const { length } = preset.children;
  const current = drawnStyle(preset.style, length);
  const others = ['STYLE1', 'STYLE2', 'STYLE3'].filter(
    (style) => style !== current && style === drawnStyle(style, length),
  );
  preset.style = others[Math.floor(Math.random() * others.length)]!;
}

/**
 * Lets the owner choose a ready-made banner block. `await open<Block>(<BannerPresetChooser />)` returns a copy of it.
 */
export function BannerPresetChooser() {
  const presets = bannerPresetBlocks(useAppModel().design);
  return <PresetChooser title="Banner Preset" presets={presets} shuffle={shuffleStyle} isEditable />;
}
