import type { Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { press, tapTarget } from '../../../toolkit/gallery/finger';
import { backTo, openTile, pressRow, save } from '../../ownerSteps';

interface StoredSettings {
  menuGroup: { menuItems: { title: string; iconStyle: { backgroundColor: string; style: null } }[] }[];
  menuTheme: { light: { primaryColor: string } };
}

const openTemplates = async (page: Page) => {
  await press(page, 'Add from templates');
  await expect(page.getByRole('button', { name: 'Candy jar', exact: true })).toBeVisible();
};

const add = async (page: Page) => {
  await press(page, 'ADD Candy jar');
  await press(page, 'Yes');
};

test('a ready-made menu changes the settings when it is added, and not while it is looked at', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_settings', { menuGroup: [{ title: 'Old', menuItems: [] }] });
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Menu');
  await press(page, 'Menu Groups');
  await openTemplates(page);
  await tapTarget(page, 'Candy jar').click();
  await press(page, 'A color for each icon');
  await press(page, 'One color for all icons');
  await page.goBack();
  await backTo(page, 'Site Settings');
  await expect(page.getByRole('button', { name: 'Save' })).toHaveClass(/outlined/);

  await press(page, 'Menu');
  await press(page, 'Menu Groups');
  await openTemplates(page);
  await tapTarget(page, 'Candy jar').click();
  await press(page, 'One color for all icons');
  await add(page);
  await expect(page.getByRole('button', { name: 'Yours', exact: true })).toBeVisible();
  await backTo(page, 'Site Settings');
  await save(page);
  const { menuGroup, menuTheme } = (await shop.saved('lumeno_settings')) as StoredSettings;
  const icons = menuGroup.flatMap(({ menuItems }) => menuItems.map(({ iconStyle }) => iconStyle));
  expect(icons).toHaveLength(8);
  expect(new Set(icons.map((icon) => icon.backgroundColor))).toEqual(new Set([menuTheme.light.primaryColor]));
});

test('a menu of the vendors’ app takes a template alone', async ({ page, shop }) => {
  const settings = await shop.saved('lumeno_settings');
  await shop.save('qvx_vendor_settings', {});
  await page.goto('/');
  await openTile(page, 'Vendor App');
  await pressRow(page, 'Settings');
  await press(page, 'Account');
  await press(page, 'Groups');
  await openTemplates(page);
  await add(page);
  const added = page.getByRole('button', { name: 'Yours', exact: true });
  await expect(added).toBeVisible();
  await press(page, 'Undo');
  await expect(added).toBeHidden();
  await openTemplates(page);
  await add(page);
  await backTo(page, 'Vendor App Settings');
  await save(page);
  expect(await shop.saved('qvx_vendor_settings')).toMatchObject({
    account: { menuGroup: [{ title: 'Rooms' }, { title: 'Yours' }] },
    menu: { menuGroup: [] },
  });
  expect(await shop.saved('lumeno_settings')).toEqual(settings);
});
