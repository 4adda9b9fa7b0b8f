import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { backTo, deleteEntry, openTile, pressRow, save } from '../ownerSteps';

test('a group of the side menu is added, named, and saved with all settings', async ({ page, shop }) => {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Menu');
  await page.getByRole('switch', { name: 'Enable Menu' }).click();
  await press(page, 'Menu Groups');
  await press(page, 'Add');
  await press(page, 'ADD');
  await expect(page.getByText('Please enter Group Title')).toBeVisible();
  await page.getByLabel('Enter Group Title').fill('Rooms');
  await press(page, 'Group Type');
  await page.getByRole('menu').getByText('Categories', { exact: true }).click();
  await expect(page.locator('.menu-preview-group').last().getByText('Living')).toBeInViewport();
  await press(page, 'ADD');
  await expect(page.getByRole('button', { name: 'Rooms', exact: true })).toBeVisible();
  await backTo(page, 'Site Settings');
  await save(page);
  const saved = (await shop.saved('lumeno_settings')) as { appBarStyle: object; menuGroup: object[] };
  expect(saved.appBarStyle).toMatchObject({ drawer: true });
  expect(saved.menuGroup.at(-1)).toEqual({
    type: 'Categories',
    showTitle: true,
    subTitle: null,
    title: 'Rooms',
    menuItems: [],
  });
});

test('the vendors’ app has menus of its own, also where nothing was ever saved', async ({ page, shop }) => {
  await shop.save('qvx_vendor_settings', {});
  await page.goto('/');
  await openTile(page, 'Vendor App');
  await pressRow(page, 'Settings');
  await press(page, 'Account');
  await press(page, 'Groups');
  await press(page, 'Add');
  await page.getByLabel('Enter Group Title').fill('Orders');
  // Adding a group with its first item takes these taps and no others.
  for (const name of ['ADD', 'Add', 'Link', 'Vendor Orders', 'ADD']) {
    if (name === 'Link') await page.getByLabel('Enter Item Title').fill('New ones');
    await press(page, name);
  }
  await backTo(page, 'Vendor App Settings');
  await save(page);
  expect(await shop.saved('qvx_vendor_settings')).toMatchObject({
    editOrder: true,
    account: {
      enable: true,
      menuGroup: [{ title: 'Orders', type: null, menuItems: [{ title: 'New ones', linkType: 'vendorOrders' }] }],
    },
    menu: { enable: true, menuGroup: [] },
  });
});

test('the account page has colours and links, which are stored as they were typed', async ({ page, shop }) => {
  const before = (await shop.saved('lumeno_settings')) as { accountTheme: { light: object; dark: object } };
  await page.goto('/');
  await openTile(page, 'Settings');
  await pressRow(page, 'Account');
  await page.getByRole('switch', { name: 'Enable Custom Account' }).click();
  await press(page, 'Account Theme');
  await press(page, 'Icon Color');
  await page.getByLabel('Color code').fill('#FF0000');
  await press(page, 'OK');
  await page.goBack();
  await press(page, 'Social Link');
  await page.getByRole('switch', { name: 'Enable Social Links' }).click();
  const link = "javascript:document.title='x'";
  await page.getByLabel('Facebook Link').fill(link);
  const title = await page.title();
  await press(page, 'Facebook');
  expect(await page.title()).toBe(title);
  expect(page.context().pages()).toHaveLength(1);
  await backTo(page, 'Site Settings');
  await save(page);
  const { light, dark } = before.accountTheme;
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    customAccount: true,
    accountTheme: { light: { ...light, hintColor: '0xffff0000' }, dark },
    accountSocialLink: true,
    menuSocialLink: false,
    socialLink: { facebook: link },
  });
});

test('by night, the colours of a menu are edited and viewed in the light app, and a line says so', async ({ page }) => {
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Menu');
  await press(page, 'Menu Theme');
  await expect(page.getByText('These are the colors of the light app.')).toBeVisible();
  await press(page, 'View');
  const phone = page.locator('.page', { has: page.getByRole('heading', { name: 'View' }) }).locator('.menu-preview');
  await expect(phone).toHaveCSS('color-scheme', 'light');
});

test('the links of a menu open in a window that knows nothing of the editor, and scripts don’t run', async ({
  page,
  shop,
  baseURL,
}) => {
  const socialLink = { facebook: 'javascript:document.title="x"', instagram: `${baseURL}/` };
  await shop.save('lumeno_settings', { menuSocialLink: true, socialLink });
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Menu');
  const title = await page.title();
  await press(page, 'Facebook');
  const [opened] = await Promise.all([page.waitForEvent('popup'), press(page, 'Instagram')]);
  await opened.waitForURL(socialLink.instagram);
  expect(await opened.evaluate(() => opener)).toBeNull();
  expect(await page.title()).toBe(title);
  expect(page.context().pages()).toHaveLength(2);
});

test('the form of an item closes when a colleague has put another one in its place, which stays theirs', async ({
  page,
  colleague,
  shop,
}) => {
  // A new item has the same settings, so that nothing but the title tells them apart.
  const menuItems = [{ title: 'Chat', linkId: '0', parent: null, iconStyle: {} }];
  await shop.save('lumeno_settings', { menuGroup: [{ title: 'Contact', menuItems }] });
  for (const each of [page, colleague]) {
    await each.goto('/');
    await openTile(each, 'Settings');
    for (const name of ['Menu', 'Menu Groups', 'Contact']) await press(each, name);
  }
  await page.getByRole('list', { name: 'Entries' }).getByRole('button', { name: 'Chat', exact: true }).click();
  const form = page.getByLabel('Enter Item Title');
  await expect(form).toHaveValue('Chat');

  await deleteEntry(colleague, 'Chat');
  await press(colleague, 'Yes');
  await press(colleague, 'Add');
  await colleague.getByLabel('Enter Item Title').fill('Call us');
  await press(colleague, 'ADD');
  await save(colleague);

  await press(page, 'Save');
  await expect(page.getByRole('list', { name: 'Entries' })).toContainText('Call us');
  await expect(form).toBeHidden();
});
