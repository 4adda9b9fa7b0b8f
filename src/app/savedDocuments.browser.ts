import type { Page } from '@playwright/test';
import { expect, test } from '../../demo_shop/browserTest';
import { press } from '../toolkit/gallery/finger';

const firstTitle = 'Shop by room';
/** On the phone; a wide window also lists the blocks beside it. */
const heading = (page: Page, title: string) => page.getByText(title, { exact: true }).first();
const dialog = (page: Page) => page.getByRole('dialog', { name: 'Which version stays?' });

async function openHome(page: Page, title = firstTitle) {
  await page.goto('/');
  await expect(heading(page, title)).toBeVisible();
}

async function rename(page: Page, title: string, from = firstTitle) {
  await heading(page, from).click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill(title);
  await press(page, 'Back');
  await expect(page.locator('.stacked-view')).toHaveCount(1);
  await expect(heading(page, title)).toBeVisible();
}

async function publish(page: Page) {
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
}

async function logIn(page: Page, name: string) {
  await press(page, 'Login');
  await page.getByLabel('Username').fill(name);
  await page.getByLabel('Password', { exact: true }).fill('demo');
  await page.keyboard.press('Enter');
}

const savedText = async (shop: { saved(option: string): Promise<unknown> }) =>
  JSON.stringify(await shop.saved('lumeno_blocks'));

test('what an ended tab had changed comes back, and can be published or discarded', async ({ page, context, shop }) => {
  await openHome(page);
  await rename(page, 'Every room');
  await page.waitForTimeout(1000);
  const devtools = await context.newCDPSession(page);
  devtools.send('Page.crash').catch(() => {});

  const next = await context.newPage();
  await openHome(next, 'Every room');
  await expect(next.getByText('Your changes are back')).toBeVisible();
  await publish(next);
  await expect(next.getByText('Your changes are back')).toBeHidden();
  expect(await savedText(shop)).toContain('Every room');

  await rename(next, 'No room', 'Every room');
  await next.reload();
  await press(next, 'Discard');
  await expect(heading(next, 'Every room')).toBeVisible();
  await next.waitForTimeout(1000);
  await next.reload();
  await expect(heading(next, 'Every room')).toBeVisible();
  await expect(next.getByText('Your changes are back')).toBeHidden();
});

test('an older window replaces nothing: it shows the newer page, or asks where it has changes of its own', async ({
  page,
  context,
  shop,
}) => {
  const [idle, busy] = [await context.newPage(), await context.newPage()];
  for (const each of [page, idle, busy]) await openHome(each);
  await rename(page, 'Newest');
  await publish(page);

  await press(idle, 'Publish');
  await expect(heading(idle, 'Newest')).toBeVisible();
  expect(await savedText(shop)).toContain('Newest');

  await rename(busy, 'Mine');
  await press(busy, 'Publish');
  await dialog(busy).getByRole('button', { name: 'Keep mine' }).click();
  await expect(busy.getByText('Published')).toBeVisible();
  expect(await savedText(shop)).toContain('Mine');

  await rename(page, 'Older', 'Newest');
  await press(page, 'Publish');
  await dialog(page).getByRole('button', { name: 'Take the newer one' }).click();
  await expect(dialog(page)).toBeHidden();
  await expect(heading(page, 'Mine')).toBeVisible();
  expect(await savedText(shop)).toContain('Mine');
});

test('a second "Publish" during a slow first one arrives last', async ({ page, shop }) => {
  await openHome(page);
  await rename(page, 'First');
  await shop.behave({ save_options: 'late' });
  await press(page, 'Publish');
  await rename(page, 'Second', 'First');
  await shop.behave({});
  await press(page, 'Publish');
  await expect.poll(() => savedText(shop)).toContain('Second');
  await page.waitForTimeout(2000);
  expect(await savedText(shop)).toContain('Second');
});

test('a block that is open during a login stays the page’s own', async ({ page, shop }) => {
  await openHome(page);
  await page.request.post('/api/sessions/end', { data: { address: shop.address } });
  await press(page, 'Publish');
  await heading(page, firstTitle).click();
  await logIn(page, 'demo');
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('After the login');
  await press(page, 'Back');
  await publish(page);
  expect(await savedText(shop)).toContain('After the login');
});

test('a vendor who logs in after the owner publishes a page of their own, and the owner’s changes wait', async ({
  page,
  shop,
}) => {
  await openHome(page);
  await rename(page, 'The owner’s');
  const changeUser = async (name: string) => {
    await press(page, 'Settings');
    await press(page, 'Logout');
    await press(page, 'Yes');
    await logIn(page, name);
    await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
    await press(page, 'Home');
  };
  await changeUser('vendor');
  await expect(heading(page, firstTitle)).toBeVisible();
  await publish(page);
  expect(await savedText(shop)).not.toContain('The owner’s');
  await changeUser('demo');
  await expect(heading(page, 'The owner’s')).toBeVisible();
});

test('a refusal under the status of success isn’t taken for one', async ({ page, shop }) => {
  await openHome(page);
  await rename(page, 'Every room');
  await shop.behave({ save_options: 'false' });
  await press(page, 'Publish');
  await expect(page.getByText('The site didn’t take the home page.')).toBeVisible();
  await shop.behave({});
  await publish(page);
  expect(await savedText(shop)).toContain('Every room');
});
