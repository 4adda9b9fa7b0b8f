import { expect, test } from '../../demo_shop/browserTest';
import { backTo, openTile, pressRow } from '../designer/ownerSteps';
import { press } from '../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

for (const restarts of [false, true]) {
  const when = restarts ? ', also after a restart and a new login' : '';
  test(`a new owner finds in the app all that they have changed, once they press what "Publish" offers${when}`, async ({
    page,
    shop,
  }) => {
    const tile = (name: string) => page.getByRole('main').getByRole('button', { name, exact: true });
    await page.goto('/');
    await press(page, 'Theme');
    await press(page, 'Flex Theme');
    await press(page, 'Set to color scheme Mandy red');
    await page.goBack();

    await openTile(page, 'Pages');
    await press(page, 'Add');
    await page.getByRole('textbox', { name: 'Title' }).fill('Summer');
    await backTo(page, 'Pages');
    await page.goBack();

    await tile('Settings').click();
    await pressRow(page, 'Menu');
    await page.getByRole('switch', { name: 'Enable Menu' }).click();
    await backTo(page, 'Site Settings');
    await page.goBack();
    for (const name of ['Settings', 'Pages']) await expect(tile(name)).toHaveAccessibleDescription(/^Not saved yet\./);

    await press(page, 'Home');
    await page.locator('.block-place').nth(1).click();
    await page.getByRole('tab', { name: 'Title' }).click();
    await page.getByRole('textbox', { name: 'Title' }).fill('Hello');
    await page.goBack();
    if (restarts) await page.reload();

    await press(page, 'Publish');
    const message = page.getByRole('status').getByText('Published. Not on your site yet:');
    for (const name of ['theme', 'side menu', 'page “Summer”']) await expect(message).toContainText(name);
    if (restarts) await page.request.post('/api/sessions/end', { data: { address: shop.address } });
    await press(page, 'Save all');
    if (restarts) {
      await press(page, 'Login');
      await page.getByLabel('Username').fill('demo');
      await page.getByLabel('Password', { exact: true }).fill('demo');
      await page.keyboard.press('Enter');
    }
    await expect(page.getByText('Everything is on your site')).toBeVisible();

    expect(await shop.saved('lumeno_theme')).toMatchObject({ flexLight: { schemeIndex: 12 } });
    expect(await shop.saved('lumeno_settings')).toMatchObject({ appBarStyle: { drawer: true } });
    expect(JSON.stringify(await shop.saved('lumeno_blocks'))).toContain('Hello');
    const { id } = ((await shop.saved('qvx_pages')) as { id: number; title: string }[]).at(-1)!;
    expect(await shop.saved(`QVXPAGE${id}`)).toMatchObject({ title: 'Summer' });
  });
}
