import type { Color } from '../../model/color';

/** "#2196F3", and "#802196F3" for a translucent colour: the alpha comes first, as it does in designs. */
export const colorCode = (color: Color): string =>
  `#${color.toString(16).padStart(8, '0').toUpperCase().replace(/^FF/, '')}`;

/** Understands the codes above, also as designs hold them: "0xff2196f3". */
export function colorFromCode(code: string): Color | undefined {
  const [, digits] = /^\s*(?:#|0x)?([\da-f]{8}|[\da-f]{6})\s*$/i.exec(code) ?? [];
  return digits ? Number(`0x${digits.padStart(8, 'f')}`) : undefined;
}
