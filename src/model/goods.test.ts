import { expect, test } from 'vitest';
import { block, newBlock } from './block';
import { hasOtherGoods, takeGoods } from './goods';

const strip = (linkId: number, product: string) =>
  block.read({
    id: linkId,
    blockType: 'productScroll',
    linkType: 'product_cat',
    linkId,
    products: [{ name: product }],
  });

test('blocks take over the goods of their own link, and nothing else that the site sends', () => {
  const changed = strip(1, 'Lamp');
  changed.linkId = 2;
  const added = newBlock({ blockType: 'productScroll', linkType: 'product_cat', linkId: 3 });
  const changedAgain = strip(4, 'Cup');
  changedAgain.linkId = 9;
  const page = [changed, added, changedAgain];
  expect(page.map(hasOtherGoods)).toEqual([true, true, true]);
  changed.title = 'Typed meanwhile';
  takeGoods(page, [strip(2, 'Pan'), strip(3, 'Vase'), strip(4, 'Cup')]);
  expect(page.map(({ products }) => products[0]!.name)).toEqual(['Pan', 'Vase', 'Cup']);
  expect(page.map(hasOtherGoods)).toEqual([false, false, true]);
  expect([changed.title, added.id]).toEqual(['Typed meanwhile', null]);
});

test('vendors of another type are other goods', () => {
  const bakers = block.read({ blockType: 'storeList', storeType: 'bakery', stores: [{ name: 'Rye & Co' }] });
  expect(hasOtherGoods(bakers)).toBe(false);
  bakers.storeType = 'grocery';
  expect(hasOtherGoods(bakers)).toBe(true);
});
