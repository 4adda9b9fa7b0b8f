import { expect, test } from '../../../../demo_shop/browserTest';
import { placesIn } from '../../../toolkit/gallery/placesIn';

const image = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';
const banners = (count: number) => Array.from({ length: count }, () => ({ image }));
const preset = {
  blockType: 'bannerPresets',
  childWidth: 200,
  childHeight: 300,
  blockPadding: { left: 9, right: 11 },
};

// The viewport is high enough for all blocks, because those out of view aren't drawn.
test.use({ viewport: { width: 400, height: 4000 } });

// `pictures` are the [left, top, width, height] of a block's pictures in pixels. Spacings that a case leaves out are
// 10.
const cases = [
  {
    name: 'a grid has as many columns as its widest tile needs',
    block: {
      blockType: 'bannerGrid',
      children: banners(3),
      maxCrossAxisExtent: 170,
      childWidth: 70,
      childHeight: 40,
      blockMargin: { top: 50 },
      blockPadding: { left: 10, top: 6, right: 10 },
    },
    pictures: [
      [20, 66, 175, 100],
      [205, 66, 175, 100],
      [20, 176, 175, 100],
    ],
  },
  {
    name: 'a sideways grid shares its height among its rows',
    block: {
      blockType: 'bannerGrid',
      horizontal: true,
      children: banners(3),
      childHeight: 230,
      childAspectRatio: 0.5,
      blockPadding: { left: 8, top: 5, bottom: 10 },
    },
    pictures: [
      [8, 5, 210, 105],
      [8, 120, 210, 105],
      [228, 5, 210, 105],
    ],
  },
  {
    name: 'a list keeps half a gap below its header',
    block: {
      blockType: 'bannerList',
      headerAlign: 'top_left',
      children: banners(2),
      childHeight: 100,
      blockPadding: { left: 4, top: 6 },
    },
    pictures: [
      [14, 11, 376, 100],
      [14, 121, 376, 100],
    ],
  },
  {
    name: 'a short strip stands in the middle',
    block: {
      blockType: 'bannerScroll',
      children: banners(3),
      childWidth: 100,
      childHeight: 120,
      blockPadding: { left: 4, top: 3, bottom: 20 },
    },
    pictures: [
      [42, 3, 100, 100],
      [152, 3, 100, 100],
      [262, 3, 100, 100],
    ],
  },
  {
    name: 'a strip leaves room for the title that it is stacked on',
    block: { blockType: 'bannerScroll', headerAlign: 'stack', children: banners(1), childWidth: 100, childHeight: 120 },
    pictures: [[160, 0, 100, 120]],
  },
  {
    name: 'a slide keeps its distance from all sides',
    block: {
      blockType: 'bannerSlider',
      children: banners(1),
      childHeight: 180,
      mainAxisSpacing: 8,
      blockPadding: { top: 5 },
    },
    pictures: [[8, 13, 384, 164]],
  },
  {
    name: 'the first preset is also drawn for one that lacks banners',
    block: { ...preset, style: 'STYLE3', children: banners(3) },
    pictures: [
      [9, 0, 180, 150],
      [9, 160, 180, 150],
      [199, 0, 190, 300],
    ],
  },
  {
    name: 'the second preset begins with the large banner',
    block: { ...preset, style: 'STYLE2', children: banners(3) },
    pictures: [
      [9, 0, 190, 300],
      [209, 0, 180, 150],
      [209, 160, 180, 150],
    ],
  },
  {
    name: 'the third preset begins with a tall banner',
    block: { ...preset, style: 'STYLE3', children: banners(4) },
    pictures: [
      [9, 0, 190, 190],
      [9, 200, 190, 100],
      [209, 0, 180, 100],
      [209, 110, 180, 190],
    ],
  },
  {
    name: 'the fourth preset begins with a short banner',
    block: { ...preset, style: 'STYLE4', children: banners(4) },
    pictures: [
      [9, 0, 180, 100],
      [9, 110, 180, 190],
      [199, 0, 190, 190],
      [199, 200, 190, 100],
    ],
  },
];

test('banners have their places to the pixel', async ({ page, shop }) => {
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => block),
  );
  await page.goto('/');
  await expect(page.locator('img')).toHaveCount(cases.flatMap(({ pictures }) => pictures).length);
  for (const [index, { name, pictures }] of cases.entries()) {
    expect.soft(await placesIn(page.locator('.block-place').nth(index), 'img'), name).toEqual(pictures);
  }
});

test('sizes that no banner can have leave the page standing', async ({ page, shop }) => {
  const nothing = { childWidth: 0, childHeight: 0, maxCrossAxisExtent: 0, crossAxisCount: 0, childAspectRatio: 0 };
  const types = ['bannerGrid', 'bannerList', 'bannerScroll', 'bannerSlider', 'bannerPresets'];
  const blocks = types.flatMap((blockType) => [
    { blockType, ...nothing, children: banners(3), blockSettings: { autoplayDelay: 0, viewportFraction: 0 } },
    { blockType, ...nothing, horizontal: true },
    { blockType: 'unheardOf' },
  ]);
  await shop.save('lumeno_blocks', [...blocks, { blockType: 'textList', title: 'The last block' }]);
  await page.goto('/');
  await expect(page.getByText('The last block')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});
