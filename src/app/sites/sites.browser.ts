import type { Page, Request } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';

async function openSites(page: Page) {
  await page.goto('/');
  await press(page, 'Settings');
  await page.getByRole('button', { name: 'Sites' }).click();
}

async function addSite(page: Page, address: string) {
  await press(page, 'Add Site');
  await page.getByLabel('Site Url').fill(address);
  await press(page, 'Add Account');
}

/** Fills in the login page that follows a new site's address, and waits for the shop's home page. */
async function logIn(page: Page) {
  await page.getByRole('textbox', { name: 'Username' }).fill('demo');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo');
  await press(page, 'Login');
  await expect(page.getByText('Shop by room').first()).toBeVisible();
}

/** Finds a shop's radio button. Demo shops take their names from their addresses. */
const radio = (page: Page, address: string) =>
  page.getByRole('radio', { name: address.replace(/.*demo-shop-/, 'Demo Shop '), exact: true });

/** What a request to the host asks of a site; undefined for other requests. */
const asked = (request: Request) => (request.url().endsWith('/api/request') ? request.postDataJSON() : undefined);

test('of two shops each keeps its own page, however late one answers', async ({ page, shop }) => {
  const other = `${shop.address}-other`;
  await openSites(page);
  await page.getByRole('button', { name: 'Add Site' }).click();
  await press(page, 'Add Account');
  await expect(page.getByText('Please enter site url')).toBeVisible();
  await page.getByLabel('Site Url').press('End');
  await page.keyboard.insertText(`${other}/`);
  await press(page, 'Add Account');
  await logIn(page);
  await expect(page.getByRole('heading', { name: other })).toBeVisible();
  await openSites(page);
  await expect(radio(page, other)).toBeChecked();
  const accounts = await page.evaluate(() => JSON.parse(localStorage.getItem('accounts')!));
  expect(accounts).toMatchObject([
    { url: shop.address, selected: false },
    { url: other, selected: true },
  ]);

  await shop.injectFaults({ design_app_details: 'late' });
  const late = page.waitForResponse((answer) => asked(answer.request())?.address.startsWith(`${shop.address}/`));
  await radio(page, shop.address).check();
  await radio(page, other).check();
  await late;
  await press(page, 'Back');
  await press(page, 'Home');
  await expect(page.getByRole('heading', { name: other })).toBeVisible();
  await expect(page.getByText('Shop by room').first()).toBeVisible();
  const save = page.waitForRequest((request) => asked(request)?.address.endsWith('save_options'));
  await press(page, 'Publish');
  expect(asked(await save).address).toContain(`${other}/`);
});

test('all devices show the same shops, also a browser that has emptied its storage, and each works on its own', async ({
  page,
  shop,
  browser,
  baseURL,
}) => {
  const other = `${shop.address}-other`;
  await openSites(page);
  await addSite(page, other);
  await logIn(page);
  await openSites(page);
  await expect(radio(page, other)).toBeChecked();

  const phone = await (await browser.newContext({ baseURL })).newPage();
  await openSites(phone);
  await expect(radio(phone, other)).toBeChecked();
  await radio(phone, shop.address).check();
  await phone.evaluate(() => localStorage.clear());
  await openSites(phone);
  await expect(radio(phone, shop.address)).toBeVisible();

  await addSite(phone, `${shop.address}-third`);
  await logIn(phone);
  await openSites(phone);
  await expect(radio(phone, `${shop.address}-third`)).toBeChecked();
  await page.evaluate(() => dispatchEvent(new Event('focus')));
  await expect(page.getByRole('radio')).toHaveCount(3);
  await expect(radio(page, other)).toBeChecked();
  await phone.context().close();
});

test('what is wrong with an address or a password stands below it until it is changed, and the shop stays', async ({
  page,
  shop,
  baseURL,
}) => {
  const isTold = async (label: string, problem: string) => {
    const field = page.getByRole('textbox', { name: label });
    await expect(field).toHaveAccessibleDescription(problem);
    await expect(field).toBeFocused();
    await field.press('End');
    await field.pressSequentially('x');
    await expect(field).toHaveAccessibleDescription('');
  };
  await openSites(page);
  await addSite(page, `${baseURL}/nothing`);
  await isTold(
    'Site Url',
    'The plug-in didn’t answer at this address. Is it switched on there, and the platform right?',
  );
  await press(page, 'Back');
  await expect(radio(page, shop.address)).toBeChecked();

  await addSite(page, `${shop.address}-other`);
  await page.getByRole('textbox', { name: 'Username' }).fill('demo');
  await press(page, 'Login');
  await isTold('Password', 'Please enter password');
  await press(page, 'Login');
  await isTold('Password', 'The username or the password is wrong.');
});

test('who adds a shop that they have lands in it, with what they have changed there', async ({ page, shop }) => {
  await page.goto('/');
  await page.getByText('Shop by room').first().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Every room');
  await openSites(page);
  await addSite(page, `${shop.address.replace('localhost', 'LOCALHOST')}/index.php`);
  await expect(page.getByText('Every room').first()).toBeVisible();
  await openSites(page);
  await expect(page.getByRole('radio')).toHaveCount(1);
});

test('a shop that moves to another address is found there, and unpublished changes with it', async ({ page, shop }) => {
  await page.goto('/');
  await page.getByText('Shop by room').first().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Every room');
  await press(page, 'Back');
  await shop.injectFaults({ '*': 'redirect' });
  await page.reload();
  await expect(page.getByText(`The shop has moved to ${shop.address}/moved`)).toBeVisible();
  await expect(page.getByText('Every room').first()).toBeVisible();
  await openSites(page);
  await expect(page.getByRole('main', { name: 'Sites' }).getByText(`${shop.address}/moved`)).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(1);
});

test('Escape leads back page by page, and no tooltip keeps it', async ({ page, shop: _ }) => {
  await openSites(page);
  await page.getByRole('button', { name: 'Add Site' }).press('Enter');
  await expect(page.getByLabel('Site Url')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Add Site' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Sites' })).toBeFocused();
});
