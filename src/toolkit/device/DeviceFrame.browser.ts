import { expect, type Locator, type Page, test } from '@playwright/test';
import { drag, middleOf, press, restingPlace } from '../gallery/finger';

test.use({ hasTouch: true });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=devices&scope=light3'));

const deviceOn = (page: Page) => page.locator('iframe').contentFrame();
const scrolledTo = (scroller: Locator) => scroller.evaluate(({ scrollTop }) => scrollTop);

for (const height of [400, 1200]) {
  test(`in a window ${height} high a long menu opens at its button and stays on the device`, async ({ page }) => {
    await page.setViewportSize({ width: 800, height });
    const frame = page.locator('iframe');
    const device = deviceOn(page);
    // Positions are relative to the device's screen, since the window scrolls.
    const placeOf = async (it: Locator) => {
      const [screen, box] = [await restingPlace(frame), await restingPlace(it)];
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
  const device = deviceOn(page);
  await device.getByRole('button', { name: 'Empty the cart' }).tap();
  await device.getByRole('dialog', { name: 'Empty the cart?' }).getByRole('button').last().tap();
  await expect(device.getByRole('button', { name: 'The cart is empty' })).toBeVisible();

  const slider = device.getByRole('slider', { name: 'Amount' });
  const thumb = await middleOf(device.locator('.slider-thumb'));
  await drag(page, thumb, { x: 60, y: 0 });
  await expect(slider).not.toHaveValue('2');

  const banners = device.getByRole('region', { name: 'Banners' });
  await expect(banners.locator('.swiper')).toBeVisible();
  await drag(page, await middleOf(banners), { x: -130, y: 0 });
  await expect(banners.locator('.swiper-slide-active')).toHaveText('Banner 2');
});

test('what runs on a device goes on when it is turned, another one is chosen, and it was out of view', async ({
  page,
}) => {
  const device = deviceOn(page);
  await device.getByRole('button', { name: 'Orders' }).tap();
  const list = device.locator('.page-body', { hasText: 'Order 1' });
  await list.evaluate((it) => it.scrollTo(0, 500));

  await press(page, 'Turn the device');
  await press(page, 'Device: iPhone 13');
  await page.getByRole('menuitemradio', { name: 'Small Android tablet' }).tap();
  await expect.poll(() => list.evaluate(({ clientWidth }) => clientWidth)).toBe(1280);
  expect(await scrolledTo(list)).toBe(500);

  const frame = page.locator('iframe');
  // Only the paragraph, because the closed menu may still contain the same name.
  await page.getByRole('paragraph').filter({ hasText: 'Big Android tablet' }).scrollIntoViewIfNeeded();
  await expect(frame).toHaveCSS('content-visibility', 'hidden');
  await frame.scrollIntoViewIfNeeded();
  await expect(frame).toHaveCSS('content-visibility', 'visible');
  expect(await scrolledTo(list)).toBe(500);

  await page.goBack();
  await expect(device.getByRole('heading', { name: 'Shop' })).toBeVisible();
  // On a wide screen, the app's navigation stands at the side.
  await expect(device.locator('.navigation-rail')).toBeVisible();
});

test('Back closes what was opened last, on the device or outside', async ({ page }) => {
  const device = deviceOn(page);
  await device.getByRole('button', { name: 'Orders' }).tap();
  await expect(device.getByRole('heading', { name: 'Orders' })).toBeVisible();
  await press(page, 'Device: iPhone 13');
  await expect(page.getByRole('menu')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('menu')).toHaveCount(0);
  await expect(device.getByRole('heading', { name: 'Orders' })).toBeVisible();
  await page.goBack();
  await expect(device.getByRole('heading', { name: 'Orders' })).toHaveCount(0);
});

test('pictures of devices are there while they are in view, each as wide as its device', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 700 });
  const pictureOf = (name: string) =>
    page.locator('.masonry-grid > * > div', { has: page.getByText(name, { exact: true }) });
  const tablet = pictureOf('Big Android tablet');
  await pictureOf('iPhone 13').scrollIntoViewIfNeeded();
  await expect(pictureOf('iPhone 13').locator('.navigation-bar')).toBeVisible();
  await expect(tablet.locator('.page')).toHaveCount(0);

  await tablet.scrollIntoViewIfNeeded();
  await expect(tablet.locator('.navigation-rail')).toBeVisible();
  await expect(pictureOf('iPhone 13').locator('.page')).toHaveCount(0);
  const { x, y } = await middleOf(tablet.locator('.navigation-rail .destination').first());
  expect(
    await page.evaluate(
      ([left, top]) => document.elementFromPoint(left!, top!)!.closest('.page-stack .page-stack'),
      [x, y],
    ),
  ).toBeNull();
});
