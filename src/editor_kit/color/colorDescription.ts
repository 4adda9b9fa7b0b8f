import { colorNameOf } from '../../catalogues/colors/colorNames';
import { materialNameOf } from '../../catalogues/colors/swatches';
import type { Color } from '../../model/color';
import { opacityOf } from '../../toolkit/theme/color';
import { argbDigits } from './colorCode';

/** A colour in words, as in "Blue [500] (0xFF2196F3) aka Dodger Blue". */
export function colorDescription(color: Color): string {
  const code = `(0x${argbDigits(color)})`;
  if (opacityOf(color) === 0) return `Transparent ${code}`;
  const name = colorNameOf(color);
  return [materialNameOf(color), code, name && `aka ${name}`].filter(Boolean).join(' ');
}
