import { expect, test } from 'vitest';
import { colorCode, colorFromCode } from './colorCode';

test.each([
  ['#2196F3', 0xff2196f3, '#2196F3'],
  [' 802196f3 ', 0x802196f3, '#802196F3'],
  ['0x00000000', 0, '#00000000'],
  ['#fA0', 0xffffaa00, '#FFAA00'],
])('%j is %i, shown as %s', (given, color, shown) => {
  expect(colorFromCode(given)).toBe(color);
  expect(colorCode(color)).toBe(shown);
});

test.each(['', '#', '#2196F', 'red', '#12345678f'])('%j is no colour', (given) => {
  expect(colorFromCode(given)).toBeUndefined();
});
