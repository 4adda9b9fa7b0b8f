import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { save } from '../ownerSteps';

test('what is published for a vendor arrives, though the owner goes back at once', async ({ page, shop }) => {
  await page.goto('/');
  await press(page, 'Settings');
  await press(page, 'Vendor Specific Designs');
  await press(page, 'Studio Marlow');
  await page.getByText('Shop by room').filter({ visible: true }).first().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('By the lamp');
  await page.goBack();
  await shop.injectFaults({ save_options: 'slow' });
  await press(page, 'Publish');
  await page.goBack();
  await expect(page.getByRole('dialog', { name: 'Your changes are on their way' })).toBeVisible();
  await expect(page.getByText('Published', { exact: true })).toBeVisible();
  expect(JSON.stringify(await shop.saved('lumeno_blocks&vendor_app=1'))).toContain('By the lamp');
  expect(JSON.stringify(await shop.saved('lumeno_blocks'))).not.toContain('By the lamp');
});

test('the app of one vendor has settings of its own once the owner wants that', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Settings');
  await press(page, 'Vendor Specific Designs');
  await press(page, 'Studio Marlow');
  await press(page, 'Settings');
  await page.locator('.home-shell-page').last().getByRole('button', { name: 'Settings', exact: true }).click();
  const appBar = page.getByRole('button', { name: 'App Bar', exact: true });
  const own = page.getByRole('switch', { name: 'Use Vendor Specific Settings' });
  await expect(own).toBeVisible();
  await expect(appBar).toBeHidden();
  await own.click();
  await expect(appBar).toBeVisible();
  const sent = page.waitForRequest((request) => /save_options/.test(request.postData() ?? ''));
  await save(page);
  const body = decodeURIComponent((await sent).postData()!.replaceAll('\\', ''));
  expect(body).toMatch(/vendor_app\D+\d+/);
  expect(body).toMatch(/"vendorSpecific":true/);
});
