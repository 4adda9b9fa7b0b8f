import type { EditorIconName } from '../catalogues/icons/editorIcons';
import { chromaOfPreset, type TonePreset, tonePresets } from './tonePresets';

interface TonePresetTexts {
  name: string;
  description: string;
  icon: EditorIconName;
  /** How much darker than the primary colour the preset's icon is, in percent. */
  shade: number;
}

const texts: Record<TonePreset, TonePresetTexts> = {
  disabled: { name: 'None', description: 'Tonal palettes are not in use', icon: 'texture_outlined', shade: -5 },
  material: {
    name: 'Material 3',
    description: 'Default Material 3 design tone map and chroma setup',
    icon: 'blur_circular',
    shade: -5,
  },
  soft: {
    name: 'Soft',
    description: 'Softer and more earth like tones than Material 3 defaults',
    icon: 'blur_on',
    shade: 2,
  },
  vivid: {
    name: 'Vivid',
    description: 'More Vivid colors than Material 3 defaults',
    icon: 'tonality',
    shade: 6,
  },
  vividSurfaces: {
    name: 'Vivid surfaces',
    description:
      'Like Vivid, but with more colorful containers, onColors and surface tones. Creates alpha blend like effect without any blend level',
    icon: 'radio_button_checked',
    shade: 10,
  },
  highContrast: {
    name: 'High contrast',
    description: 'High contrast version, may be useful for accessibility',
    icon: 'contrast',
    shade: 14,
  },
  ultraContrast: {
    name: 'Ultra contrast',
    description:
      'Ultra high contrast version, useful for accessibility, less colorful than high contrast, especially dark mode',
    icon: 'lens',
    shade: 20,
  },
  jolly: {
    name: 'Jolly',
    description: 'Jolly color tones with more chroma and pop in them',
    icon: 'sunny',
    shade: 8,
  },
  vividBackground: {
    name: 'Vivid background',
    description: 'Like Vivid surfaces, but with tone mapping for surface and background swapped',
    icon: 'panorama_wide_angle_select_rounded',
    shade: 10,
  },
  oneHue: {
    name: 'One hue',
    description: 'If only primary key color given, scheme uses only one hue',
    icon: 'looks_one_rounded',
    shade: 7,
  },
};

export const tonePresetTexts: readonly TonePresetTexts[] = tonePresets.map((preset) => texts[preset]);

const NO_PALETTES = `Key color based tonal palettes are not used.
Enable at least one key color to seed the palettes.
Primary color must always be included as a key color.`;

/** Describes how colourful a preset makes each palette. */
export function chromaText(index: number): string {
  if (tonePresets[index] === 'disabled') return NO_PALETTES;
  const chroma = chromaOfPreset(index);
  const rule = (exact?: number, least?: number) => {
    if (exact !== undefined) return `set to ${exact}`;
    return `from key color${least === undefined ? '' : `, but min ${least}`}`;
  };
  return `Primary - Chroma ${rule(chroma.primaryChroma, chroma.primaryMinChroma)}
Secondary - Chroma ${rule(chroma.secondaryChroma, chroma.secondaryMinChroma)}
Tertiary - Chroma ${rule(chroma.tertiaryChroma, chroma.tertiaryMinChroma)}${chroma.tertiaryHueRotation ? '' : ', no Hue rotation'}
Neutral - Chroma ${rule(chroma.neutralChroma)}
Neutral variant - Chroma ${rule(chroma.neutralVariantChroma)}`;
}
