import { expect, test } from 'vitest';
import { blendOver, cssColor, withOpacity } from './color';

test.each([
  [0xff2196f3, 'opaque colours need no alpha', '#2196f3'],
  [0x802196f3, 'CSS has the alpha last', '#2196f380'],
  [0, 'clear', '#00000000'],
])('cssColor of %i: %s', (color, _why, css) => expect(cssColor(color)).toBe(css));

test('a translucent colour over an opaque one is opaque', () => {
  expect(blendOver(withOpacity(0xff000000, 0.5), 0xffffffff)).toBe(0xff7f7f7f);
  expect(blendOver(0, 0xff123456)).toBe(0xff123456);
});
