import { expect, type Locator, test } from '@playwright/test';
import { drag, middleOf } from '../gallery/finger';

test.use({ hasTouch: true });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=devices&scope=light3'));

for (const height of [400, 1200]) {
  test(`in a window ${height} high a long menu opens at its button and stays on the device`, async ({ page }) => {
    await page.setViewportSize({ width: 800, height });
    const frame = page.locator('iframe').first();
    const device = frame.contentFrame();
    // On the device, since the window scrolls.
    const placeOf = async (it: Locator) => {
      const [screen, box] = [(await frame.boundingBox())!, (await it.boundingBox())!];
      return { top: box.y - screen.y, middle: box.y - screen.y + box.height / 2, free: screen.height - box.height };
    };
    const button = device.getByRole('button', { name: 'Scheme 31' });
    const opener = await placeOf(button);
    await button.tap();
    const current = device.getByRole('menuitemradio', { name: 'Scheme 31', exact: true });
    await expect.poll(async () => Math.abs((await placeOf(current)).middle - opener.middle)).toBeLessThan(2);
    const menu = await placeOf(device.getByRole('menu'));
    expect(menu.top).toBeGreaterThanOrEqual(0);
    expect(menu.top).toBeLessThanOrEqual(menu.free);

    await device.getByRole('menuitemradio', { name: 'Scheme 32' }).tap();
    await expect(device.getByRole('button', { name: 'Scheme 32' })).toBeVisible();
  });
}

test('a dialog, a slider and a carousel on the device answer fingers', async ({ page }) => {
  const device = page.locator('iframe').first().contentFrame();
  await device.getByRole('button', { name: 'Empty the cart' }).tap();
  await device.getByRole('dialog', { name: 'Empty the cart?' }).getByRole('button').last().tap();
  await expect(device.getByRole('button', { name: 'The cart is empty' })).toBeVisible();

  const slider = device.getByRole('slider', { name: 'Amount' });
  const thumb = await middleOf(device.locator('.slider-thumb'));
  await drag(page, thumb, { x: 60, y: 0 });
  await expect(slider).not.toHaveValue('2');

  const banners = device.getByRole('region', { name: 'Banners' });
  await drag(page, await middleOf(banners), { x: -130, y: 0 });
  await expect(banners.locator('.swiper-slide-active')).toHaveText('Banner 2');
});

test('a device in a list is drawn when it comes into view, and takes no touches', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 700 });
  const last = page.getByTitle('Big Android tablet');
  await expect(last).toHaveCount(0);
  await page.getByText('Big Android tablet').scrollIntoViewIfNeeded();
  await expect(last.contentFrame().getByText('Shop')).toBeVisible();
  const { x, y } = await middleOf(last);
  expect(await page.evaluate(([left, top]) => document.elementFromPoint(left!, top!)?.tagName, [x, y])).not.toBe(
    'IFRAME',
  );
});
