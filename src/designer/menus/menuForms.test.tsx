// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { EntriesPage } from '../../editor_kit/lists/EntriesPage';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import { isThere, show, tap, type } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { appSettings } from '../../model/appSettings';
import { iconStyle, type MenuGroup, menuGroup, menuItem } from '../../model/menuItem';
import { menuGroupsPage } from '../../model/pages';
import { site } from '../../model/site';
import { accountPage } from '../../model/vendorAppSettings';
import { accountGroups, menuGroups, sideMenuGroups, vendorMenuGroups } from './menuGroups';
import { menuItems } from './menuItems';
import { GroupsPreview } from './preview/GroupsPreview';

let app: { model: AppModel };
beforeEach(() => {
  app = { model: new AppModel() };
  app.model.currentSite.site = site.make({ type: 'woocommerce', name: '', url: 'https://shop.example' });
});

const editor = (groups: MenuGroup[], kind: ListKind<MenuGroup>) => (
  <EntriesPage title="Groups" entries={groups} kind={kind} preview={<GroupsPreview groups={groups} />} />
);

/** "Edit" is the second of the buttons behind the first row. */
const pressEdit = () =>
  act(async () => document.querySelector<HTMLElement>('.slide-row-actions > :nth-child(2)')!.click());

const settings = appSettings.make();
const [page, vendors] = [menuGroupsPage.make(), accountPage.make()];

test.each([
  ['the side menu', 'ADD', settings.menuGroup, sideMenuGroups, () => appSettings.write(settings).menuGroup],
  ['the account page', 'Save', settings.accountGroup, accountGroups, () => appSettings.write(settings).accountGroup],
  ['a page of groups', 'OK', page.menuGroup, menuGroups, () => menuGroupsPage.write(page).menuGroup],
  ['a vendors’ menu', 'ADD', vendors.menuGroup, vendorMenuGroups, () => accountPage.write(vendors).menuGroup],
])('%s shows and stores its groups and items as all menus do', async (_menu, submitLabel, groups, kind, stored) => {
  await show(editor(groups, kind), app);
  await tap('Add');
  await type('Enter Group Title', 'Help');
  await tap('ADD');
  await tap('Edit');
  await type('Enter Group Title', 'Shop');
  for (const name of [submitLabel, 'Add', 'ADD']) await tap(name);
  expect(document.body.textContent).toContain('Please enter Item Title');
  await type('Enter Item Title', 'About us');
  expect(document.querySelector('.menu-preview-group')!.textContent).toBe('ShopAbout us');
  await type('Enter Item Sub Title (Optional)', 'Who we are');
  for (const name of ['Link', 'Web View']) await tap(name);
  await type('URL', 'https://shop.example/about');
  expect(isThere('Element id to hide'), 'it would change what is read in the app').toBe(false);
  for (const name of ['OK', 'ADD', 'About us']) await tap(name);
  await tap('Leading Icon Style');
  await type('Border Radius', '10');
  for (const name of ['SAVE', 'SAVE']) await tap(name);
  const style = { color: '0xffffffff', backgroundColor: '0xffff5722', borderRadius: 10, elevation: 0, style: null };
  expect(JSON.parse(JSON.stringify(stored()))).toMatchObject([
    {
      title: 'Shop',
      type: null,
      showTitle: true,
      menuItems: [
        {
          title: 'About us',
          description: 'Who we are',
          linkType: 'webView',
          linkId: 'https://shop.example/about',
          parent: null,
          iconStyle: style,
        },
      ],
    },
  ]);
});

test('a name that is taken away without another is there again', async () => {
  const groups = menuGroupsPage.make({ menuGroup: [menuGroup.make({ title: 'Shop' })] }).menuGroup;
  await show(editor(groups, sideMenuGroups), app);
  await pressEdit();
  await type('Enter Group Title', '');
  await tap('ADD');
  expect(document.body.textContent).toContain('Please enter Group Title');
  await tap('Back');
  expect(groups[0]!.title).toBe('Shop');
});

const leading = 'Remix Icons.home_line';

test('a new item looks like the first one, and has a style of its own', async () => {
  const [red, blue] = [0xffff0000, 0xff0000ff];
  const old = [red, blue].map((color) =>
    menuItem.make({ title: 'Old', leading, iconStyle: iconStyle.make({ color }) }),
  );
  const items = menuGroup.make({ menuItems: old }).menuItems;
  await show(<EntriesPage title="Items" entries={items} kind={menuItems} />, app);
  await tap('Add');
  await type('Enter Item Title', 'New');
  for (const name of ['ADD', 'New', 'Leading Icon Style']) await tap(name);
  await type('Border Radius', '10');
  expect(items.map(({ iconStyle }) => [iconStyle!.color, iconStyle!.borderRadius])).toEqual([
    [red, 0],
    [blue, 0],
    [red, 10],
  ]);
});

test('an item without a style gets one of its own when the owner wants it, and can go without again', async () => {
  const plain = ['Tea', 'Coffee'].map((title) => menuItem.make({ title, leading }));
  const items = menuGroup.make({ menuItems: plain }).menuItems;
  await show(<EntriesPage title="Items" entries={items} kind={menuItems} />, app);
  await tap('Tea');
  expect(items[0]!.iconStyle).toBeNull();
  await tap('Leading Icon Style');
  await type('Elevation', '2');
  await tap('Back');
  expect(items.map(({ iconStyle }) => iconStyle?.elevation)).toEqual([2, undefined]);
  await tap('Remove Style Leading Icon Style');
  expect(items[0]!.iconStyle).toBeNull();
});

test.each([
  ['OK', { color: 0xfff44336, backgroundColor: 0, style: null }, 'is seen, and the card stays as it was drawn'],
  ['Cancel', { color: 0xff2196f3, style: 'primary' }, 'is gone, and that of the theme is there again'],
])('a picked colour, and then "%s": %o (it %s)', async (end, expected, _why) => {
  const style = iconStyle.make({ color: 0xff2196f3, style: 'primary' });
  const items = [menuItem.make({ title: 'Tea', leading, iconStyle: style })];
  await show(<EntriesPage title="Items" entries={items} kind={menuItems} />, app);
  for (const name of ['Tea', 'Leading Icon Style', 'Icon Color', 'Primary', 'Red', end]) await tap(name);
  expect(style).toMatchObject(expected);
});

test('an entry without a title is called like the place that it leads to, until somebody names it', async () => {
  const group = menuGroup.make({ title: 'Shop' });
  await show(<EntriesPage title="Entries" entries={group.menuItems} kind={menuItems} />, app);
  for (const name of ['Add', 'Link', 'Cart', 'Link', 'Orders', 'ADD']) await tap(name);
  await tap('Add');
  await type('Enter Item Title', 'Basket');
  for (const name of ['Link', 'Cart', 'ADD']) await tap(name);
  expect(group.menuItems).toMatchObject([
    { title: 'Orders', linkType: 'orders' },
    { title: 'Basket', linkType: 'cart' },
  ]);
});
