import type { Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { press } from '../../../toolkit/gallery/finger';
import { chooseDevice, openSimulator, showApp } from '../simulator/simulatorSteps';

test.use({ viewport: { width: 390, height: 844 } });

async function openShop(page: Page, device: string) {
  await openSimulator(page);
  await chooseDevice(page, device);
  return showApp(page, 'Shop');
}

test('what is put into the cart is counted and summed up until it is taken out', async ({ page, shop: _ }) => {
  const shop = await openShop(page, 'Big Android phone');
  await shop.getByRole('searchbox').fill('FLEECE');
  await shop.getByRole('heading', { name: 'Polar Fleece Jacket' }).click();
  const add = shop.getByRole('button', { name: 'Add to Cart' });
  await add.click();
  await add.click();
  const cart = shop.getByRole('button', { name: 'Cart', exact: true });
  await expect(cart).toHaveText(/2$/);

  await cart.click();
  await expect(shop.getByText('2 items')).toBeVisible();
  await expect(shop.getByRole('listitem').getByText('$15.8', { exact: true })).toHaveCount(2);
  await expect(shop.getByText('$31.60')).toBeVisible();
  const remove = shop.getByRole('button', { name: 'Remove Polar Fleece Jacket' });
  await remove.first().press('Enter');
  await expect(shop.getByText('$15.80')).toBeVisible();
  await expect(remove).toBeFocused();
  await remove.press('Enter');
  await expect(shop.getByText('Your cart is empty')).toBeVisible();
  await expect(shop.getByText('$0.00')).toBeVisible();
  await shop.getByRole('button', { name: 'Back' }).click();
  await expect(cart).not.toHaveText(/\d/);

  await shop.getByRole('button', { name: 'Back' }).click();
  await shop.getByRole('button', { name: 'Clear' }).click();
  await expect(shop.getByRole('button', { name: 'Pets' })).toBeVisible();
  await expect(shop.getByRole('searchbox')).not.toBeFocused();
});

test('the smallest phone and a turned one show how to buy, and let all sizes be reached', async ({ page, shop: _ }) => {
  const shop = await openShop(page, 'Small Android phone');
  await shop.getByRole('button', { name: 'Women' }).click();
  await shop.getByRole('heading', { name: 'Knit Tunic Blouse' }).click();
  const add = shop.getByRole('button', { name: 'Add to Cart' });
  const largest = shop.getByRole('radio', { name: 'XL' });
  for (const _ of ['upright', 'turned']) {
    await expect.poll(() => add.evaluate((it) => it.getBoundingClientRect().bottom < innerHeight)).toBe(true);
    await shop.getByText('XL', { exact: true }).click();
    await expect(largest).toBeChecked();
    await shop.getByText('XS', { exact: true }).click();
    await press(page, 'Turn the device');
  }
});
