import { expect, test } from '../../../demo_shop/browserTest';
import { openTile } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 } });

test('on a phone what is said of a copied colour leaves the picker’s buttons in reach', async ({ page, shop: _ }) => {
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'Light Theme Colors');
  await press(page, 'Background color');
  await press(page, 'Copy');
  await expect(page.locator('.toast')).toBeVisible();
  for (const name of ['Cancel', 'OK']) {
    await page.getByRole('button', { name, exact: true }).click({ trial: true, timeout: 1500 });
  }
});
