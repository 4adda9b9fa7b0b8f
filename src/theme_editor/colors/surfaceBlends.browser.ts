import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor } from '../../designer/ownerSteps';

test.use({ viewport: { width: 360, height: 800 } });

test('a narrow panel has buttons for the main blend modes, and a tap beside them tries the others, too', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Surface blends' }).click();
  const buttons = page.getByRole('group', { name: 'Surface blend modes' }).getByRole('button');
  const pressed = buttons.and(page.locator('[aria-pressed=true]'));
  await expect(buttons).toHaveCount(6);

  await buttons.nth(0).click();
  await expect(page.getByText('Level blends')).toBeVisible();
  await buttons.nth(4).click();
  await expect(page.getByText('Level surface and background, low scaffold')).toBeVisible();

  for (const selected of [1, 0, 0]) {
    await page.getByRole('button', { name: 'Next surface blend mode' }).click({ position: { x: 24, y: 24 } });
    await expect(pressed).toHaveCount(selected);
  }
  await page.setViewportSize({ width: 480, height: 800 });
  await expect(buttons).toHaveCount(9);
  await expect(pressed).toHaveCount(1);
});
