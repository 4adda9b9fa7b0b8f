import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { openThemeEditor } from '../../../designer/ownerSteps';
import { drag, middleOf } from '../../../toolkit/gallery/finger';

/** The device that the demo runs on. */
async function openDemo(page: Page) {
  await page.setViewportSize({ width: 400, height: 800 });
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Theme simulator' }).click();
  await page.getByRole('tablist', { name: 'App' }).getByRole('tab', { name: 'Material' }).click();
  return page.getByRole('tabpanel', { name: 'Material' }).locator('iframe').contentFrame();
}

test('the Material demo goes on where it was when its device is turned', async ({ page }) => {
  const device = await openDemo(page);
  const turn = () => page.getByRole('button', { name: 'Turn the device' }).click();

  const sideList = device.locator('.m3-component-list').last();
  const box = device.getByRole('checkbox', { name: 'Option 3' });
  await box.evaluate((it) => it.scrollIntoView());
  await box.press('Space');
  for (const isBeside of [true, false]) {
    await turn();
    await expect.poll(async () => (await sideList.boundingBox())!.x > 150).toBe(isBeside);
    await expect(box).toBeChecked();
    await expect(box).toBeInViewport();
  }

  const bar = device.locator('.page > .slide-in .navigation-bar');
  const rail = device.locator('.m3-demo > .slide-in .navigation-rail');
  await bar.getByRole('button', { name: 'Typography' }).click();
  await turn();
  await expect(bar).toBeHidden();
  await expect(rail.getByRole('button', { name: 'Typography' })).toHaveAttribute('aria-current', 'page');
});

test('what the Material demo opens stays on the device, and its buttons know what is open', async ({ page }) => {
  const device = await openDemo(page);
  const button = (name: string) => device.getByRole('button', { name, exact: true });
  const press = (name: string) => button(name).last().click();

  await press('About');
  await expect(device.getByText('Media size (w:428, h:926)')).toBeVisible();
  await press('Close');

  // At the lower edge, where the sheet would cover it.
  await button('Show bottom sheet').evaluate((it) => it.scrollIntoView({ block: 'end' }));
  await press('Show bottom sheet');
  const sheet = device.getByRole('dialog', { name: 'Bottom sheet' });
  const topOf = async (it: Locator) => (await it.boundingBox())!.y;
  await expect.poll(async () => (await topOf(sheet)) - (await topOf(button('Hide bottom sheet')))).toBeGreaterThan(20);

  await press('Show dialog');
  const dialog = device.getByRole('dialog', { name: 'What is a dialog?' });
  await expect(dialog).toBeInViewport({ ratio: 1 });
  await press('Dismiss');
  await expect(dialog).toHaveCount(0);
  await expect(sheet).toBeVisible();

  await press('Show full-screen dialog');
  await press('Close');
  // Until it has left, nothing below it can be touched.
  await expect(device.locator('[data-leaving]')).toHaveCount(0);
  await expect(button('Hide bottom sheet')).toBeVisible();

  await drag(page, await middleOf(device.locator('.bottom-panel-handle')), { x: 0, y: 160 });
  await expect(sheet).toHaveCount(0);
  await expect(button('Show bottom sheet')).toBeVisible();
});
