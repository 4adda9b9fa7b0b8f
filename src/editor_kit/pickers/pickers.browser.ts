import { expect, test } from '../../../demo_shop/browserTest';
import { press, tapTarget } from '../../toolkit/gallery/finger';

// Three pictures stand side by side.
test.use({ viewport: { width: 400, height: 800 } });

test('among pictures the arrow keys go where they point, and Enter takes the one they reach', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [{ blockType: 'bannerSlider', title: 'Spring', children: [{}] }]);
  await page.goto('/');
  await tapTarget(page, 'Banner Slider, Spring').click();
  await page.getByRole('tab', { name: 'Settings' }).click();
  for (const name of ['Children', 'Untitled', 'Image']) await press(page, name);
  await page.getByRole('radio', { name: 'products/mushroom-lamp' }).focus();
  for (const key of ['ArrowDown', 'ArrowRight', 'Enter']) await page.keyboard.press(key);
  await expect(page.locator('.carousel img[src*="french-press"]').last()).toBeVisible();
});
