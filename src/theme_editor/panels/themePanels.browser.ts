import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor, save } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 390, height: 844 } });

async function saveAndReload(page: Page) {
  await page.goBack();
  await save(page);
  await openThemeEditor(page);
}
/** With a key, since the bar of panels goes out of view with the page. */
const openPanel = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).press('Enter');

/** The first step of a radius stands for none. */
const setRadius = (page: Page, slider: string, radius: number | null) =>
  page.getByRole('slider', { name: slider, exact: true }).fill(`${radius === null ? 0 : radius + 1}`);

/** What the panel of cards says of their radius, and what the corners of one measure. */
async function expectCard(page: Page, text: string, corner: string) {
  await openPanel(page, 'Card');
  const slider = page.getByRole('slider', { name: 'Border radius', exact: true });
  await expect(slider).toHaveAttribute('aria-valuetext', text);
  await expect(page.locator('.card', { hasText: 'Card, elevation 1, default' })).toHaveCSS('border-radius', corner);
  return slider;
}

test('cards have the radius of all components until they get their own', async ({ page, shop: _ }) => {
  await openThemeEditor(page);
  await openPanel(page, 'Component themes');
  await setRadius(page, 'Components border radius', 16);
  await expect(await expectCard(page, 'global 16', '16px')).toHaveValue('0');
  await setRadius(page, 'Border radius', 8);
  await expectCard(page, '8', '8px');

  const themes = page.getByRole('switch', { name: 'Use component sub themes' });
  await openPanel(page, 'Component themes');
  await themes.press('Space');
  await expectCard(page, 'default 12', '12px');
  await openPanel(page, 'Component themes');
  await themes.press('Space');
  await saveAndReload(page);
  await expectCard(page, '8', '8px');
});

test('a radius for some platforms is tried out on them, and the app begins as it is', async ({ page, shop: _ }) => {
  await openThemeEditor(page);
  await openPanel(page, 'Component themes');
  const choose = async (row: string, choice: string) => {
    await page.getByRole('button', { name: row, exact: true }).press('Enter');
    await page.getByRole('menuitemradio', { name: choice, exact: true }).click();
  };
  await setRadius(page, 'Components border radius', 20);
  await choose('Adaptive radius', 'Apple devices');
  await setRadius(page, 'Adaptive border radius', 4);
  await choose('Mock platform', 'Apple iOS');
  await expectCard(page, 'global 4', '4px');
  await openPanel(page, 'Component themes');
  await press(page, 'IsWeb');
  await expectCard(page, 'global 20', '20px');

  await openPanel(page, 'Component themes');
  await press(page, 'IsNotWeb');
  await saveAndReload(page);
  await expectCard(page, 'global 20', '20px');
  await openPanel(page, 'Component themes');
  await expect(page.getByRole('button', { name: 'Mock platform' })).toHaveAccessibleDescription('Google Android');
});
