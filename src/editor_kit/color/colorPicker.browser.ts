import { expect, test } from '../../../demo_shop/browserTest';
import { openTile } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 } });

test('on a phone a message covers no button, of the colour picker or behind it', async ({ page, shop: _ }) => {
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'Light Theme Colors');
  await press(page, 'Background color');
  await press(page, 'Copy');
  await expect(page.locator('.toast')).toBeVisible();
  for (const name of ['Paste', 'Cancel', 'OK']) {
    await page.getByRole('button', { name, exact: true }).click({ trial: true, timeout: 1500 });
  }
  await press(page, 'Cancel');
  await page.locator('.page-side .list-tile-press').last().click({ trial: true, timeout: 1500 });
});
