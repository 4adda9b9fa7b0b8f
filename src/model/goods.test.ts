import { expect, test } from 'vitest';
import { block, newBlock } from './block';
import { addGoods, hasOtherGoods, takeGoods } from './goods';

const strip = (linkId: number, product: string) =>
  block.read({
    id: linkId,
    blockType: 'productScroll',
    linkType: 'product_cat',
    linkId,
    products: [{ id: linkId, name: product }],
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

test('a block whose link changes leaves the goods of others that had the same one alone', () => {
  const page = [1, 2].map(() => newBlock({ blockType: 'productScroll', linkType: 'product_cat', linkId: 3 }));
  takeGoods(page, [strip(3, 'Vase')]);
  block.reconcile(page[1]!, strip(4, 'Cup'));
  expect(page.map(({ products }) => products.map(({ name }) => name))).toEqual([['Vase'], ['Cup']]);
});

test.each([
  ['the home page', (blocks: object[]) => blocks],
  ['a page', (blocks: object[]) => ({ title: 'Sale', blocks })],
  ['templates', (blocks: object[]) => [{ name: 'Sale', blocks }]],
])('in a draft of %s, blocks have the goods of their link, or else those that they had', (_what, inDocument) => {
  const stored = (id: number | null, linkId: number) => ({ id, blockType: 'productList', linkId });
  const draft = [stored(1, 4), stored(2, 9), stored(null, 9)];
  const answer = [
    { ...stored(1, 3), products: [{ name: 'Vase' }] },
    { ...stored(2, 4), products: [{ name: 'Cup' }] },
  ];
  addGoods(inDocument(draft), inDocument(answer));
  const blocks = draft.map(block.read);
  expect(blocks.map(({ products }) => products.map(({ name }) => name))).toEqual([['Cup'], ['Cup'], []]);
  expect(blocks.map(hasOtherGoods)).toEqual([false, true, true]);
});

test('vendors of another type are other goods', () => {
  const bakers = block.read({ blockType: 'storeList', storeType: 'bakery', stores: [{ name: 'Rye & Co' }] });
  expect(hasOtherGoods(bakers)).toBe(false);
  bakers.storeType = 'grocery';
  expect(hasOtherGoods(bakers)).toBe(true);
});
