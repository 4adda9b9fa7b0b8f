import { expect, test } from '../../../../demo_shop/browserTest';

// The viewport is high enough for all blocks, because those out of view aren't drawn.
test.use({ viewport: { width: 400, height: 6000 } });

// `pictures` are the [left, width, height] of the pictures on the first two cards in pixels. Spacings are 10.
const cases = [
  {
    name: 'the pictures of a grid take what the texts leave',
    block: { blockType: 'productGrid', childWidth: 200, childHeight: 300 },
    pictures: [
      [10, 185, 190],
      [205, 185, 190],
    ],
  },
  {
    name: 'the gaps of a strip are taken from its cards',
    block: { blockType: 'productScroll', childWidth: 180, childHeight: 330 },
    pictures: [
      [10, 165, 160],
      [185, 170, 160],
    ],
  },
  {
    name: 'a slider shows a product at half its width',
    block: { blockType: 'productSlider', childHeight: 330 },
    pictures: [
      [105, 190, 160],
      [305, 190, 160],
    ],
  },
  {
    name: 'a list has small pictures',
    block: { blockType: 'productList' },
    pictures: [
      [16, 56, 56],
      [16, 56, 56],
    ],
  },
  {
    name: 'stores in a strip have a size of their own',
    block: { blockType: 'storeScroll', childWidth: 100, childHeight: 80 },
    pictures: [
      [10, 315, 160],
      [335, 320, 160],
    ],
  },
  {
    name: 'stores in a list are as wide as the page',
    block: { blockType: 'storeList', childHeight: 120 },
    pictures: [
      [10, 380, 120],
      [10, 380, 120],
    ],
  },
];

test('products and stores have their places', async ({ page, shop }) => {
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => block),
  );
  await page.goto('/');
  for (const [index, { name, pictures }] of cases.entries()) {
    const cards = page.locator('.block-place').nth(index).locator('.network-image');
    await expect(async () => {
      const places = await cards.evaluateAll((all) =>
        all
          .map((card) => card.getBoundingClientRect())
          .filter(({ left }) => left >= 0)
          .slice(0, 2)
          .map((box) => [box.left, box.width, box.height].map(Math.round)),
      );
      expect(places, name).toEqual(pictures);
    }).toPass();
  }
});

test('a price stays in sight in cards that are too low for all texts', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', [
    { blockType: 'productGrid', maxCrossAxisExtent: 130 },
    { blockType: 'productGrid', horizontal: true },
    { blockType: 'productScroll', childWidth: 130 },
    { blockType: 'productSlider' },
  ]);
  await page.goto('/');
  await expect(page.locator('.block-place:has(strong)')).toHaveCount(4);
  const hidden = await page.locator('.goods-card').evaluateAll((cards) =>
    cards
      .filter((card) => {
        const price = card.querySelector('strong')!.getBoundingClientRect();
        const picture = card.querySelector('.network-image')!.getBoundingClientRect();
        return price.height === 0 || price.bottom > card.getBoundingClientRect().bottom || picture.height < 16;
      })
      .map((card) => card.textContent),
  );
  expect(hidden).toEqual([]);
  const heights = await page
    .locator('.block-place')
    .evaluateAll((blocks) =>
      blocks.map((block) => new Set([...block.querySelectorAll('.network-image')].map((it) => it.clientHeight)).size),
    );
  expect(heights, 'pictures that stand side by side are equally high').toEqual([1, 1, 1, 1]);
});

test('a sale counts down, and follows an end that is moved', async ({ page, shop }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.clock.install({ time: new Date(2027, 2, 1, 12) });
  const sale = { title: 'Summer', showTitle: true, headerAlign: 'top_left', flashSale: true };
  await shop.save('lumeno_blocks', [{ blockType: 'productGrid', ...sale, saleEndDate: '2027-03-01T13:30:00.000' }]);
  await page.goto('/');
  const left = page.getByRole('timer');
  await expect(left).toHaveText(/^129\d+$/);
  await page.clock.fastForward('10:00');
  await expect(left).toHaveText(/^119\d+$/);
  await page.locator('.block-title').click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('button', { name: 'End Date: 1 Mar 2027' }).click();
  await page.getByRole('button', { name: /March 2, 2027/ }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(left).toHaveText(/^2519\d+$/);
});
