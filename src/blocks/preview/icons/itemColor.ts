import type { Block } from '../../../model/block';
import { opacityOf, withOpacity } from '../../../toolkit/theme/color';
import { lightOnlyColor } from '../frame/lightOnlyColor';

/**
 * The CSS colour of the icons and texts in a block: the block's title colour or, if that is transparent, the theme's.
 * `strength` is the opacity from 0 to 1.
 */
export function itemColor({ titleColor }: Block, strength?: number): string {
  const themes = strength ? `color-mix(in srgb, currentcolor ${strength * 100}%, transparent)` : 'currentcolor';
  if (opacityOf(titleColor) === 0) return themes;
  return lightOnlyColor(strength ? withOpacity(titleColor, strength) : titleColor, themes);
}
