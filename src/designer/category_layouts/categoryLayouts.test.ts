import { expect, test } from 'vitest';
import { categoryLayoutFor } from './categoryLayouts';

test.each([
  ['layout12', 'layout12'],
  ['layout14', 'layout7'],
  ['', 'layout7'],
  ['toString', 'layout7'],
])('the shop’s app knows %j as %s', (stored, shown) => {
  expect(categoryLayoutFor(stored).name).toBe(shown);
});
