import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

async function openSites(page: Page) {
  await page.goto('/');
  await press(page, 'Settings');
  await press(page, 'Sites');
}

test('a shop is added by its address, and its home page shows', async ({ page, shop }) => {
  await openSites(page);
  await press(page, 'Add Site');
  await page.getByLabel('Site Url').fill(`${shop.address}-second/`);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('radio')).toHaveCount(2);
  await press(page, 'Back');
  await press(page, 'Home');
  await expect(page.getByRole('heading', { name: '-second' })).toBeVisible();
  await expect(page.getByText('Shop by room')).toBeVisible();

  const accounts = await page.evaluate(() => JSON.parse(localStorage.getItem('accounts')!));
  expect(accounts).toMatchObject([
    { url: shop.address, selected: false },
    { url: `${shop.address}-second`, selected: true },
  ]);
});
