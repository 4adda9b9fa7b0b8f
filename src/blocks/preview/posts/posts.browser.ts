import { expect, test } from '../../../../demo_shop/browserTest';
import { placesIn } from '../../../toolkit/gallery/placesIn';

// The viewport is high enough for all blocks, because those out of view aren't drawn.
test.use({ viewport: { width: 400, height: 6000 } });

const padded = { left: 4, top: 20, right: 6, bottom: 20 };

// `pictures` are the [left, top, width, height] of a block's first two pictures in pixels. All spacings are 10.
const cases = [
  {
    name: 'cards keep the spacing on both sides',
    block: { blockType: 'postList', childHeight: 150, blockPadding: padded },
    pictures: [[14, 30, 370, 150]],
  },
  {
    name: 'cards with captions follow each other closely',
    block: { blockType: 'postList', style: 'STYLE2', childHeight: 150 },
    pictures: [
      [10, 10, 380, 150],
      [10, 170, 380, 150],
    ],
  },
  {
    name: 'the gaps of a strip are part of its tiles',
    block: { blockType: 'postScroll', childHeight: 200 },
    pictures: [
      [10, 0, 315, 160],
      [335, 0, 320, 160],
    ],
    height: 244,
  },
  {
    name: 'pictures with captions have the block’s sizes in a strip',
    block: { blockType: 'postScroll', style: 'STYLE2', childHeight: 200, childWidth: 180, blockPadding: padded },
    pictures: [
      [14, 20, 180, 160],
      [339, 20, 180, 160],
    ],
    height: 324,
  },
  {
    name: 'a picture never leaves its tile',
    block: { blockType: 'postScroll', style: 'STYLE2', childHeight: 200, childWidth: 500 },
    pictures: [
      [10, 0, 315, 200],
      [335, 0, 320, 200],
    ],
  },
  {
    name: 'small pictures stand before the texts, whatever the padding',
    block: { blockType: 'postListTile', blockPadding: padded },
    pictures: [[16, expect.any(Number), 80, 56]],
  },
  {
    name: 'or behind them',
    block: { blockType: 'postListTile', style: 'STYLE2' },
    pictures: [[304, expect.any(Number), 80, 56]],
  },
];

test('posts have their places to the pixel', async ({ page, shop }) => {
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => block),
  );
  await page.goto('/');
  const blocks = page.locator('.block-place');
  await expect(blocks.last().locator('img').first()).toBeVisible();
  for (const [index, { name, pictures, height }] of cases.entries()) {
    const drawn = await placesIn(blocks.nth(index), '.network-image');
    expect.soft(drawn.slice(0, pictures.length), name).toEqual(pictures);
    if (height) expect.soft((await blocks.nth(index).boundingBox())!.height, name).toBe(height);
  }
});

test('a long text ends inside its block, with a whole line', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', [{ blockType: 'postScroll', childHeight: 180 }]);
  await page.goto('/');
  const excerpt = page.getByText('Why the ceiling light should be');
  await expect(excerpt).toBeVisible();
  const { height, line } = await excerpt.evaluate((text) => ({
    height: text.clientHeight,
    line: Number.parseFloat(getComputedStyle(text).lineHeight),
  }));
  expect(height).toBe(line);
});

test('dots tell which post is shown, unless its title does', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', [{ blockType: 'postSlider' }, { blockType: 'postSlider', style: 'STYLE2' }]);
  await page.goto('/');
  const [plain, captioned] = [0, 1].map((index) => page.getByRole('region', { name: 'Post Slider' }).nth(index));
  const title = 'Five lamps are better than one';
  await expect(captioned!.locator('.swiper-slide-active')).toHaveText(title);
  await expect(captioned!.locator('.carousel-dot')).toHaveCount(0);
  await expect(plain!.locator('.carousel-dot').first()).toBeVisible();
  await expect(plain!.getByText(title)).toHaveCount(0);
});
