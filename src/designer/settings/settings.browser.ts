import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { expectFreeOfToast, press } from '../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../ownerSteps';

async function openAppSettings(page: Page) {
  await page.goto('/');
  await openTile(page, 'Settings');
  await page.getByRole('main').getByRole('button', { name: 'Settings', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Settings', exact: true })).toBeVisible();
}

/** The values of all switches and text fields on the page, by their labels. */
const valuesOn = (page: Page) =>
  page.evaluate(() => {
    const main = [...document.querySelectorAll('[data-opened]')].at(-1)!;
    const fields = [...main.querySelectorAll<HTMLInputElement>('.page-body :is([role=switch], [type=text])')];
    return Object.fromEntries(
      fields.map((field) => {
        const label = field.getAttribute('aria-labelledby')?.split(' ')[0] ?? field.labels?.[0]?.id ?? '';
        return [document.getElementById(label)?.textContent, field.role === 'switch' ? field.checked : field.value];
      }),
    );
  });

test('whatever is switched or typed is there again after it was saved', async ({ page, shop }) => {
  test.slow();
  // Every switch is off at the start except "Catalogue Mode", which hides other rows.
  await shop.save('lumeno_settings', { catalogueMode: true, productRatings: false, homePageProducts: false });
  await openAppSettings(page);
  const changed = new Set<string>();
  for (;;) {
    const [next] = Object.entries(await valuesOn(page)).filter(([name]) => !changed.has(name));
    if (!next) break;
    const [name, value] = next;
    changed.add(name);
    if (typeof value === 'boolean') await page.getByRole('switch', { name, exact: true }).click();
    else await page.getByRole('textbox', { name, exact: true }).fill(String(changed.size % 10));
  }
  expect(changed.size).toBe(30 + 7 + 1);
  const values = await valuesOn(page);
  // "Catalogue Mode" was on at the start, and "Custom Location" switches "Google Map Location" off.
  expect(Object.keys(values).filter((name) => values[name] === false)).toEqual([
    'Catalogue Mode',
    'Google Map Location',
  ]);
  await backTo(page, 'Site Settings');
  await save(page);
  await openAppSettings(page);
  expect(await valuesOn(page)).toEqual(values);
});

test('the app and "Save" stay in reach beside its settings, until one of them needs a phone of its own', async ({
  page,
  shop: _,
}) => {
  await openAppSettings(page);
  await page.getByRole('switch', { name: 'Catalogue Mode' }).click();
  await save(page);
  await expectFreeOfToast(page, page.getByRole('button', { name: 'Save', exact: true }));
  await press(page, 'Products Settings');
  await expect(page.locator('.shop-app')).toBeVisible();
  await press(page, 'Related Products');
  await expect(page.getByText('Sample Products')).toBeVisible();
});

test('“Save” beside a half-filled location says what it lacks, and saves it once that is there', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_settings', { multiVendor: true, geoLocation: true, customLocation: true });
  await openAppSettings(page);
  await press(page, 'Add locations');
  await press(page, 'Add');
  await page.getByLabel('Enter Name').fill('Berlin');
  await press(page, 'Save');
  await expect(page.getByText('Please enter Address')).toBeVisible();
  await expect(page.getByLabel('Enter Address')).toBeFocused();
  expect(await shop.saved('lumeno_settings')).not.toHaveProperty('locations');
  for (const name of ['Address', 'PinCode', 'Latitude', 'Longitude']) await page.getByLabel(`Enter ${name}`).fill('1');
  await save(page);
  expect(await shop.saved('lumeno_settings')).toMatchObject({ locations: [{ name: 'Berlin' }] });
});

test('the template for product pages is named until it is removed', async ({ page, shop }) => {
  await shop.save('qvx_my_blocks', [{ name: 'Spring' }, { name: 'Summer' }]);
  await shop.save('lumeno_settings', { productPageLayoutId: '0' });
  await openAppSettings(page);
  const name = page.getByText('My Template: Spring');
  await expect(name).toBeVisible();
  await press(page, 'Remove Product page layout');
  await expect(name).toHaveCount(0);
});

test('the look of the tabs is saved with all settings, as the app reads it', async ({ page, shop }) => {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Tab Bar');
  const indicator = page.locator('.tab-bar-preview .tab-indicator');
  await page.getByRole('switch', { name: 'Label Indicator Size' }).click();
  await page.getByRole('textbox', { name: 'Indicator Weight' }).fill('7');
  await expect(indicator).toHaveCSS('height', '7px');
  await expect(page.locator('.tab-bar-preview .tab-label').first().locator('.tab-indicator')).toBeVisible();
  await backTo(page, 'Site Settings');
  await save(page);
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    bottomTabBarStyle: { indicatorWeight: 7, labelPadding: 6, tabBarIndicatorSize: 'TabBarIndicatorSize.label' },
  });
});

test('a private key of several lines is masked and reaches the site whole, before the settings', async ({
  page,
  shop,
}) => {
  const key = 'first line\nsecond line\nthird line';
  const sent: string[] = [];
  page.on('request', (request) => {
    const option = /\\"option\\":\\"(\w+)/.exec(request.postData() ?? '')?.[1];
    if (option) sent.push(option);
  });
  await openAppSettings(page);
  await press(page, 'Firebase');
  const field = page.getByLabel('Private Key', { exact: true });
  await field.fill(key);
  await expect(field).toHaveCSS('-webkit-text-security', 'disc');
  await press(page, 'Show Private Key');
  await expect(field).toHaveCSS('-webkit-text-security', 'none');
  await page.getByLabel('Firebase Dynamic Links URL prefix').fill('https://links.example');
  await save(page);
  await expect.poll(() => sent).toEqual(['qvx_firebase', 'lumeno_settings']);
  expect(await shop.saved('qvx_firebase')).toMatchObject({ privateKey: key });
  await expect.poll(() => shop.saved('lumeno_settings')).toMatchObject({ dynamicLink: 'https://links.example' });
  await shop.injectFaults({ save_options: 'error' });
  await press(page, 'Save');
  await expect(page.getByText('Saving the push settings failed.')).toBeVisible();
  await expect(page.getByText('Saving the settings failed.')).toBeVisible();
});

test('a login that “Save” asks for on the way saves the page’s both documents', async ({ page, shop }) => {
  await openAppSettings(page);
  await press(page, 'Firebase');
  await page.getByLabel('Sender ID').fill('123456789012');
  await page.getByLabel('Firebase Dynamic Links URL prefix').fill('https://links.example');
  await page.request.post('/api/sessions/end', { data: { address: shop.address } });
  await press(page, 'Save');
  await press(page, 'Login');
  await page.getByLabel('Username').fill('demo');
  await page.getByLabel('Password', { exact: true }).fill('demo');
  await page.keyboard.press('Enter');
  await expect.poll(() => shop.saved('qvx_firebase')).toMatchObject({ senderID: '123456789012' });
  await expect.poll(() => shop.saved('lumeno_settings')).toMatchObject({ dynamicLink: 'https://links.example' });
});

test('push settings that were left unsaved go with all other settings', async ({ page, shop }) => {
  await openAppSettings(page);
  await press(page, 'Firebase');
  await page.getByLabel('Sender ID').fill('123456789012');
  await backTo(page, 'Site Settings');
  await save(page);
  await expect.poll(() => shop.saved('qvx_firebase')).toMatchObject({ senderID: '123456789012' });
});

test('order statuses are the site’s own, and asked for again when they didn’t come', async ({ page, shop }) => {
  await openAppSettings(page);
  await press(page, 'Orders');
  await shop.injectFaults({ order_statuses: 'error' });
  await press(page, 'Cancel Order');
  await expect(page.getByText('The list didn’t load')).toBeVisible();
  await shop.injectFaults({});
  await press(page, 'Try again');
  for (const name of ['On hold', 'Processing', 'Completed', 'Completed']) {
    await page.getByRole('checkbox', { name, exact: true }).click();
  }
  await page.goBack();
  await expect(page.getByText('Enable cancel order for orders')).toContainText('wc-on-hold, wc-processing');
  await backTo(page, 'Site Settings');
  await save(page);
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    orderSettings: { cancelOrderStatus: ['wc-on-hold', 'wc-processing'], refundOrderStatus: [] },
  });
});

test('a dialling code is found by its country, in that country’s own words too', async ({ page, shop: _ }) => {
  await openAppSettings(page);
  await press(page, 'Default Country Code');
  await expect(page.getByRole('option', { selected: true }).first()).toHaveText('Canada+1');
  await page.getByRole('searchbox').fill('deutsch');
  await page.getByRole('option', { name: 'Germany' }).click();
  await expect(page.getByRole('button', { name: 'Default Country Code' })).toHaveAccessibleDescription('+49');
});

test('each tab of the post list shows its own values, and the posts that they are for', async ({ page, shop: _ }) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Post List Settings');
  const top = page.getByRole('textbox', { name: 'Top' });
  await top.fill('24');
  const banner = page.getByText('Five lamps are better than one');
  await expect(banner).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Margin' }).click();
  await expect(top).toHaveValue('0.0');
  await page.getByRole('tab', { name: 'Padding' }).click();
  await expect(top).toHaveValue('24.0');
  await page.getByRole('tab', { name: 'Style' }).click();
  await page.getByRole('switch', { name: 'First Post As Banner' }).click();
  await expect(banner).toBeInViewport();
});
