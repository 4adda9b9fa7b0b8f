import type { Color } from '../../model/color';

/** The whole colour, alpha first, in eight digits. */
export const argbDigits = (color: Color): string => color.toString(16).padStart(8, '0').toUpperCase();

/** "#2196F3", and "#802196F3" for a translucent colour: the alpha comes first, as it does in designs. */
export const colorCode = (color: Color): string => `#${argbDigits(color).replace(/^FF/, '')}`;

/** Understands the codes above, also as designs hold them, "0xff2196f3", and the short ones of web pages, "#fff". */
export function colorFromCode(code: string): Color | undefined {
  const [, digits] = /^\s*(?:#|0x)?([\da-f]{8}|[\da-f]{6}|[\da-f]{3})\s*$/i.exec(code) ?? [];
  if (!digits) return undefined;
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return Number(`0x${full.padStart(8, 'f')}`);
}
