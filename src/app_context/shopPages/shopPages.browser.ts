import type { Page } from '@playwright/test';
import { expect, type TestShop, test } from '../../../demo_shop/browserTest';
import { press, tapTarget, waitForTransition } from '../../toolkit/gallery/finger';

test('a picture that is uploaded in the shop’s own library is the first that a banner can have', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [{ blockType: 'bannerGrid', title: 'Lamps', children: [{ title: 'Desk' }] }]);
  await page.goto('/');
  await tapTarget(page, 'Banner Grid, Lamps').click();
  for (const name of ['Desk', 'Image', 'Upload']) await press(page, name);
  await waitForTransition(page);
  const library = page.frameLocator('iframe[title="Your shop"]');
  await expect(page.getByRole('heading', { name: /Media library/ })).toBeVisible();
  const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  await library.getByLabel(/Pictures/).setInputFiles({ name: 'new-lamp.png', mimeType: 'image/png', buffer });
  await library.getByRole('button', { name: 'Upload' }).click();
  await expect(library.getByRole('heading', { name: 'Uploaded' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('radio').first()).toHaveAccessibleName(/new-lamp/);
});

test('links of an HTML block stay in the editor where they lead to the shop, which is left by Back', async ({
  page,
  context,
  shop,
}) => {
  await context.route('https://elsewhere.example/**', (route) => route.fulfill({ body: 'Elsewhere' }));
  const html = `<a href="${shop.address}/">Our shop</a> <a href="https://elsewhere.example/">Our friends</a>`;
  await shop.save('lumeno_blocks', [{ blockType: 'htmlList', title: 'Links', children: [{ description: html }] }]);
  await page.goto('/');
  const [friends] = await Promise.all([context.waitForEvent('page'), page.getByText('Our friends').click()]);
  await expect(friends.getByText('Elsewhere')).toBeVisible();
  expect(await friends.evaluate(() => opener)).toBeNull();

  await page.getByText('Our shop').click();
  await waitForTransition(page);
  const frame = page.frameLocator('iframe[title="Your shop"]');
  await frame.getByRole('link', { name: 'Delivery' }).click();
  await expect(page.getByRole('heading', { name: /^Delivery/ })).toBeVisible();
  await press(page, 'Previous page');
  await expect(page.getByRole('heading', { name: /^Delivery/ })).toBeHidden();
  await expect(frame.getByRole('link', { name: 'Delivery' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Previous page' })).toBeHidden();

  // The browser's Back returns through the visited pages, also after one was reloaded.
  const back = () => page.evaluate(() => history.back());
  await frame.getByRole('link', { name: 'Delivery' }).click();
  await expect(page.getByRole('heading', { name: /^Delivery/ })).toBeVisible();
  await frame.locator('body').evaluate((body) => {
    body.id = 'before';
  });
  await press(page, 'Reload');
  await expect(frame.locator('body:not(#before)')).toContainText('Delivery');
  await back();
  await expect(page.getByRole('heading', { name: /^Delivery/ })).toBeHidden();
  await expect(frame.getByRole('link', { name: 'Delivery' })).toBeVisible();
  await back();
  await expect(page.getByText('Our shop')).toBeVisible();
  await expect(page.locator('iframe[title="Your shop"]')).toHaveCount(0);
});

test('pages of the shop that were closed take no press of Back', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', [{ blockType: 'bannerGrid', title: 'Lamps', children: [{ title: 'Desk' }] }]);
  await page.goto('/');
  await tapTarget(page, 'Banner Grid, Lamps').click();
  await press(page, 'Desk');
  await press(page, 'Upload Image');
  await waitForTransition(page);
  const frame = page.frameLocator('iframe[title="Your shop"]');
  for (const name of ['Delivery', 'About us']) {
    await frame.getByRole('link', { name }).click();
    await expect(page.getByRole('heading', { name: new RegExp(`^${name}`) })).toBeVisible();
  }
  // The editor has to ignore malformed messages from scripts of the shop.
  await frame.locator('body').evaluate(() => parent.postMessage({ address: 'nowhere' }, '*'));
  await press(page, 'Close');
  await expect(page.locator('iframe[title="Your shop"]')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Upload Image' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('button', { name: 'Upload Image' })).toBeHidden();
});

/** Opens the shop's own library without a login, and logs in there. */
async function logInAtShop(page: Page, shop: TestShop, name: string) {
  await shop.save('lumeno_blocks', [{ blockType: 'bannerGrid', title: 'Lamps', children: [{ title: 'Desk' }] }]);
  await page.request.post('/api/sessions/end', { data: { address: shop.address } });
  await page.goto('/');
  await tapTarget(page, 'Banner Grid, Lamps').click();
  await press(page, 'Desk');
  await press(page, 'Upload Image');
  await waitForTransition(page);
  const frame = page.frameLocator('iframe[title="Your shop"]');
  await frame.getByLabel(/user/i).fill(name);
  await frame.getByLabel(/password/i).fill('demo');
  await frame.getByRole('button').click();
  await expect(frame.getByRole('heading', { name: 'Media library' })).toBeVisible();
  await press(page, 'Close');
}

test('whoever logs in on the shop’s page is logged in in the editor', async ({ page, shop }) => {
  await logInAtShop(page, shop, 'demo');
  await press(page, 'Title');
  await page.getByRole('textbox', { name: 'Title' }).fill('Reading');
  await press(page, 'Publish');
  await expect(async () => {
    expect(await shop.saved('lumeno_blocks')).toMatchObject([{ children: [{ title: 'Reading' }] }]);
  }).toPass();
});

test('a vendor who logs in on the shop’s page sees their own design, and no page of the shop’s', async ({
  page,
  shop,
}) => {
  await logInAtShop(page, shop, 'vendor');
  await expect(page.getByText('A vendor of')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Upload Image' })).toBeHidden();
});

test('a script that leads to another site is stopped by older browsers, too, and Back leads to its page again', async ({
  page,
  context,
  shop,
  pageErrors,
}) => {
  await context.addInitScript(() => Reflect.deleteProperty(window, 'navigation'));
  const html = `<a href="${shop.address}/">Our shop</a>`;
  await shop.save('lumeno_blocks', [{ blockType: 'htmlList', title: 'Links', children: [{ description: html }] }]);
  await page.goto('/');
  await page.getByText('Our shop').click();
  await waitForTransition(page);
  const frame = page.frameLocator('iframe[title="Your shop"]');
  await expect(frame.getByRole('link', { name: 'Delivery' })).toBeVisible();
  await frame.locator('body').evaluate(() => {
    location.href = 'https://elsewhere.example/pay';
  });
  await expect(page.getByText('elsewhere.example')).toBeVisible();
  await press(page, 'Previous page');
  await expect(page.getByText('elsewhere.example')).toBeHidden();
  await expect(frame.getByRole('link', { name: 'Delivery' })).toBeVisible();
  expect(pageErrors.splice(0)).toEqual([expect.stringContaining('frame-src')]);
});
