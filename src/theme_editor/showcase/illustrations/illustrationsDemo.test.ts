import { readFileSync } from 'node:fs';
import { expect, it, test } from 'vitest';
import { illustrationAssets } from './illustrationTexts';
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

test('every illustration can be shown in any colour, many times on one page', () => {
  const faults = illustrationAssets.filter((asset) => {
    const picture = readFileSync(asset, 'utf8');
    // The accent colour is replaced by a CSS property, so no digits for its alpha may follow it.
    const isTinted = /"#6c63ff"/.test(picture) && !/#6c63ff[^"]|#6C63FF/.test(picture);
    const isAlone = !/\bid=|<style|url\(|href/.test(picture);
    return !isTinted || !isAlone;
  });
  expect(faults).toEqual([]);
});
