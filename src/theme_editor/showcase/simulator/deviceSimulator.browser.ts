import { expect, test } from '../../../../demo_shop/browserTest';
import { drag, press, restingPlace } from '../../../toolkit/gallery/finger';
import { chooseDevice, openSimulator, screenOf, showApp, tabOf } from './simulatorSteps';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

test('an app goes on while its device is turned, and the next visit finds app and device again', async ({ page }) => {
  await openSimulator(page);
  const device = await showApp(page, 'Material');
  await chooseDevice(page, 'Big Android phone');
  await page.getByRole('button', { name: 'Explanation' }).click();
  await expect(page.getByText('Big Android phone (android)')).toBeVisible();
  await expect(page.getByText('Device pixels 480x853  Screen resolution 960x1706  Pixel ratio 2.00')).toBeVisible();

  await device.getByRole('button', { name: 'Typography', exact: true }).click();
  await press(page, 'Turn the device');
  const rail = device.locator('.navigation-rail').first();
  await expect(rail.getByRole('button', { name: 'Typography' })).toHaveAttribute('aria-current', 'page');
  // Uses the keyboard, because the navigation rail is still sliding in.
  await rail.getByRole('button', { name: 'Components' }).press('Enter');
  for (const group of ['Actions', 'Navigation']) {
    await expect(device.getByRole('heading', { name: group, exact: true })).toBeInViewport();
  }

  await page.reload();
  await openSimulator(page);
  await expect(page.getByText('Big Android phone (android)')).toBeVisible();
  const { width, height } = (await screenOf(page, 'Material').boundingBox())!;
  expect(height).toBeGreaterThan(width);
});

test('a swipe on the screen moves the app, beside it goes to the next one, and the one that left rests as it was', async ({
  page,
}) => {
  await openSimulator(page);
  const widgets = page.locator('iframe').first();
  const components = widgets.contentFrame();
  const top = async () => (await widgets.boundingBox())!.y;
  const firstRow = components.getByText('Theme mode');
  await expect(firstRow).toBeInViewport();
  const start = (await restingPlace(widgets)).y;
  const swipe = () => drag(page, { x: 200, y: 700 }, { x: 0, y: -600 });
  await swipe();
  await expect(firstRow).not.toBeInViewport();
  expect(await top()).toBeCloseTo(start, 0);
  // When the app can't scroll further, the swipe scrolls the page around the device.
  await expect(async () => {
    await swipe();
    expect(await top()).toBeLessThan(start);
  }).toPass();

  await components.getByRole('tab', { name: 'Toggles' }).click();
  await components.getByRole('switch', { name: 'Another switch' }).press('Space');

  const body = page.locator('.device-frame').first();
  await body.evaluate((it) => it.scrollIntoView({ block: 'end' }));
  const { x, y, width, height } = (await body.boundingBox())!;
  await drag(page, { x: x + width - 20, y: y + height - 4 }, { x: 40 - width, y: 0 });
  await expect(tabOf(page, 'Material')).toHaveAttribute('aria-selected', 'true');
  await expect(widgets).toHaveCSS('content-visibility', 'hidden');

  await tabOf(page, 'Widgets').click();
  await expect(widgets).toHaveCSS('content-visibility', 'visible');
  await expect(components.getByRole('switch', { name: 'Another switch' })).toBeChecked();

  await page.reload();
  await openSimulator(page);
  await expect(components.getByRole('tab', { name: 'Toggles' })).toHaveAttribute('aria-selected', 'true');
});

test('the device is as high as the owner wants it, and in a wide window wholly in view until then', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await openSimulator(page);
  const screen = screenOf(page, 'Widgets');
  await expect(screen).toBeInViewport({ ratio: 0.99 });
  const height = async () => (await screen.boundingBox())!.height;
  const slider = page.getByRole('slider', { name: 'Greatest height of the device' }).first();
  for (const [key, least, most] of [
    ['End', 700, 1600],
    ['Home', 250, 400],
  ] as const) {
    await slider.press(key);
    await expect.poll(height).toBeGreaterThan(least);
    expect(await height()).toBeLessThan(most);
  }
});

test('a message on a device that reaches below the window is seen all the same', async ({ page }) => {
  await page.setViewportSize({ width: 400, height: 640 });
  await openSimulator(page);
  const device = await showApp(page, 'Widgets');
  await device.getByRole('tab', { name: 'Menus', exact: true }).click();
  await device.getByRole('button', { name: 'Style' }).click();
  await device.getByRole('menuitem', { name: 'Bold' }).click();
  await expect(device.getByText('Bold!')).toBeInViewport({ ratio: 1 });
});
