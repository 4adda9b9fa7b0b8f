import { expect, test } from 'vitest';
import { category } from '../../model/storeData';
import { parentsOf, pathOf, treeRows } from './categoryTree';

const shop = (...entries: [id: number, parent: number][]) =>
  entries.map(([id, parent]) => category.make({ id, parent, name: String(id) }));

test.each([
  ['children follow their parent', shop([1, 0], [2, 0], [3, 1], [4, 3]), ['1', '-3', '--4', '2']],
  ['an unknown parent is none', shop([1, 0], [2, 99]), ['1', '2']],
  ['its own parent', shop([1, 1], [2, 1]), ['1', '-2']],
  ['its own ancestor', shop([1, 3], [2, 1], [3, 2], [4, 3]), ['1', '2', '3', '-4']],
  ['two with one id', shop([1, 0], [1, 0], [2, 1]), ['1', '-2', '1']],
])('%s', (_what, categories, expected) => {
  const parents = parentsOf(categories);
  const rows = treeRows(parents, new Set(categories));
  expect(rows.map(({ category, depth }) => '-'.repeat(depth) + category.name)).toEqual(expected);
  expect(rows.map(({ category }) => pathOf(category, parents).length)).toEqual(rows.map(({ depth }) => depth));
});
