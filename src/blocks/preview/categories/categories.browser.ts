import { expect, test } from '../../../../demo_shop/browserTest';
import { placesIn } from '../../../toolkit/gallery/placesIn';

// The demo shop has four categories below "Living", and three below "Kitchen".
const living = { linkId: 1, headerAlign: 'none' };

// The viewport is high enough for all blocks, because those out of view aren't drawn.
test.use({ viewport: { width: 400, height: 3000 } });

// `pictures` are the [left, top, width, height] of a block's pictures in pixels. Spacings that a case leaves out are
// 10.
const cases = [
  {
    name: 'a sideways grid takes the room at its bottom from its tiles',
    block: {
      ...living,
      blockType: 'categoryGrid',
      style: 'STYLE2',
      horizontal: true,
      childHeight: 120,
      childAspectRatio: 0.5,
      blockPadding: { bottom: 20 },
    },
    pictures: [
      [105, 0, 90, 45],
      [105, 55, 90, 45],
      [205, 0, 90, 45],
      [205, 55, 90, 45],
    ],
  },
  {
    name: 'a name keeps its height, and its picture has the rest',
    block: { ...living, blockType: 'categoryGrid', style: 'STYLE4', maxCrossAxisExtent: 90, childHeight: 150 },
    pictures: [
      [10, 10, 87.5, 29.6],
      [107.5, 10, 87.5, 29.6],
      [205, 10, 87.5, 29.6],
      [302.5, 10, 87.5, 29.6],
    ],
  },
  {
    name: 'a list keeps half a gap below its header',
    block: { linkId: 2, blockType: 'categoryList', headerAlign: 'top_left', childHeight: 100 },
    pictures: [
      [10, 5, 380, 100],
      [10, 115, 380, 100],
      [10, 225, 380, 100],
    ],
  },
  {
    name: 'a strip has a line for the names',
    block: { ...living, blockType: 'categoryScroll', childWidth: 90, childHeight: 80 },
    pictures: [
      [30, 0, 75, 80],
      [115, 0, 80, 80],
      [205, 0, 80, 80],
      [295, 0, 75, 80],
    ],
  },
  {
    name: 'round pictures are as wide as their tiles',
    block: { ...living, blockType: 'categoryPresets', maxCrossAxisExtent: 100, childHeight: 300 },
    pictures: [
      [10, 10, 87.5, 87.5],
      [107.5, 10, 87.5, 87.5],
      [205, 10, 87.5, 87.5],
      [302.5, 10, 87.5, 87.5],
    ],
  },
  {
    name: 'four of the six brands lie in the corners of cards',
    block: { blockType: 'brandPresets', style: 'STYLE2', maxCrossAxisExtent: 200, childHeight: 100 },
    pictures: [
      [101, 8.5, 100, 100],
      [296, 8.5, 100, 100],
      [101, 111, 100, 100],
      [296, 111, 100, 100],
    ],
  },
];

test('categories have their places', async ({ page, shop }) => {
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => block),
  );
  await page.goto('/');
  await expect(page.locator('.block-place img')).toHaveCount(cases.flatMap(({ pictures }) => pictures).length);
  for (const [index, { name, pictures }] of cases.entries()) {
    expect.soft(await placesIn(page.locator('.block-place').nth(index), '.network-image'), name).toEqual(pictures);
  }
});
