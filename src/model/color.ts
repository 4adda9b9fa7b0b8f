import type { Argb } from '../toolkit/theme/color';

export type Color = Argb;

const asWritten = /^0x[\da-f]{6,8}$/;
const wholeNumber = /^[+-]?(?:\d+|0X[\dA-F]+)$/;

/**
 * Reads a stored colour: "0xff2196f3", "#2196F3", "2196F3" or a decimal number. Like the shop's app, it takes shorter
 * texts for white.
 */
export function colorFromText(text: string): Color | undefined {
  if (asWritten.test(text)) return Number(text);
  const digits = text.toUpperCase().replaceAll('#', '');
  if (digits === '0X0') return 0;
  if (digits.length < 6 || (digits.length === 6 && digits.startsWith('0X'))) return 0xffffffff;
  const number = digits.length === 6 ? `0XFF${digits}` : digits;
  if (!wholeNumber.test(number)) return undefined;
  const sign = number.startsWith('-') ? -1n : 1n;
  return Number(BigInt.asUintN(32, sign * BigInt(number.replace(/^[+-]/, ''))));
}

/** Writes all eight digits, because the shop's app may read a shorter text as white. Only "0x0" is safe. */
export const colorToHexString = (color: Color) => (color === 0 ? '0x0' : `0x${color.toString(16).padStart(8, '0')}`);
