import { expect, it, test } from 'vitest';
import { pickNextImage } from './RandomSvgSwitcher';
import { responsiveLayoutFor } from './responsiveLayoutFor';

test.each([
  ['portrait', 0, 2, 8, 'smallWatch', 'xxsmall'],
  ['portrait', 599.9, 4, 12, 'largeHandset', 'xsmall'],
  ['portrait', 600, 6, 12, 'smallTablet', 'small'],
  ['portrait', 1280, 10, 18, 'desktop', 'medium'],
  ['landscape', 1280, 10, 18, 'largeTablet', 'medium'],
  ['landscape', Number.POSITIVE_INFINITY, 24, 28, 'hugeDesktop', 'xxxlarge'],
] as const)('%s, %d pixels wide: %d columns', (orientation, width, columns, gutter, deviceClass, windowSize) => {
  const layout = responsiveLayoutFor(orientation, width);
  expect(layout).toEqual({ columns, gutter, deviceClass, windowSize, orientation });
});

it('never shows the same picture twice in a row, unless it has no other', () => {
  const after = (shown: string, pictures: string[]) =>
    [...new Set(Array.from({ length: 200 }, () => pickNextImage(pictures, shown)))].sort();
  expect(after('b', ['a', 'b', 'c'])).toEqual(['a', 'c']);
  expect(after('a', ['a', 'b'])).toEqual(['b']);
  expect(after('a', ['a'])).toEqual(['a']);
});
