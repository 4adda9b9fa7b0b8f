import type { Color } from '../../model/color';
import { labelColorOn } from '../../theming/labelColorOn';
import { blendOver, contrastOn } from '../../toolkit/theme/color';

/** Letters as large as a title's are read from here on. */
const MIN_CONTRAST = 3;

/** A block's ground may be clear, and lies on a page that is white by day. */
export function isReadableOn(ground: Color, color: Color): boolean {
  return contrastOn(blendOver(ground, 0xffffffff), color) >= MIN_CONTRAST;
}

/** The colour itself; black or white where it couldn't be read. */
export const readableOn = (ground: Color, color: Color): Color =>
  isReadableOn(ground, color) ? color : labelColorOn(ground);
