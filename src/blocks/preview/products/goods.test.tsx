// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { block } from '../../../model/block';
import { product } from '../../../model/product';
import { store } from '../../../model/storeData';
import { drawBlock } from '../drawBlock';

const shop = {
  recentProducts: [
    product.make({ name: 'Mug &amp;amp; Bowl', description: '<p></p>', rating_count: 1, formattedPrice: '5&nbsp;€' }),
  ],
  stores: [store.make({ description: '<p>By hand</p>', rating_count: 2000 })],
};

const mug = ['Mug & Bowl', '1 Review', '5\u00a0€'];
const mugWithEmptyLine = mug.toSpliced(1, 0, '');
const nameless = ['', 'By hand', '2000 Review'];

// Product cards in grids and lists keep an empty line for a missing description.
test.each<[Parameters<typeof block.make>[0], string[]]>([
  [{ blockType: 'productGrid' }, mugWithEmptyLine],
  [{ blockType: 'productGrid', horizontal: true }, mugWithEmptyLine],
  [{ blockType: 'productList' }, mugWithEmptyLine],
  [{ blockType: 'productScroll' }, mug],
  [{ blockType: 'storeList' }, nameless],
  [{ blockType: 'storeListTile' }, nameless],
  [{ blockType: 'storeScroll' }, nameless],
])('%o tells what there is to tell', async (values, expected) => {
  await drawBlock(values, shop);
  const texts = [...document.querySelectorAll('.clamped-text, small, strong')].map((text) => text.textContent);
  expect(texts).toEqual(expected);
});
