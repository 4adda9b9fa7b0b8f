import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor, openTile } from '../../designer/ownerSteps';
import { platformPathPrefixes } from '../../model/site';
import { press } from '../../toolkit/gallery/finger';

interface SavedTheme {
  flexLight: { scheme: string; useMaterial3: boolean };
}

test('of two shops each shows and saves its own theme, whatever was done and can be undone in the other', async ({
  page,
  shop,
}) => {
  const other = `${shop.address}-other`;
  const isCalled = (title: RegExp) => expect(page.getByRole('heading', { level: 1, name: title })).toBeVisible();
  const undo = page.getByRole('button', { name: 'Undo' });
  const isSaved = () => expect(page.getByText('Theme Updated')).toBeVisible();
  const openSites = async () => {
    await page.goto('/');
    await openTile(page, 'Sites');
  };
  await shop.save('lumeno_theme', {});
  await openThemeEditor(page);
  await isCalled(/M3 - Material 3 baseline/);

  await openSites();
  await press(page, 'Add Site');
  await page.getByLabel('Site Url').fill(other);
  await press(page, 'Add Account');
  await page.getByRole('textbox', { name: 'Username' }).fill('demo');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo');
  await press(page, 'Login');
  await expect(page.getByText('Shop by room').first()).toBeVisible();
  await openThemeEditor(page);
  await isCalled(/M3 - Vesuvius burn/);
  await press(page, 'Use Material 2');
  await press(page, 'Save');
  await isSaved();
  await press(page, 'Reset settings');
  await press(page, 'RESET');
  await isCalled(/M3 - Material 3 baseline/);
  await press(page, 'Undo');
  await isCalled(/M2 - Vesuvius burn/);
  await press(page, 'Reset settings');
  await press(page, 'RESET');
  await expect(undo).toBeVisible();

  await page.goBack();
  await openTile(page, 'Sites');
  await page.getByRole('radio', { name: shop.address.replace(/.*demo-shop-/, 'Demo Shop '), exact: true }).check();
  await expect(undo).toBeHidden();
  await openThemeEditor(page);
  await isCalled(/M3 - Material 3 baseline/);
  await press(page, 'Dark mode');
  await press(page, 'Save');
  await isSaved();

  const { flexLight } = (await shop.saved('lumeno_theme')) as SavedTheme;
  expect(flexLight).toMatchObject({ scheme: expect.stringMatching(/materialBaseline$/), useMaterial3: true });
  const answer = await page.request.get(`${other}${platformPathPrefixes.woocommerce}qvx_options&key=lumeno_theme`);
  const ofOther = (await answer.json()) as SavedTheme;
  expect(ofOther.flexLight).toMatchObject({ scheme: expect.stringMatching(/vesuviusBurn$/), useMaterial3: false });
});

test('the theme of a page is saved from its editor, and nothing else with it', async ({ page, shop }) => {
  const before = await shop.saved('lumeno_theme');
  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'Theme');
  await press(page, 'Menu');
  await press(page, 'Use Material 2');
  await press(page, 'Save');
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  const saved = (await shop.saved('QVXPAGE1')) as { blockTheme: SavedTheme };
  expect(saved.blockTheme.flexLight.useMaterial3).toBe(false);
  expect(await shop.saved('lumeno_theme')).toEqual(before);
});
