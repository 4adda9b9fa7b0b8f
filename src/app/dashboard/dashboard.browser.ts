import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press, waitForTransition } from '../../toolkit/gallery/finger';

async function logIn(page: Page, name: string) {
  await page.getByLabel('Username').fill(name);
  await page.getByLabel('Password', { exact: true }).fill('demo');
  await page.keyboard.press('Enter');
}

/** Lets a test hold back an answer until it calls `letCome`. */
function heldBack() {
  let letCome = () => {};
  const isWanted = new Promise<void>((resolve) => {
    letCome = resolve;
  });
  return { isWanted, letCome };
}

test('a design that nobody touched arrives as it was', async ({ page, shop }) => {
  const before = await shop.saved('lumeno_blocks');
  await page.goto('/');
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
  expect(await shop.saved('lumeno_blocks')).toEqual(before);
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

  test('a message leaves the buttons at the lower edge free, on the next page too', async ({ page }) => {
    const canBePressed = (name: string) =>
      page.getByRole('button', { name, exact: true }).click({ trial: true, timeout: 10_000 });
    await page.goto('/');
    await expect(page.getByText('Shop by room').first()).toBeVisible();
    // While the site doesn't answer, the message "Updating" stays for 30 seconds.
    await page.route('/api/request', () => {});
    await press(page, 'Publish');
    await expect(page.getByText('Updating')).toBeVisible();
    await canBePressed('Blocks');
    await press(page, 'Settings');
    await canBePressed('Publish');
  });

  test('a tip opens by its picture, too', async ({ page }) => {
    await page.goto('/');
    await press(page, 'Settings');
    await press(page, 'Tips');
    const picture = page.locator('li img').first();
    await expect(picture).toBeVisible();
    await waitForTransition(page);
    // The list row covers its picture, so Playwright would refuse a plain click.
    await picture.click({ force: true });
    await expect(page.getByRole('heading', { name: 'Begin with the home page' })).toBeVisible();
  });

  test('two taps open one page, however slowly it loads', async ({ page }) => {
    await page.goto('/');
    await press(page, 'Settings');
    const { isWanted, letCome } = heldBack();
    await page.route('**/SitesListPage*.js', async (route) => {
      await isWanted;
      await route.continue();
    });
    for (const _tap of [1, 2]) await press(page, 'Sites');
    letCome();
    await press(page, 'Back');
    await press(page, 'Tips');
  });
});

test('a failed save says why, and the next one is taken', async ({ page, shop }) => {
  await page.goto('/');
  await press(page, 'Settings');
  await shop.injectFaults({ save_options: 'error' });
  await press(page, 'Publish');
  await expect(page.getByText('Unexpected response from server: (500) Internal Server Error')).toBeVisible();
  await shop.injectFaults({ save_options: 'loginPage' });
  await press(page, 'Publish');
  await expect(page.getByText('Log in to publish')).toBeVisible();
  await shop.injectFaults({ save_options: 'silent' });
  await press(page, 'Publish');
  await expect(page.getByText('The site took too long to answer.')).toBeVisible();
  await shop.injectFaults({});
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
});

test('changes that aren’t published survive a failed save, a login and another design, without a question', async ({
  page,
  shop,
}) => {
  await page.goto('/');
  await page.getByText('Shop by room').first().click();
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Every room');
  await press(page, 'Back');
  await shop.injectFaults({ save_options: 'error' });
  await press(page, 'Publish');
  await expect(page.getByText('(500)')).toBeVisible();

  await press(page, 'Settings');
  await press(page, 'Logout');
  await press(page, 'Yes');
  await press(page, 'Login');
  await logIn(page, 'demo');
  await press(page, 'Home');
  await expect(page.getByText('Every room').first()).toBeVisible();

  await shop.injectFaults({});
  await press(page, 'Settings');
  await press(page, 'Vendor Specific Designs');
  await press(page, 'Studio Marlow');
  await expect(page.getByRole('heading', { name: 'Studio Marlow' })).toBeVisible();
  await expect(page.getByText('Shop by room').first()).toBeVisible();
  await page.goBack();
  await press(page, 'Back');
  await press(page, 'Home');
  await expect(page.getByText('Every room').first()).toBeVisible();
  await press(page, 'Publish');
  await expect(page.getByText('Published', { exact: true })).toBeVisible();
  expect(JSON.stringify(await shop.saved('lumeno_blocks'))).toContain('Every room');
});

test('what is designed can be published, though the site was removed elsewhere meanwhile', async ({
  page,
  shop,
  request,
}) => {
  await page.goto('/');
  await expect(page.getByText('Shop by room').first()).toBeVisible();
  await request.post('/api/sites/forget', { data: { address: shop.address } });
  await press(page, 'Publish');
  await press(page, 'Login');
  await logIn(page, 'demo');
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
});

for (const [what, fault] of [
  ['a design that didn’t load', 'error'],
  ['an answer without a design', 'refusal'],
] as const) {
  test(`${what} is never published, and can be asked for again`, async ({ page, shop }) => {
    await shop.injectFaults({ design_app_details: fault });
    await page.goto('/');
    await expect(page.getByText('The design didn’t load')).toBeVisible();
    await press(page, 'Settings');
    await press(page, 'Publish');
    await expect(page.getByText('Nothing was saved')).toBeVisible();
    // The owner may be logged in.
    await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeHidden();
    await shop.injectFaults({});
    await press(page, 'Home');
    await press(page, 'Try again');
    await expect(page.getByText('Shop by room').first()).toBeVisible();
  });
}

test.describe('who logs in', () => {
  test.use({ user: null });

  test.beforeEach(async ({ page, shop: _ }) => {
    await page.goto('/');
    await press(page, 'Settings');
    await press(page, 'Login');
  });

  const forms = (page: Page) =>
    page.waitForRequest(
      (request) => request.url().endsWith('/api/request') && request.postDataJSON().method === 'POST',
    );

  for (const [name, body, title] of [
    ['vendor', 'vendor=21', /^Vera.*A vendor of Demo Shop/],
    ['manager', 'vendor=22', /^Demo Shop.*http/],
    ['demo', '', /^Demo Shop.*http/],
  ] as const) {
    test(`as ${name} sends "${body}" with every form from then on`, async ({ page }) => {
      await logIn(page, name);
      await expect(page.getByRole('heading', { level: 1 })).toHaveText(title);
      await press(page, 'Logout');
      const form = forms(page);
      await press(page, 'Yes');
      expect((await form).postDataJSON().body).toBe(body);
    });
  }

  test('and out again stays out, though the design comes later', async ({ page }) => {
    const { isWanted, letCome } = heldBack();
    await page.route('/api/request', async (route) => {
      const response = await route.fetch();
      if (route.request().postData()?.includes('design_app_details')) await isWanted;
      await route.fulfill({ response });
    });
    await logIn(page, 'demo');
    await press(page, 'Logout');
    await press(page, 'Yes');
    await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
    letCome();
    await expect(page.locator('.toast')).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
    await press(page, 'Publish');
    await expect(page.getByText('Log in to publish')).toBeVisible();
  });

  test('as a customer is refused and leaves no session', async ({ page, shop, request }) => {
    await logIn(page, 'customer');
    await expect(page.getByText('Login as administrator or editor or vendor')).toHaveCount(2);
    const address = `${shop.address}/wp-admin/admin-ajax.php?action=tarnwick-design_app_details`;
    const answer = await request.post('/api/request', { data: { address, method: 'POST' } });
    expect(await answer.text()).toContain('"user":""');
  });
});
