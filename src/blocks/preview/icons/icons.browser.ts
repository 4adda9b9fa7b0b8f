import { expect, test } from '../../../../demo_shop/browserTest';
import { placesIn } from '../../../toolkit/gallery/placesIn';

const children = ['Contact', 'Terms and conditions', 'Wishlist'].map((title) => ({
  title,
  leading: 'CupertinoIcons.heart',
  trailing: 'CupertinoIcons.chevron_right',
  iconStyle: {},
}));

test.use({ viewport: { width: 400, height: 1600 } });

test('icons have their places to the pixel', async ({ page, shop }) => {
  const cases = [
    {
      name: 'the gaps of a strip are added to the width of its tiles',
      block: { blockType: 'iconsScroll', childWidth: 84, childHeight: 120, blockPadding: { top: 5 } },
      places: [
        [64, 5, 84, 120],
        [158, 5, 84, 120],
        [252, 5, 84, 120],
      ],
    },
    {
      name: 'a sideways grid',
      block: { blockType: 'iconsGrid', horizontal: true, childHeight: 190, childAspectRatio: 0.5 },
      places: [
        [15, 0, 180, 90],
        [15, 100, 180, 90],
        [205, 0, 180, 90],
      ],
    },
  ];
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => ({ ...block, children })),
  );
  await page.goto('/');
  await expect(page.locator('.icon-tile')).toHaveCount(6);
  for (const [index, { name, places }] of cases.entries()) {
    expect.soft(await placesIn(page.locator('.block-place').nth(index), '.icon-tile'), name).toEqual(places);
  }
});

for (const [colorScheme, own, none] of [
  ['light', 'rgb(136, 51, 17)', 'the page’s'],
  ['dark', 'the page’s', 'the page’s'],
] as const) {
  test(`what icons say has the block’s colour, or the page’s where that can’t be seen: ${colorScheme}`, async ({
    page,
    shop,
  }) => {
    await page.emulateMedia({ colorScheme });
    await shop.save(
      'lumeno_blocks',
      ['iconsGrid', 'listTile'].flatMap((blockType) => [
        { blockType, children, titleColor: '0xff883311' },
        { blockType, children, titleColor: '0x00ffffff' },
      ]),
    );
    await page.goto('/');
    await expect(page.getByText('Wishlist')).toHaveCount(4);
    const colors = await page.locator('.block-place').evaluateAll((blocks) =>
      blocks.map((block) => {
        const pages = getComputedStyle(block).color;
        const title = [...block.querySelectorAll('*')].find((it) => it.textContent === 'Wishlist' && !it.children[0])!;
        const shown = [title, block.querySelector('.icon-view')!].map((it) => getComputedStyle(it).color);
        return shown.map((color) => (color === pages ? 'the page’s' : color));
      }),
    );
    expect(colors).toEqual([own, none, own, none].map((color) => [color, color]));
  });
}

test('sizes that no tile can have leave the page standing', async ({ page, shop }) => {
  const nothing = { childWidth: 0, childHeight: 0, maxCrossAxisExtent: 0, crossAxisCount: 0, childAspectRatio: 0 };
  const types = ['iconsGrid', 'iconsScroll', 'listTile', 'buttonGrid', 'buttonList'];
  const blocks = types.flatMap((blockType) => [
    { blockType, ...nothing, children },
    { blockType, ...nothing, children, horizontal: true },
  ]);
  await shop.save('lumeno_blocks', [...blocks, { blockType: 'unheardOf', title: 'The last block' }]);
  await page.goto('/');
  await expect(page.getByText('The last block')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});
