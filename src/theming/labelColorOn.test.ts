/*
 * Checks that labels turn black or white by the colour that is really seen, with fixed answers for
 * error colours and blending for clear ones.
 */
import { expect, test } from 'vitest';
import { labelColorOn } from './labelColorOn';

test.each([
  [0xffffffff, 0xffffffff, 0xff000000, 'white'],
  [0xff000000, 0xffffffff, 0xffffffff, 'black'],
  [0xffcf6679, 0xffffffff, 0xff000000, 'the error colour of a dark page'],
  [0xffb00020, 0xffffffff, 0xffffffff, 'the error colour of a light page'],
  [0x00ffffff, 0xff000000, 0xffffffff, 'a clear colour shows what is below'],
])('%i over %i gets the label %i: %s', (color, below, label) => {
  expect(labelColorOn(color, below)).toBe(label);
});
