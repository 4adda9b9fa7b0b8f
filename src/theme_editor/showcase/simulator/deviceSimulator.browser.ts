import type { Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { openThemeEditor } from '../../../designer/ownerSteps';
import { drag, press } from '../../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

async function openSimulator(page: Page) {
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Theme simulator' }).click();
}
const app = (page: Page, name: string) =>
  page.getByRole('tablist', { name: 'App' }).first().getByRole('tab', { name, exact: true });
const screenIn = (page: Page, name: string) => page.getByRole('tabpanel', { name, exact: true }).locator('iframe');

test('an app goes on while its device is turned, and the next visit finds app and device again', async ({ page }) => {
  await openSimulator(page);
  await app(page, 'Material').click();
  await press(page, 'Device: iPhone 13 Pro Max');
  await page.getByRole('menuitemradio', { name: 'Big Android phone' }).click();
  await press(page, 'Explanation');
  await expect(page.getByText('Big Android phone (android)')).toBeVisible();
  await expect(page.getByText('Device pixels 480x853  Screen resolution 960x1706  Pixel ratio 2.00')).toBeVisible();

  const device = screenIn(page, 'Material').contentFrame();
  await device.getByRole('button', { name: 'Typography', exact: true }).click();
  await press(page, 'Turn the device');
  const rail = device.locator('.navigation-rail').first();
  await expect(rail.getByRole('button', { name: 'Typography' })).toHaveAttribute('aria-current', 'page');
  // It is on its way into the screen.
  await rail.getByRole('button', { name: 'Components' }).press('Enter');
  for (const group of ['Actions', 'Navigation']) {
    await expect(device.getByRole('heading', { name: group, exact: true })).toBeInViewport();
  }

  await page.reload();
  await openSimulator(page);
  await expect(page.getByText('Big Android phone (android)')).toBeVisible();
  const { width, height } = (await screenIn(page, 'Material').boundingBox())!;
  expect(height).toBeGreaterThan(width);
});

test('a swipe beside the screen goes to the next app, and the one that left rests as it was', async ({ page }) => {
  await openSimulator(page);
  const widgets = page.locator('iframe').first();
  const components = widgets.contentFrame();
  await components.getByRole('tab', { name: 'Toggles' }).click();
  await components.getByRole('switch', { name: 'Another switch' }).press('Space');

  const body = page.locator('.device-frame').first();
  await body.evaluate((it) => it.scrollIntoView({ block: 'end' }));
  const { x, y, width, height } = (await body.boundingBox())!;
  await drag(page, { x: x + width - 20, y: y + height - 4 }, { x: 40 - width, y: 0 });
  await expect(app(page, 'Material')).toHaveAttribute('aria-selected', 'true');
  await expect(widgets).toHaveCSS('content-visibility', 'hidden');

  await app(page, 'Widgets').click();
  await expect(widgets).toHaveCSS('content-visibility', 'visible');
  await expect(components.getByRole('switch', { name: 'Another switch' })).toBeChecked();

  await page.reload();
  await openSimulator(page);
  await expect(components.getByRole('tab', { name: 'Toggles' })).toHaveAttribute('aria-selected', 'true');
});

test('a finger on the screen moves the app, and at its end the page around the device', async ({ page }) => {
  await openSimulator(page);
  const screen = screenIn(page, 'Widgets');
  const top = async () => (await screen.boundingBox())!.y;
  const firstRow = screen.contentFrame().getByText('Theme mode');
  await expect(firstRow).toBeInViewport();
  const start = await top();
  const swipe = () => drag(page, { x: 200, y: 700 }, { x: 0, y: -600 });
  await swipe();
  await expect(firstRow).not.toBeInViewport();
  expect(await top()).toBe(start);
  await expect(async () => {
    await swipe();
    expect(await top()).toBeLessThan(start);
  }).toPass();
});

test('the keyboard closes what is open on the device, and never the editor around it', async ({ page }) => {
  await openSimulator(page);
  await app(page, 'Material').click();
  const device = screenIn(page, 'Material').contentFrame();
  const button = device.getByRole('button', { name: 'Show menu' });
  await button.press('Escape');
  for (const key of ['Escape', 'Tab']) {
    await button.press('Enter');
    await device.getByRole('menuitem', { name: 'Item 1' }).press(key);
    await expect(button).toBeFocused();
  }
});

test('the device is as high as the owner wants it, and in a wide window wholly in view until then', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await openSimulator(page);
  const screen = screenIn(page, 'Widgets').first();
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
