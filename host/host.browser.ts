import { expect, test } from '../src/platform/browserTest';

test('the application opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('Vantaro');
});

test('gallery', async ({ page }) => {
  await page.goto('/gallery.html');
  await page.waitForTimeout(1500);
});
