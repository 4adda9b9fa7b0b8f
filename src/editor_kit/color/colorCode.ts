import type { Color } from '../../model/color';

/** Eight hex digits with the alpha first, such as "FF2196F3". */
export const argbDigits = (color: Color): string => color.toString(16).padStart(8, '0').toUpperCase();

/** "#2196F3", or "#802196F3" for a translucent colour. The alpha comes first, as in stored designs. */
export const colorCode = (color: Color): string => `#${argbDigits(color).replace(/^FF/, '')}`;

/** Reads "#2196F3", "#802196F3", "0xff2196f3" as designs store it, and the short "#fff" of web pages. */
export function colorFromCode(code: string): Color | undefined {
  const [, digits] = /^\s*(?:#|0x)?([\da-f]{8}|[\da-f]{6}|[\da-f]{3})\s*$/i.exec(code) ?? [];
  if (!digits) return undefined;
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return Number(`0x${full.padStart(8, 'f')}`);
}
