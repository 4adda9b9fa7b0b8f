import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { deleteEntry, openTile, pressRow } from '../../designer/ownerSteps';
import { middleOf, press, tapTarget } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 } });

const settings = (page: Page) => page.getByRole('main', { name: 'Layout', exact: true });

const children = [{}, {}];
const slider = {
  blockType: 'bannerSlider',
  title: 'Spring',
  children,
  blockSettings: { control: true, autoplay: false },
};
const grid = { blockType: 'bannerGrid', title: 'Lamps', showTitle: true, children };

test('a tap opens what it touches of a block, over the block’s settings, and what moves in it opens nothing', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [slider, grid, { ...slider, title: 'Flat', childHeight: 0 }]);
  await page.goto('/');
  const spring = tapTarget(page, 'Banner Slider, Spring');
  await spring.getByRole('button', { name: 'Next' }).click();
  await expect(settings(page)).toBeHidden();
  await spring.click();
  // A press on an item without a picture opens the image picker directly.
  await expect(page.getByRole('radio', { name: 'products/monstera' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Child' })).toBeVisible();
  await press(page, 'Back');
  await expect(settings(page)).toBeVisible();
  await press(page, 'Back');
  await page.getByText('Lamps').click();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('Lamps');
  await press(page, 'Back');
  await tapTarget(page, 'Banner Slider, Flat').click();
  await expect(settings(page)).toBeVisible();
});

test('the first block is added to an empty page, the next one comes into view below, and its neighbour has the focus once it is deleted', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', []);
  await page.goto('/');
  await press(page, 'Add the first block');
  await press(page, 'Back');
  await expect(page.getByText('This page is empty')).toBeVisible();
  const blocks = page.getByRole('button', { name: 'Banner', exact: false });
  for (const count of [1, 2, 3]) {
    await press(page, 'Blocks');
    await press(page, 'ADD');
    await expect(blocks).toHaveCount(count);
    await expect(blocks.last()).toBeInViewport();
    await expect(blocks.last()).toBeFocused();
  }
  await page.keyboard.press('Enter');
  await press(page, 'Delete');
  await press(page, 'Yes');
  await expect(blocks).toHaveCount(2);
  await expect(blocks.last()).toBeFocused();
});

test('a new block comes into view also where those above it are yet to be built', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', Array(12).fill({ ...slider, childHeight: 400 }));
  await page.goto('/');
  await press(page, 'Blocks');
  await press(page, 'ADD');
  await expect(tapTarget(page, 'Banner Grid, New')).toBeInViewport({ ratio: 0.9 });
  await press(page, 'Blocks');
  await press(page, 'Products Layout');
  await page.getByText('Product Grid', { exact: true }).click();
  await press(page, 'ADD');
  // The product grid is higher than the window, so only its title has to be in view.
  await expect(tapTarget(page, 'Product Grid, New').locator('.block-title')).toBeInViewport();
});

test('a block that is opened from the list comes into view whole, however high those above it turn out to be', async ({
  page,
  shop,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  const above = Array.from({ length: 8 }, (_, index) => ({ ...slider, childHeight: 100 + (index % 4) * 120 }));
  await shop.save('lumeno_blocks', [...above, { ...slider, childHeight: 420, title: 'Last' }]);
  await page.goto('/');
  await page.locator('.list-tile-press').last().click();
  await expect(page.locator('.block-place[data-edited]')).toBeInViewport({ ratio: 0.99 });
});

test('a title that is edited is in view also where its block is higher than the phone and opened from below', async ({
  page,
  shop,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await shop.save('lumeno_blocks', [{ ...grid, title: 'Vases', childHeight: 1500 }, ...Array(4).fill(slider)]);
  await page.goto('/');
  const rows = page.locator('.list-tile-press');
  await rows.last().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await expect(page.locator('.block-title', { hasText: 'Vases' })).not.toBeInViewport();
  await press(page, 'Back');
  await rows.first().click();
  await expect(page.locator('.block-title', { hasText: 'Vases' })).toBeInViewport();
});

test('Home keeps its place while the theme is looked at', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', [...Array(12).fill(slider), { ...grid, title: 'Last' }]);
  await page.goto('/');
  const place = page.locator('.block-place').last();
  const last = tapTarget(page, 'Banner Grid, Last');
  await place.scrollIntoViewIfNeeded();
  await expect(last).toBeInViewport();
  await press(page, 'Theme');
  await expect(last).toBeHidden();
  await press(page, 'Home');
  await expect(last).toBeInViewport();
});

test('the app is laid out as on a phone in each window, and shows the same blocks when the window changes', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', Array(12).fill({ ...slider, childHeight: 300 }));
  await page.goto('/');
  const block = page.locator('.block-place').nth(5);
  await block.evaluate((it) => it.scrollIntoView());
  for (const [width, height] of [
    [678, 1024],
    [768, 1024],
    [1024, 768],
    [678, 1024],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect(page.locator('.page-side')).toHaveCount(width < 720 ? 0 : 1);
    await expect(block).toBeInViewport({ ratio: 0.9 });
    expect(await block.evaluate((it) => (it as HTMLElement).offsetWidth)).toBe(400);
  }
});

test('a menu closes when the window gets too narrow for the list in which it was opened', async ({ page, shop }) => {
  await page.setViewportSize({ width: 800, height: 900 });
  await shop.save('lumeno_blocks', [slider, grid]);
  await page.goto('/');
  await page.locator('.page-side .icon-button[aria-haspopup=menu]').last().click();
  await expect(page.getByRole('menu')).toBeVisible();
  await page.setViewportSize({ width: 640, height: 900 });
  await expect(page.getByRole('menu')).toHaveCount(0);
  await expect(page.locator('.block-place').last()).toBeInViewport();
});

test('the edited block stays in view when a keyboard takes room from the phone', async ({ page, shop }) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  await shop.save('lumeno_blocks', [slider, grid, { ...grid, title: 'Vases' }]);
  await page.goto('/');
  await page.locator('.list-tile-press').last().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).click();
  await page.locator('.previewed-page-phone').evaluate((phone) => phone.scrollTo(0, 0));
  await page.setViewportSize({ width: 1024, height: 400 });
  await expect(page.locator('.block-title', { hasText: 'Vases' })).toBeInViewport();
});

test('a message leaves the button for new blocks free', async ({ page, shop }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await shop.save('lumeno_blocks', [slider, grid]);
  await page.goto('/');
  await deleteEntry(page, 'Banner Slider, Spring');
  const message = page.locator('.toast').filter({ hasText: 'Undo' });
  await expect(message).toBeVisible();
  const button = page.getByRole('button', { name: 'Blocks', exact: true });
  const room = async () => {
    const [above, below] = await Promise.all([button.boundingBox(), message.boundingBox()]);
    return below!.y - (above!.y + above!.height);
  };
  await expect.poll(room).toBeGreaterThan(0);
});

test('when a message goes, neither the end of the page nor an open menu moves', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', Array(4).fill({ ...grid, childHeight: 300 }));
  await page.goto('/');
  const message = page.locator('.toast');
  const last = page.locator('.block-place').last();
  const stays = async (it: Locator) => {
    await expect(message).toBeVisible();
    const { y } = await middleOf(it);
    await expect(message).toHaveCount(0);
    expect((await middleOf(it)).y).toBeCloseTo(y, 0);
  };
  await press(page, 'Publish');
  await expect(message).toBeVisible();
  await page
    .locator('.page-body')
    .last()
    .evaluate((body) => body.scrollTo(0, body.scrollHeight));
  await stays(last);

  await page.setViewportSize({ width: 1280, height: 360 });
  await press(page, 'Publish');
  await expect(message).toBeVisible();
  await page.locator('.page-side .icon-button[aria-haspopup=menu]').last().click();
  await stays(page.getByRole('menuitem').last());
});

test('pages leave nothing behind in memory, also when ink still spreads in them', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', []);
  await page.goto('/');
  const devtools = await page.context().newCDPSession(page);
  const elements = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    return (await devtools.send('Memory.getDOMCounters')).nodes;
  };
  const openAndClose = async (times: number) => {
    for (let time = 0; time < times; time++) {
      await press(page, 'Blocks');
      await press(page, 'Back');
      await expect(page.locator('.stacked-view')).toHaveCount(1);
    }
  };
  await openAndClose(2);
  const before = await elements();
  await openAndClose(8);
  await expect.poll(elements).toBeLessThan(before + 500);
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('the navigation leads on from an open dialog, whose color stays, and no covered button takes the focus', async ({
    page,
    shop: _,
  }) => {
    await page.goto('/');
    await page.getByText('Shop by room').first().click();
    await page.getByRole('textbox', { name: 'Title' }).click();
    const color = page.getByRole('tab', { name: 'Color', exact: true });
    await color.click();
    await expect(color).toBeFocused();
    // Only the keyboard needs an outline.
    await expect(color).not.toHaveAttribute('data-focus-visible');
    await press(page, 'Title Color');
    await page.getByLabel('Color code').fill('#FF0000');
    await press(page, 'Theme');
    await expect(page.getByRole('button', { name: 'Flex Theme' })).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Home');
    await expect(page.getByText('Shop by room').first()).toHaveCSS('color', 'rgb(255, 0, 0)');

    await openTile(page, 'Settings');
    await pressRow(page, 'Menu');
    await expect(page.getByRole('heading', { name: 'Menu', exact: true })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Back', exact: true })).toHaveCount(1);
  });
});
