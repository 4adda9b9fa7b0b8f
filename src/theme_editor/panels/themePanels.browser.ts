import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor, save } from '../../designer/ownerSteps';
import { press } from '../../toolkit/gallery/finger';

test.use({ viewport: { width: 390, height: 844 } });

async function saveAndReload(page: Page) {
  await page.goBack();
  await save(page);
  await openThemeEditor(page);
}
/** Uses the keyboard, because the bar of panels may have scrolled out of view. */
const openPanel = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).press('Enter');

/** A row of the open panel. If several rows have this name, it is the last one. */
const rowOf = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

async function choose(page: Page, row: string, choice: string) {
  await rowOf(page, row).press('Enter');
  await page.getByRole('menuitemradio', { name: choice, exact: true }).click();
}

/** Moves the slider of a radius. Its lowest position stands for “no value”. */
const setRadius = (page: Page, slider: string, radius: number | null) =>
  page.getByRole('slider', { name: slider, exact: true }).fill(`${radius === null ? 0 : radius + 1}`);

/** Checks the text for the radius in the panel “Card”, and the corners of a real card. */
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
  await setRadius(page, 'Components border radius', 20);
  await choose(page, 'Adaptive radius', 'Apple devices');
  await setRadius(page, 'Adaptive border radius', 4);
  await choose(page, 'Mock platform', 'Apple iOS');
  await expectCard(page, 'global 4', '4px');
  await openPanel(page, 'Component themes');
  await press(page, 'IsWeb');
  await expectCard(page, 'global 20', '20px');

  await openPanel(page, 'Component themes');
  await press(page, 'IsNotWeb');
  await saveAndReload(page);
  await expectCard(page, 'global 20', '20px');
  await openPanel(page, 'Component themes');
  await expect(page.getByRole('button', { name: 'Mock platform', exact: true })).toHaveAccessibleDescription(
    'Google Android',
  );
});

test('samples of fields have the look of the app, not that of the editor’s own fields', async ({ page, shop: _ }) => {
  await openThemeEditor(page);
  await openPanel(page, 'TextField');
  const name = 'Light theme base color';
  await choose(page, name, 'tertiary');
  const colorOf = (part: Locator) => part.evaluate((element) => getComputedStyle(element).backgroundColor);
  const tertiary = await colorOf(page.locator('.theme-row', { hasText: name }).locator('.popup-color-swatch'));
  await expect(page.locator('.field-frame', { hasText: 'filled by the field' })).toHaveCSS(
    'background-color',
    tertiary,
  );
});

test('each color of messages keeps its own role', async ({ page, shop }) => {
  const panel = 'BottomSheet Snack Banner';
  const roles = [
    ['Background color', 'inverseSurface', 'snackBarBackgroundSchemeColor'],
    ['Action button text color', 'tertiary', 'snackBarActionSchemeColor'],
  ] as const;
  await openThemeEditor(page);
  await openPanel(page, panel);
  for (const [name, role] of roles) {
    await choose(page, name, role);
  }
  await saveAndReload(page);
  await openPanel(page, panel);
  const saved = JSON.stringify(await shop.saved('lumeno_theme'));
  for (const [name, role, key] of roles) {
    await expect(rowOf(page, name)).toHaveAccessibleDescription(new RegExp(`^Color ${role}`));
    expect(saved).toMatch(new RegExp(`"${key}":"\\w+\\.${role}"`));
  }
});

test('test messages come one after the other, each in its place, and go when they are closed', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await openPanel(page, 'BottomSheet Snack Banner');
  await press(page, 'Fixed Snack');
  await press(page, 'Float Snack');
  const message = page.locator('.toast');
  const edges = async () => {
    const { x, y, height } = (await message.boundingBox())!;
    return { side: x, below: 844 - y - height };
  };
  const close = message.getByRole('button', { name: 'Close' });
  for (const [kind, place] of [
    ['fixed', { side: 0, below: 0 }],
    ['floating', { side: 8, below: 8 }],
  ] as const) {
    await expect(message).toContainText(`SnackBarBehavior.${kind}`);
    // While it has the focus, the message stays.
    await close.focus();
    await expect.poll(edges).toEqual(place);
    await close.click();
  }
});

test('the sample of a dialog is out of reach, and the dialog speaks as Material 3 or 2 does', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await openPanel(page, 'Dialogs');
  const sample = page.locator('.dialog-sample').first();
  for (const [look, answer] of [
    ['Use Material 2', 'Allow'],
    ['Use Material 3', 'ALLOW'],
  ] as const) {
    await expect(sample).toContainText(answer);
    await expect(page.getByRole('button', { name: answer, exact: true })).toHaveCount(0);
    await press(page, 'Show AlertDialog');
    await press(page, answer);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Menu');
    await press(page, look);
  }
});

test('texts are drawn in a font as soon as it is chosen', async ({ page, shop: _ }) => {
  await openThemeEditor(page);
  await openPanel(page, 'Text Theme');
  await press(page, 'Font Family');
  await page.getByRole('searchbox').fill('Noto Sans');
  await page.getByRole('option', { name: 'Noto Sans', exact: false }).first().click();
  await expect(page.locator('.text-theme-showcase p').last()).toHaveCSS('font-family', /Noto Sans/);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a row that was touched while it was disabled opens at the first tap once it can be used', async ({
    page,
    shop: _,
  }) => {
    await openThemeEditor(page);
    await openPanel(page, 'Component themes');
    const row = rowOf(page, 'Adaptive radius');
    const themes = page.getByRole('switch', { name: 'Use component sub themes' });
    await themes.press('Space');
    await expect(row).toBeDisabled();
    await row.tap({ force: true });
    await themes.press('Space');
    await row.tap();
    await expect(page.getByRole('menu')).toBeVisible();
  });
});
