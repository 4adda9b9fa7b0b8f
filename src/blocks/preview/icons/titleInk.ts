import type { Block } from '../../../model/block';
import { opacityOf, withOpacity } from '../../../toolkit/theme/color';
import { unlessDark } from '../frame/unlessDark';

/** The CSS colour of what a block's items say, in the strength that is given: the theme's where the block has none. */
export function titleInk({ titleColor }: Block, strength?: number): string {
  const themes = strength ? `color-mix(in srgb, currentcolor ${strength * 100}%, transparent)` : 'currentcolor';
  if (opacityOf(titleColor) === 0) return themes;
  return unlessDark(strength ? withOpacity(titleColor, strength) : titleColor, themes);
}
