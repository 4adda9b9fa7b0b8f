import type { Color } from '../../model/color';
import { labelColorOn } from '../../theming/labelColorOn';
import { blendOver, contrastOn } from '../../toolkit/theme/color';

/** The least contrast at which large letters, such as a title's, can be read. */
const MIN_CONTRAST = 3;

/** A transparent background counts as white, the colour of the page in the light theme. */
export function isReadableOn(ground: Color, color: Color): boolean {
  return contrastOn(blendOver(ground, 0xffffffff), color) >= MIN_CONTRAST;
}

/** Returns the colour itself, or black or white if it can't be read on the background. */
export const readableOn = (ground: Color, color: Color): Color =>
  isReadableOn(ground, color) ? color : labelColorOn(ground);
