import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { openTile } from '../ownerSteps';

test.use({ viewport: { width: 1280, height: 900 } });
test.beforeEach(async ({ page, shop: _ }) => {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Page Layouts');
  await press(page, 'Category');
});

/** The phone that shows a layout, by its place among all thirteen. */
async function phone(page: Page, number: number) {
  const frame = page.locator('.device-frame').nth(number - 1);
  await frame.scrollIntoViewIfNeeded();
  return frame.locator('iframe').contentFrame();
}

test('beside the sidebar stand as many columns as the phone, not the window, has room for', async ({ page }) => {
  const app = await phone(page, 1);
  await app.getByRole('button', { name: 'Garden' }).click();
  const topOf = async (name: string) => (await app.getByText(name, { exact: true }).boundingBox())!.y;
  await expect(app.getByText('House Plants')).toBeVisible();
  expect(await topOf('Garden Tools')).toBe(await topOf('House Plants'));
  expect(await topOf('Outdoor Furniture')).toBeGreaterThan(await topOf('House Plants'));
});

test('a category opens its page on the phone, from which Back returns', async ({ page }) => {
  const app = await phone(page, 13);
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
