import type { Page } from '@playwright/test';
import { expect, test } from '../../demo_shop/browserTest';
import { look, press } from '../toolkit/gallery/finger';

/** From the tab with everything that concerns the shop. */
async function openTile(page: Page, name: string) {
  await press(page, 'Settings');
  await page.getByRole('main').getByRole('button', { name, exact: true }).click();
  // Its file comes first, and the tab has a tile of the same name as what is pressed next.
  await expect(page.locator('[data-opened]')).toBeVisible();
}

/** The message alone may be that of the save before. */
async function save(page: Page) {
  const answer = page.waitForResponse((response) => /save_options/.test(response.request().postData() ?? ''));
  await press(page, 'Save');
  await answer;
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
}

/** Closes pages until this one is in view again. */
async function backTo(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title, exact: true });
  while (!(await heading.isVisible()) || (await heading.locator('xpath=ancestor::*[@inert]').count()) > 0) {
    await page.goBack();
    await look(page);
  }
}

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
  await page.getByRole('radio', { name: 'Categories', exact: true }).click();
  await page.goBack();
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
  await press(page, 'Settings');
  await press(page, 'Account');
  await press(page, 'Groups');
  await press(page, 'Add');
  await page.getByLabel('Enter Group Title').fill('Orders');
  await press(page, 'ADD');
  await press(page, 'Orders');
  await press(page, 'Add');
  await page.getByLabel('Enter Item Title').fill('New ones');
  await press(page, 'ADD');
  await backTo(page, 'Vendor App Settings');
  await save(page);
  expect(await shop.saved('qvx_vendor_settings')).toMatchObject({
    editOrder: true,
    account: { enable: true, menuGroup: [{ title: 'Orders', type: null, menuItems: [{ title: 'New ones' }] }] },
    menu: { enable: true, menuGroup: [] },
  });
});

test('a page is added, changed and saved, and the list with what it tells of it', async ({ page, shop }) => {
  await shop.save('qvx_pages', []);
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Add');
  await press(page, 'Title');
  await page.getByRole('textbox', { name: 'Title' }).fill('Summer');
  await page.keyboard.press('Enter');
  await press(page, 'App bar');
  await page.getByRole('switch', { name: 'Pin' }).click();
  await backTo(page, 'Summer');
  await save(page);
  await backTo(page, 'Pages');
  await expect(page.getByRole('button', { name: 'Summer', exact: true })).toBeVisible();
  await save(page);
  const [entry] = (await shop.saved('qvx_pages')) as { id: number }[];
  expect(Object.keys(entry!)).toEqual(
    'id title description lightThemeData darkThemeData floatingAction actions'.split(' '),
  );
  expect(await shop.saved(`QVXPAGE${entry!.id}`)).toMatchObject({ title: 'Summer', customAppBarModel: { pin: true } });

  await page.getByRole('button', { name: 'Delete' }).click();
  await press(page, 'Yes');
  await save(page);
  expect(await shop.saved('qvx_pages')).toEqual([]);
});

test('a block of a page is the page’s own', async ({ page, shop }) => {
  const home = await shop.saved('lumeno_blocks');
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await page.getByText('Ends soon').first().click();
  await press(page, 'Delete');
  await press(page, 'Yes');
  await expect(page.getByText('Ends soon')).toBeHidden();
  await press(page, 'Undo');
  await expect(page.getByText('Ends soon').first()).toBeVisible();
  await backTo(page, 'Pages');
  await page.goBack();
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
  expect(await shop.saved('lumeno_blocks')).toEqual(home);
});

test('a page has its own colours by day and by night', async ({ page, shop }) => {
  const colors = (appBarBackgroundColor: string) => ({ appBarBackgroundColor, appBarIconColor: '0xffffff00' });
  await shop.save('QVXPAGE1', { lightThemeData: colors('0xff0000ff'), darkThemeData: colors('0xff000080') });
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  const header = page.locator('.designed-page header');
  await expect(header).toHaveCSS('background-color', 'rgb(0, 0, 255)');
  await press(page, 'Light or dark');
  await expect(header).toHaveCSS('background-color', 'rgb(0, 0, 128)');
  await expect(header.getByRole('button')).toHaveCSS('color', 'rgb(255, 255, 0)');
});

test('a page wears a theme of its own, which never becomes the shop’s', async ({ page, shop }) => {
  const { flexLight, flexDark } = (await shop.saved('lumeno_theme')) as Record<string, { schemeIndex: number }>;
  const blockTheme = { flexLight: { ...flexLight, schemeIndex: 3 }, flexDark: { ...flexDark, schemeIndex: 3 } };
  await shop.save('QVXPAGE1', { title: 'Weekend sale', blockTheme });
  /** Of what is open. It changes gradually. */
  const seesPrimary = (color: string) =>
    expect
      .poll(() =>
        page
          .locator('.page')
          .last()
          .evaluate((element) => getComputedStyle(element).getPropertyValue('--primary')),
      )
      .toBe(color);
  const [ofShop, ofPage] = ['rgb(168, 67, 21)', 'rgb(98, 0, 238)'] as const;
  await page.goto('/');
  await openTile(page, 'Pages');
  await seesPrimary(ofShop);
  await press(page, 'Weekend sale');
  await seesPrimary(ofPage);
  await press(page, 'Title');
  await seesPrimary(ofPage);
  await page.getByRole('textbox', { name: 'Title' }).fill('Green sale');
  await page.keyboard.press('Enter');
  await save(page);
  expect(await shop.saved('QVXPAGE1')).toMatchObject({ blockTheme: { flexLight: { schemeIndex: 3 } } });
  await backTo(page, 'Pages');
  await seesPrimary(ofShop);
  await page.goBack();
  await press(page, 'Theme');
  await save(page);
  expect(await shop.saved('lumeno_theme')).toMatchObject({ flexLight: { schemeIndex: flexLight!.schemeIndex } });
  await page.reload();
  await openTile(page, 'Pages');
  await seesPrimary(ofShop);
});
