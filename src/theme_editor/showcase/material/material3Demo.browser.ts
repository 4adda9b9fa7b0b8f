import type { Locator } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { openThemeEditor } from '../../../designer/ownerSteps';
import { drag, middleOf } from '../../../toolkit/gallery/finger';

test('what the Material demo opens stays on the device, and its buttons know what is open', async ({ page }) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Theme simulator' }).click();
  await page.getByRole('tablist', { name: 'App' }).getByRole('tab', { name: 'Material' }).click();
  const device = page.getByRole('tabpanel', { name: 'Material' }).locator('iframe').contentFrame();
  const button = (name: string) => device.getByRole('button', { name, exact: true });
  const press = (name: string) => button(name).last().click();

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
  await expect(device.getByRole('main', { name: 'Full-screen dialog' })).toHaveCount(0);
  await expect(button('Hide bottom sheet')).toBeVisible();

  await drag(page, await middleOf(device.locator('.bottom-panel-handle')), { x: 0, y: 80 });
  await expect(sheet).toHaveCount(0);
  await expect(button('Show bottom sheet')).toBeVisible();
});
