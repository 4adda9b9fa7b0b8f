import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { openTile } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

test('a reload brings the owner back to the vendor whose app they were designing', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Settings');
  await press(page, 'Vendor Specific Designs');
  await press(page, 'Studio Marlow');
  const vendor = page.getByRole('heading', { name: 'Studio Marlow' });
  await expect(vendor).toBeVisible();
  await expect(page.getByText('Shop by room').last()).toBeVisible();
  await page.reload();
  await expect(vendor).toBeVisible();
  await expect(page.getByText('Shop by room').last()).toBeVisible();
  await press(page, 'Back');
  await expect(vendor).toBeHidden();
  await page.reload();
  await expect(page.getByText('Shop by room').first()).toBeVisible();
  await expect(vendor).toBeHidden();
});

test.describe('a vendor', () => {
  test.use({ user: 'vendor' });

  const logIn = async (page: Page, button = page.getByRole('button', { name: 'Login', exact: true })) => {
    await button.click();
    await page.getByRole('textbox', { name: 'Username' }).fill('vendor');
    await page.getByRole('textbox', { name: 'Password' }).fill('demo');
    await page.keyboard.press('Enter');
  };

  test('whose login has ended is asked for it, and doesn’t see the shop’s design in place of their own', async ({
    page,
    shop,
  }) => {
    await page.goto('/');
    await expect(page.getByText('A vendor of')).toBeVisible();
    await page.request.post('/api/sessions/end', { data: { address: shop.address } });
    await page.reload();
    await logIn(page);
    await expect(page.getByText('A vendor of')).toBeVisible();
    await expect(page.getByText('Shop by room').first()).toBeVisible();
  });

  test('goes on after a login with what needed it, and closes the design with a logout', async ({ page, shop }) => {
    const endLogin = () => page.request.post('/api/sessions/end', { data: { address: shop.address } });
    await page.goto('/');
    await expect(page.getByText('A vendor of')).toBeVisible();
    await endLogin();
    await press(page, 'Publish');
    await logIn(page);
    await expect(page.getByText('Published')).toBeVisible();
    await endLogin();
    await openTile(page, 'Pages');
    await logIn(page);
    await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeVisible();
    await page.goBack();
    await press(page, 'Logout');
    await press(page, 'Yes');
    for (const tab of ['Theme', 'Home']) {
      await press(page, tab);
      await expect(page.getByRole('heading', { name: 'Your design is waiting' })).toBeVisible();
    }
    await press(page, 'Settings');
    await press(page, 'Publish');
    await logIn(page, page.getByRole('status').getByRole('button', { name: 'Login' }));
    await press(page, 'Home');
    await expect(page.getByText('Shop by room').first()).toBeVisible();
  });
});
