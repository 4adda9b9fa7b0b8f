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
  ['0x0', 'how transparent is written', 0],
  ['0x00', 'shorter than a colour', 0xffffffff],
  ['0x1234', 'six characters with a prefix', 0xffffffff],
  ['#FF2196F3', 'eight digits need a prefix', undefined],
  ['tomato', 'no colour names', undefined],
])('%s: %s', (text, _why, argb) => expect(colorFromText(text)).toBe(argb));

test.each([
  [0xff000000, '0xff000000'],
  [0, '0x0'],
  [0x0a123456, '0xa123456'],
])('%i is written without leading zeros', (argb, text) => expect(colorToHexString(argb)).toBe(text));
