import { expect, test } from '../../../../demo_shop/browserTest';
import { press, waitForTransition } from '../../../toolkit/gallery/finger';
import { placesIn } from '../../../toolkit/gallery/placesIn';

const buttons = (...titles: string[]) => titles.map((title) => ({ title, leading: 'CupertinoIcons.heart' }));

test.use({ viewport: { width: 400, height: 1600 }, hasTouch: true, isMobile: true });

test('buttons have their places to the pixel, and room for what they say', async ({ page, shop }) => {
  const children = buttons('Chat with us', 'Contact us', 'Terms and conditions');
  const cases = [
    {
      name: 'a sideways grid has its lower padding below the strip',
      block: { horizontal: true, childHeight: 120, childAspectRatio: 0.5, blockPadding: { bottom: 20 } },
      height: 140,
      places: [
        [85, 0, 110, 55],
        [85, 65, 110, 55],
        [205, 0, 110, 55],
      ],
    },
    {
      name: 'a new grid',
      block: { childWidth: 100, childHeight: 24, children: children.map((child) => ({ ...child, buttonStyle: {} })) },
      height: 118.8,
      places: [
        [10, 10, 185, 44.4],
        [205, 10, 185, 44.4],
        [10, 64.4, 185, 44.4],
      ],
    },
    {
      name: 'a list keeps its padding above the first and below the last button',
      block: { blockType: 'buttonList', blockPadding: { top: 20, bottom: 30 } },
      height: 210,
      places: [
        [10, 30, 380, 40],
        [10, 80, 380, 40],
        [10, 130, 380, 40],
      ],
    },
  ];
  await shop.save(
    'lumeno_blocks',
    cases.map(({ block }) => ({ blockType: 'buttonGrid', style: 'STYLE4', children, ...block })),
  );
  await page.goto('/');
  await expect(page.locator('.block-button .icon-view')).toHaveCount(9);
  for (const [index, { name, height, places }] of cases.entries()) {
    const block = page.locator('.block-place').nth(index);
    const cut = await block.locator('.block-button').evaluateAll((all) =>
      all.filter((button) => {
        const label = button.lastElementChild!;
        return label.scrollHeight > label.clientHeight + 1 || label.clientHeight > button.clientHeight;
      }),
    );
    expect.soft(cut, name).toHaveLength(0);
    expect.soft((await block.boundingBox())!.height, name).toBeCloseTo(height, 1);
    expect.soft(await placesIn(block, '.block-button'), name).toEqual(places);
  }
});

test('a tap on a button opens that button, and the way back leads over the settings of its block', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [{ blockType: 'buttonList', children: buttons('Chat', 'Call') }]);
  await page.goto('/');
  const call = page.locator('.block-button', { hasText: 'Call' }).last();
  await call.tap();
  await waitForTransition(page);
  await press(page, 'Title');
  await page.getByRole('textbox').fill('Call us');
  await press(page, 'Save');
  await expect(page.locator('.block-button').last()).toHaveText('Call us');
  await waitForTransition(page);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Layout' })).toBeVisible();
  await waitForTransition(page);
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Blocks', exact: true })).toBeVisible();
});
