import { test } from '../../../demo_shop/browserTest';
import { openTile } from '../../designer/ownerSteps';
import { expectFreeOfToast, press } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 } });

test('on a phone a message covers no button, of the colour picker or behind it', async ({ page, shop: _ }) => {
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'Light Theme Colors');
  await press(page, 'Background color');
  await press(page, 'Copy');
  for (const name of ['Paste', 'Cancel', 'OK'])
    await expectFreeOfToast(page, page.getByRole('button', { name, exact: true }));
  await press(page, 'Cancel');
  await expectFreeOfToast(page, page.locator('.page-side .list-tile-press').last());
});
