import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { drag, middleOf, press } from '../../toolkit/gallery/finger';
import { backTo, openTile, pressRow, save } from '../ownerSteps';

test.use({ viewport: { width: 1280, height: 800 } });

async function openLayouts(page: Page) {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Page Layouts');
  await pressRow(page, 'Category');
}

/** The simulated phone above the radio button with the layout's name. */
async function phoneOf(page: Page, layout: string) {
  const place = page.locator('.category-layout-phones > div', { has: page.getByRole('radio', { name: layout }) });
  await place.scrollIntoViewIfNeeded();
  return place.locator('iframe').contentFrame();
}

/** The number of tiles in the first row of a grid. */
const columnsOf = (tiles: Locator) =>
  tiles.evaluateAll((all) => {
    const tops = all.map((tile) => tile.getBoundingClientRect().top);
    return tops.filter((top) => top === tops[0]).length;
  });

test('a layout is chosen under its phone, and saved with the other settings', async ({ page, shop }) => {
  await shop.save('lumeno_settings', { pageLayout: { category: 'layout99', product: 'layout3' } });
  // In a window this high the list of layouts fits without scrolling.
  await page.setViewportSize({ width: 1280, height: 1000 });
  await openLayouts(page);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('radio', { name: 'Layout 07' }).click();
  await press(page, 'Show as a list');
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName('Layout 07');
  // The app bar isn't marked as scrolled any more, since the list fits below it.
  await expect(page.locator('[data-scrolled]')).toHaveCount(0);

  await press(page, 'Preview Layout 08');
  const large = page.locator('iframe').contentFrame();
  await expect(large.getByRole('heading', { name: 'Categories' })).toBeVisible();
  await backTo(page, 'Site Settings');
  await save(page);
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    pageLayout: { category: 'layout7', product: 'layout3', home: 'layout1' },
  });
});

test('a phone has columns for its own width, and keeps its keys and pages to itself', async ({ page, shop: _ }) => {
  await openLayouts(page);
  await press(page, 'Device: iPhone 13 Pro Max');
  await page.getByRole('menuitemradio', { name: 'iPhone 13', exact: true }).click();
  const shelves = (await phoneOf(page, 'Layout 01')).locator('.category-pane-cell');
  await expect(shelves).toHaveCount(4);
  expect(await columnsOf(shelves)).toBe(3);
  const squares = (await phoneOf(page, 'Layout 07')).locator('.category-cover');
  await expect(squares).toHaveCount(6);
  expect(await columnsOf(squares)).toBe(2);

  await page.getByRole('radio', { name: 'Layout 12' }).click();
  const phone = await phoneOf(page, 'Layout 12');
  await phone.getByRole('button', { name: 'View All' }).click();
  await expect(phone.getByRole('button', { name: 'Kitchen' })).toBeVisible();
  await phone.getByRole('button', { name: 'Kitchen' }).press('ArrowUp');
  await expect(page.getByRole('radio', { name: 'Layout 12' })).toBeChecked();
  await phone.getByRole('button', { name: 'Back' }).click();
  await expect(phone.getByRole('heading', { name: 'all categories' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Category', exact: true })).toBeVisible();
});

test('a category opens its page on the phone, from which Back returns', async ({ page, shop: _ }) => {
  await openLayouts(page);
  const app = await phoneOf(page, 'Layout 13');
  await app.getByRole('button', { name: 'Living' }).click();
  await app.getByRole('button', { name: 'Lighting' }).click();
  await expect(app.getByRole('heading', { name: 'Lighting' })).toBeVisible();
  await app.getByRole('main', { name: 'Lighting' }).getByRole('button', { name: 'Back' }).click();
  await expect(app.getByRole('main', { name: 'Lighting' })).toHaveCount(0);
  await page.goBack();
  await expect(app.getByRole('main')).toHaveCount(0);
  await expect(app.getByRole('button', { name: 'Living' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Layout 13' })).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

  test('a finger on the phones, which fill the page, moves on to the next', async ({ page, shop: _ }) => {
    await openLayouts(page);
    const phones = page.locator('.category-layout-phones iframe');
    await expect(phones.first().contentFrame().getByRole('button', { name: 'Living' })).toBeVisible();
    const { x, y } = await middleOf(phones.first());
    const topOfFirst = async () => (await phones.first().boundingBox())!.y;
    const before = await topOfFirst();
    await drag(page, { x, y }, { x: 0, y: -150 });
    await expect.poll(topOfFirst).toBeLessThan(before - 100);
  });
});
