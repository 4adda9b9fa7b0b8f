import { expect, test } from 'vitest';
import { sliderStops } from './sliderStops';

test.each([
  ['a few steps', { min: 1, max: 10 }, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ['a range that begins between two steps', { min: 0.1, max: 0.5, step: 0.1 }, [0.1, 0.2, 0.3, 0.4, 0.5]],
  ['a step that doesn’t fit', { min: 0, max: 1, step: 0.3 }, [0, 0.333333333333, 0.666666666667, 1]],
])('%s', (_what, range, stops) => expect(sliderStops(range)).toEqual(stops));

test('a wide range has small stops first, and ends where it ends', () => {
  const stops = sliderStops({ min: 0, max: 1000, step: 0.1 });
  expect(stops.slice(0, 4)).toEqual([0, 1, 2, 3]);
  expect(stops.slice(-3)).toEqual([960, 980, 1000]);
  expect(stops.length).toBeLessThan(200);
  expect(sliderStops({ min: 1000, max: 100_000, step: 100 }).slice(0, 3)).toEqual([1000, 1100, 1200]);
});
