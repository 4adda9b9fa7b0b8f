import { expect, test } from 'vitest';
import { categoryTree, parentsOf, pathOf, treeRows } from './categoryTree';
import { category } from './storeData';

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

test('the app shows no category whose parent it lacks, and none below itself', () => {
  const categories = shop([1, 0], [2, 1], [3, 99], [4, 5], [5, 4], [1, 1]);
  const { top, childrenOf } = categoryTree(categories);
  expect(top.map(({ id }) => id)).toEqual([1]);
  expect(childrenOf(top[0]!)).toEqual([categories[1], categories[5]]);
  expect(childrenOf(categories[5]!)).toEqual([]);
});
