import type { Page } from '@playwright/test';
import { expect, type TestShop, test } from '../../../demo_shop/browserTest';
import { press, waitForTransition } from '../../toolkit/gallery/finger';
import { backTo, deleteEntry, openTile, save } from '../ownerSteps';

const kinds = [
  {
    list: 'Pages',
    option: 'qvx_pages',
    alone: 'QVXPAGE',
    told: 'id title description lightThemeData darkThemeData floatingAction actions',
    change: async (page: Page) => {
      await press(page, 'App bar');
      await page.getByRole('switch', { name: 'Pin' }).click();
    },
    saved: { title: 'Summer', customAppBarModel: { pin: true } },
  },
  {
    list: 'Menu Groups List',
    option: 'qvx_groups',
    alone: 'QVXGROUP',
    told: 'id title description floatingAction actions',
    change: async (page: Page) => {
      await press(page, 'Groups');
      await press(page, 'Add');
      await page.getByLabel('Enter Group Title').fill('Beach');
      await press(page, 'ADD');
    },
    saved: { title: 'Summer', menuGroup: [{ title: 'Beach' }] },
  },
];

for (const { list, option, alone, told, change, saved } of kinds) {
  test(`${list}: one is added, changed and saved, and is in the app’s list at once`, async ({ page, shop }) => {
    await shop.save(option, []);
    // Errors of the site don't matter for a new page, since there is nothing to load for it.
    await shop.injectFaults({ page: 'error', group: 'error' });
    await page.goto('/');
    await openTile(page, list);
    await press(page, 'Add');
    await page.getByRole('textbox', { name: 'Title' }).fill('Summer');
    await shop.injectFaults({});
    await press(page, 'Remove Floating action button');
    await change(page);
    await backTo(page, list);
    const isUnsaved = page.getByRole('list', { name: 'Entries' }).getByText('Not saved yet.');
    await expect(isUnsaved).toBeVisible();
    // “Save” in the list saves what the list calls unsaved.
    await save(page);
    await expect(isUnsaved).toBeHidden();
    const [entry] = (await shop.saved(option)) as { id: number; floatingAction: unknown }[];
    expect(Object.keys(entry!)).toEqual(told.split(' '));
    expect(entry!.floatingAction).toBeNull();
    expect(await shop.saved(alone + entry!.id)).toMatchObject(saved);

    await deleteEntry(page, 'Summer');
    await press(page, 'Yes');
    await save(page);
    expect(await shop.saved(option)).toEqual([]);
  });
}

/**
 * Opens the list of pages while the site is slow to answer that another device has changed it. The returned function
 * waits for the answer.
 */
async function openChangedList(page: Page, shop: TestShop, changed: object[]) {
  await page.goto('/');
  await openTile(page, 'Pages');
  await expect(page.getByRole('button', { name: 'Gift guide', exact: true })).toBeVisible();
  await page.goBack();
  await waitForTransition(page);
  await shop.save('qvx_pages', changed);
  await shop.injectFaults({ pages: 'late' });
  const answer = page.waitForResponse((response) => /-pages\b/.test(response.request().postData() ?? ''));
  await press(page, 'Pages');
  return () => answer;
}

test('the page that the owner was asked about is deleted, also when the list has changed meanwhile', async ({
  page,
  shop,
}) => {
  const listed = (await shop.saved('qvx_pages')) as { title: string }[];
  const answer = await openChangedList(page, shop, listed.slice(1));
  await deleteEntry(page, 'New season');
  await answer();
  await expect(page.getByRole('button', { name: 'Weekend sale', includeHidden: true })).toHaveCount(0);
  await press(page, 'Yes');
  await save(page);
  expect(await shop.saved('qvx_pages')).toMatchObject([{ title: 'All makers' }, { title: 'Gift guide' }]);
});

test('a page that another device took off the list meanwhile is in the app again after a save', async ({
  page,
  shop,
}) => {
  const listed = (await shop.saved('qvx_pages')) as object[];
  const answer = await openChangedList(page, shop, listed.slice(0, 1));
  await press(page, 'Gift guide');
  await answer();
  await press(page, 'Add Floating action button');
  await save(page);
  expect(await shop.saved('QVXPAGE4')).toMatchObject({ floatingAction: { linkType: 'home' } });
  expect(await shop.saved('qvx_pages')).toMatchObject([{ title: 'Weekend sale' }, { title: 'Gift guide' }]);
});

test('a long list shows the page that one comes back from, also a new one', async ({ page, shop }) => {
  const pages = Array.from({ length: 90 }, (_, index) => ({ id: index + 1, title: `Page ${index + 1}` }));
  await shop.save('qvx_pages', pages);
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto('/');
  await openTile(page, 'Pages');
  const rows = page.getByRole('list', { name: 'Entries' }).getByRole('listitem');
  for (const index of [20, 40, 59]) await rows.nth(index).scrollIntoViewIfNeeded();
  for (const opened of ['Page 60', 'Add']) {
    await press(page, opened);
    await backTo(page, 'Pages');
    await expect(page.getByText(opened === 'Add' ? 'New Page' : opened, { exact: true })).toBeInViewport({ ratio: 1 });
  }
});

test('the changes in a page are named after a restart, also while it loads, and discarded with all others', async ({
  page,
  shop,
}) => {
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'App bar');
  await page.getByRole('switch', { name: 'Pin' }).click();
  await backTo(page, 'Pages');
  const isUnsaved = page.getByText('Not saved yet.').last();
  await expect(isUnsaved).toBeVisible();
  await shop.injectFaults({ page: 'silent' });
  await page.reload();
  await expect(page.getByText('Your changes are back: page “Weekend sale”')).toBeVisible();
  await shop.injectFaults({});
  await press(page, 'Discard');
  await openTile(page, 'Pages');
  await expect(page.getByRole('button', { name: 'Weekend sale', exact: true })).toBeVisible();
  await expect(isUnsaved).toBeHidden();
});

test('what can’t be discarded, because it doesn’t load, stays whole', async ({ page, shop }) => {
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await page.getByRole('textbox', { name: 'Title' }).fill('Summer');
  await press(page, 'App bar');
  await page.getByRole('switch', { name: 'Pin' }).click();
  await backTo(page, 'Pages');
  await expect(page.getByText('Not saved yet.').last()).toBeVisible();
  await shop.injectFaults({ pages: 'error' });
  await page.reload();
  await press(page, 'Discard');
  await expect(page.getByText('Not discarded, since it didn’t load: page “Summer”')).toBeVisible();
  await shop.injectFaults({});
  await page.reload();
  await expect(page.getByText('Your changes are back: page “Summer”')).toBeVisible();
  await openTile(page, 'Pages');
  await press(page, 'Summer');
  await press(page, 'App bar');
  await expect(page.getByRole('switch', { name: 'Pin' })).toBeChecked();
});

test('a block of a page is the page’s own', async ({ page, shop }) => {
  const home = await shop.saved('lumeno_blocks');
  // On a phone, each page of settings has a preview of its own.
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'View');
  await waitForTransition(page);
  // A tap on a block opens nothing in this view, so one step back leaves the view.
  await page.getByText('Ends soon').last().click();
  await page.goBack();
  await press(page, 'App bar');
  await waitForTransition(page);
  await page.getByText('Ends soon').last().click();
  await press(page, 'Delete');
  await press(page, 'Yes');
  await expect(page.getByText('Ends soon', { exact: true })).toHaveCount(0);
  // The page doesn't scroll away when a block is deleted.
  await expect(page.getByText('All offers').last()).toBeInViewport();
  await press(page, 'Undo');
  await expect(page.getByText('Ends soon').last()).toBeVisible();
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
  const header = page.locator('.page-screen header');
  await expect(header).toHaveCSS('background-color', 'rgb(0, 0, 255)');
  await press(page, 'Light or dark');
  await expect(header).toHaveCSS('background-color', 'rgb(0, 0, 128)');
  await expect(header.getByRole('button')).toHaveCSS('color', 'rgb(255, 255, 0)');
});

test('a page wears a theme of its own, which never becomes the shop’s', async ({ page, shop }) => {
  const { flexLight, flexDark } = (await shop.saved('lumeno_theme')) as Record<string, { schemeIndex: number }>;
  const blockTheme = { flexLight: { ...flexLight, schemeIndex: 3 }, flexDark: { ...flexDark, schemeIndex: 3 } };
  await shop.save('QVXPAGE1', { title: 'Weekend sale', blockTheme });
  /** Waits for the primary colour of the page on top, since the colour changes gradually. */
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
  await page.getByRole('textbox', { name: 'Title' }).fill('Green sale');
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
