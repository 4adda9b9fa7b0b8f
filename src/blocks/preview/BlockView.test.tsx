// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { block } from '../../model/block';
import { product } from '../../model/product';
import { category } from '../../model/storeData';
import { drawBlock } from './drawBlock';

const shop = {
  categories: [category.make({ id: 1, name: 'Rooms' }), category.make({ id: 2, name: 'Kitchen', parent: 1 })],
  brands: [category.make({ id: 1, name: 'Emberlight' })],
  recentProducts: [product.make({ name: 'Lamp' })],
};

test.each<[string, Parameters<typeof block.make>[0], string]>([
  ['the first categories', { blockType: 'categoryScroll' }, 'Rooms'],
  ['the categories under another', { blockType: 'categoryScroll', linkId: 1 }, 'Kitchen'],
  ['brands', { blockType: 'brandScroll' }, 'Emberlight'],
  ['what is new', { blockType: 'productScroll' }, 'Lamp'],
  ['products of its own', { blockType: 'productScroll', products: [product.make({ name: 'Mug' })] }, 'Mug'],
  ['its title, having nothing to show', { blockType: 'bannerGrid', title: 'Summer' }, 'SummerBanner Grid'],
  [
    'why the shop has nothing for it',
    { blockType: 'brandScroll', linkId: 1 },
    'Brand Scroll“Emberlight” has no brands below it',
  ],
  [
    'that its parent category was deleted',
    { blockType: 'categoryGrid', linkId: 9 },
    'Category GridWhat it shows is no longer in the shop',
  ],
  ['its title, being of an unknown kind', { blockType: null, title: 'News' }, 'NewsBlock'],
])('a block shows its owner %s', async (_what, values, text) => {
  expect(await drawBlock(values, shop, 'open')).toBe(text);
});

test('nothing stands for an empty block where it is only looked at', async () => {
  expect(await drawBlock({ blockType: 'bannerGrid', title: 'Summer' }, shop)).toBe('');
});
