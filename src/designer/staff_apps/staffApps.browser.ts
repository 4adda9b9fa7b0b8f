import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { backTo, openTile, pressRow, save } from '../ownerSteps';

interface Theme {
  flexLight: { schemeIndex: number; subThemesData: { defaultRadius: number } };
}

test('the vendors’ app begins with the shop’s theme and then has one of its own', async ({ page, shop }) => {
  const themeIn = async (option: string) => {
    const { flexLight } = (await shop.saved(option)) as Theme;
    return [flexLight.schemeIndex, flexLight.subThemesData.defaultRadius];
  };
  const [scheme, radius] = await themeIn('lumeno_theme');
  await page.goto('/');
  await openTile(page, 'Vendor App');
  await pressRow(page, 'Theme');
  await press(page, 'Flex Theme');
  await press(page, 'Set to color scheme Mandy red');
  await page.getByRole('tab', { name: 'Component themes' }).first().click();
  await page.getByRole('slider', { name: 'Components border radius' }).press('End');
  await page.getByRole('tab', { name: 'BottomSheet Snack Banner' }).first().click();
  await page.getByRole('slider', { name: 'Border radius' }).last().press('End');
  await press(page, 'Float Snack');
  await expect(page.locator('.toast .snack-bar')).toHaveCSS('border-radius', '30px');
  await page.goBack();
  await save(page);
  expect(await themeIn('qvx_vendor_theme')).toEqual([12, 60]);

  await backTo(page, 'Vendor App');
  await page.goBack();
  await press(page, 'Theme');
  await save(page);
  expect(await themeIn('lumeno_theme')).toEqual([scheme, radius]);
});
