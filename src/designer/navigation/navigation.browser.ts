import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { middleOf, press, waitForDrop, waitForTransition } from '../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../ownerSteps';

const bar = (page: Page) => page.locator('.bottom-navigation-bar').last();
const tab = (page: Page, name: string) => bar(page).getByRole('button', { name, exact: true });
const entries = (page: Page) => page.getByRole('list', { name: 'Entries' }).getByRole('listitem');

test('tabs are added, change places and shift, with the bar in view', async ({ page, shop }) => {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Bottom Navigation');
  for (const _ of ['fifth', 'sixth']) {
    await press(page, 'Add');
    await expect(page.getByLabel('Label')).toHaveValue('Home');
    await page.goBack();
    await waitForTransition(page);
  }
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toHaveCount(0);

  const { x, y } = await middleOf(page.getByRole('button', { name: 'Move Home' }).first());
  const { height } = (await entries(page).first().boundingBox())!;
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + height, { steps: 5 });
  await page.mouse.move(x, y + height * 2, { steps: 5 });
  await page.mouse.up();
  await waitForDrop(page);
  await expect(entries(page)).toContainText(['Cart', 'Category', 'Home', 'Account', 'Home', 'Home']);

  await page.getByRole('radio', { name: 'Shifting' }).click();
  for (const [name, color] of [
    ['Category', 'rgb(0, 150, 136)'],
    ['Account', 'rgb(76, 175, 80)'],
  ] as const) {
    await tab(page, name).click();
    await expect(bar(page)).toHaveCSS('background-color', color);
  }
  // The preview selects a tab when the owner opens its form.
  await entries(page).first().getByRole('button', { name: 'Cart', exact: true }).click();
  await expect(tab(page, 'Cart')).toHaveAttribute('aria-current', 'page');

  await backTo(page, 'Site Settings');
  await save(page);
  const { bottomNavigationBar } = (await shop.saved('lumeno_settings')) as Record<string, { items: object[] }>;
  expect(bottomNavigationBar).toMatchObject({ type: 'BottomNavigationBarType.shifting' });
  expect(bottomNavigationBar!.items[4]).toMatchObject({ link: 'home', linkId: '0' });
});

test('a tab that leads to an own template keeps its label, and gets one where it has none', async ({ page, shop }) => {
  await shop.save('qvx_my_blocks', [{ name: 'Spring' }, { name: 'Summer' }]);
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Bottom Navigation');
  await entries(page).getByRole('button', { name: 'Cart', exact: true }).click();
  const label = page.getByLabel('Label');
  for (const [before, template, after] of [
    ['Offers', 'Spring', 'Offers'],
    ['', 'Summer', 'New'],
  ] as const) {
    await label.fill(before);
    await press(page, 'Link');
    await press(page, 'My Template');
    await page.getByRole('radio', { name: template }).click();
    await press(page, 'OK');
    await expect(label).toHaveValue(after);
  }
  await backTo(page, 'Site Settings');
  await save(page);
  const { bottomNavigationBar } = (await shop.saved('lumeno_settings')) as Record<string, { items: object[] }>;
  expect(bottomNavigationBar!.items[2]).toMatchObject({ label: 'New', link: 'template', linkId: '1' });
});

test('a floating button is seen on its page before it is added', async ({ page, shop }) => {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'Floating Action Button');
  await press(page, 'Add');
  await page.getByLabel('Label').press('Enter');
  await expect(page.getByText('Please enter a label or choose an icon')).toBeVisible();
  await page.getByLabel('Label').fill('Help');
  const button = page.locator('.shop-app').last().getByLabel('Help');
  await expect(button).toBeInViewport();
  await press(page, 'Parent');
  await page.getByRole('radio', { name: 'Account Page' }).click();
  await page.goBack();
  await expect(tab(page, 'Account')).toHaveAttribute('aria-current', 'page');
  await expect(button).toBeInViewport();
  await press(page, 'ADD');
  await tab(page, 'Home').click();
  await expect(button).toBeHidden();
  await backTo(page, 'Site Settings');
  await save(page);
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    floatingButtons: [{ title: 'Help', leading: '', linkType: '', parent: 'account' }],
  });
});
