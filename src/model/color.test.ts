import { expect, test } from 'vitest';
import { colorFromText, colorToHexString } from './color';

test.each([
  ['#2196f3', 'six digits are opaque', 0xff2196f3],
  ['2196F3', 'with or without the sign', 0xff2196f3],
  ['0x2196F3', 'a prefix means that alpha is given', 0x002196f3],
  ['0XFF2196f3', 'in any case', 0xff2196f3],
  ['4294967295', 'plain numbers', 0xffffffff],
  ['-1', 'too short to be a number', 0xffffffff],
  ['-16777216', 'a negative number is cut to 32 bits', 0xff000000],
  ['0x1FF000000', 'and so is a long one', 0xff000000],
  ['0x00000000', 'clear black with all its digits', 0],
  ['0x00', 'shorter than a colour', 0xffffffff],
  ['0x1234', 'six characters with a prefix', 0xffffffff],
  ['#FF2196F3', 'eight digits need a prefix', undefined],
  ['tomato', 'no colour names', undefined],
])('%s: %s', (text, _why, argb) => expect(colorFromText(text)).toBe(argb));

test.each([
  [0xff000000, '0xff000000', 'opaque'],
  [0x802196f3, '0x802196f3', 'translucent'],
  [0x0a123456, '0x0a123456', 'hardly seen'],
  [0x00ffffff, '0x00ffffff', 'clear white'],
  [0x000000ff, '0x000000ff', 'clear blue'],
  [0, '0x0', 'clear black'],
])('%i is written as %s and read as the same: %s', (argb, text) => {
  expect(colorToHexString(argb)).toBe(text);
  expect(colorFromText(text)).toBe(argb);
});
