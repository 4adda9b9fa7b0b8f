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

/** `await open<Block>(<BannerPresetChooser />)` is a copy of the chosen one. */
export const BannerPresetChooser = () => (
  <PresetChooser title="Banner Preset" presets={bannerPresetBlocks} shuffle={shuffleStyle} isEditable />
);
