import { expect, test } from 'vitest';
import { lengthOf, proportionOf, sideGaps } from './sizes';

test.each([
  [12.5, 12.5],
  [-3, 0],
  [Number.NaN, 0],
  [Number.POSITIVE_INFINITY, 0],
])('a stored length of %d is drawn as %d', (stored, drawn) => expect(lengthOf(stored)).toBe(drawn));

test.each([
  [200 / 100, 2],
  [200 / 0, 0.1],
  [0 / 0, 0.1],
  [0 / 200, 0.1],
])('a proportion of %d is drawn as %d', (stored, drawn) => expect(proportionOf(stored, 0.1)).toBe(drawn));

test('tiles are a gap apart, and a gap from both ends', () => {
  const sides = (count: number) =>
    Array.from({ length: count }, (_, index) => Object.values(sideGaps(index, count, 10)));
  expect(sides(3)).toEqual([
    [10, 5],
    [5, 5],
    [5, 10],
  ]);
  expect(sides(1)).toEqual([[10, 10]]);
});
