import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { backTo, openThemeEditor, openTile, pressRow } from '../../designer/ownerSteps';
import { press, waitForTransition } from '../../toolkit/gallery/finger';

const isCalled = (page: Page, title: RegExp) =>
  expect(page.getByRole('heading', { level: 1, name: title })).toBeVisible();

/** Waits until the quick menu takes this many pixels of width from the panels. */
const menuHasWidth = (page: Page, width: number) =>
  expect.poll(async () => (await page.locator('[data-opened] > .page-middle').boundingBox())?.x).toBe(width);

for (const [width, height] of [
  [320, 640],
  [844, 390],
  [1079, 800],
  [1080, 800],
  [1700, 900],
] as const) {
  test(`${width} × ${height} has a way out of the editor`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await openThemeEditor(page);
    await press(page, 'Back');
    await expect(page.locator('[data-opened]')).toBeHidden();
  });
}

test('the menu leaves its room to the panels and comes back, and has names where there is plenty', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await openThemeEditor(page);
  await menuHasWidth(page, 66);
  await press(page, 'Hide menu');
  await menuHasWidth(page, 0);
  await expect(page.getByRole('button', { name: 'Grid view' })).toBeHidden();
  await press(page, 'Menu');
  await menuHasWidth(page, 66);

  await page.setViewportSize({ width: 1700, height: 800 });
  await menuHasWidth(page, 280);
  await press(page, 'Show only icons');
  await menuHasWidth(page, 66);
  await press(page, 'Show names');
  await menuHasWidth(page, 280);
});

test('on a phone the menu is a drawer until the owner keeps it in view', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openThemeEditor(page);
  await press(page, 'Menu');
  await press(page, 'Use Material 2');
  await expect(page.getByRole('dialog')).toBeHidden();
  await isCalled(page, /^M2 - /);

  await press(page, 'Menu');
  await press(page, 'Keep menu in view');
  await menuHasWidth(page, 52);
  // Changes only the height, as a phone's address bar does when it appears.
  await page.setViewportSize({ width: 390, height: 780 });
  await press(page, 'Use Material 3');
  await isCalled(page, /^M3 - /);
  await page.setViewportSize({ width: 400, height: 780 });
  await menuHasWidth(page, 0);
});

test('a reset asks first, and that of a page leaves the shop’s theme and the night as they are', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await press(page, 'Use Material 2');
  await press(page, 'Dark mode');
  await press(page, 'Back');

  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await pressRow(page, 'Theme');
  await press(page, 'No sub themes');
  await press(page, 'Reset settings');
  await press(page, 'CANCEL');
  await press(page, 'Reset settings');
  await waitForTransition(page);
  await page.mouse.click(5, 5);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Use sub themes' })).toBeVisible();
  await press(page, 'Reset settings');
  await press(page, 'RESET');
  await expect(page.getByRole('button', { name: 'No sub themes' })).toBeVisible();
  await isCalled(page, / M3 - /);
  await expect(page.getByRole('button', { name: 'Light mode' })).toBeVisible();

  await backTo(page, 'Pages');
  await page.goBack();
  await press(page, 'Theme');
  await press(page, 'Flex Theme');
  await isCalled(page, / M2 - /);
});
