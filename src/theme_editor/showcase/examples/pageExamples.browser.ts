import { expect, test } from '../../../../demo_shop/browserTest';
import { openThemeEditor } from '../../../designer/ownerSteps';
import { press } from '../../../toolkit/gallery/finger';

test('a splash page has the whole screen until it closes, also by Back', async ({ page }) => {
  const isFullScreen = () => page.evaluate(() => document.fullscreenElement !== null);
  await page.setViewportSize({ width: 400, height: 800 });
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Page examples' }).click();
  const splash = page.getByRole('main', { name: 'Splash' });
  for (const leave of [() => splash.click({ position: { x: 10, y: 10 } }), () => page.goBack()]) {
    await press(page, 'Splash page demo 2');
    await expect.poll(isFullScreen).toBe(true);
    await leave();
    await expect(splash).toBeHidden();
    await expect.poll(isFullScreen).toBe(false);
  }
});
