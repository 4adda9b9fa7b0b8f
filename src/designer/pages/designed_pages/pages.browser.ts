import { expect, test } from '../../../../demo_shop/browserTest';
import { press } from '../../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../../ownerSteps';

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
