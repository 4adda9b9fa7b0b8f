import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../ownerSteps';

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
