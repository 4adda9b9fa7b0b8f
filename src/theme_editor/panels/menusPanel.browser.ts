import type { Locator } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { openThemeEditor } from '../../designer/ownerSteps';

test.use({ viewport: { width: 390, height: 844 } });

test('menus in the primary color print their entries in the color that goes with it', async ({ page, shop: _ }) => {
  await openThemeEditor(page);
  // Uses the keyboard, because the bar of panels may have scrolled out of view.
  await page.getByRole('tab', { name: 'Menus', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Background color of containers' }).press('Enter');
  await page.getByRole('menuitemradio', { name: 'primary', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Item foreground color', exact: true })).toHaveAccessibleDescription(
    'Color default (onPrimary)',
  );

  await page.getByRole('button', { name: 'View', exact: true }).click();
  const entry = page.getByRole('menuitem', { name: 'Minify' });
  const [ink, onPrimary, fill, primary] = await entry.evaluate((element) => {
    const menu = element.closest('[role=menu]')!;
    const probe = element.appendChild(document.createElement('i'));
    const shown = (property: 'color' | 'backgroundColor', of: Element) => getComputedStyle(of)[property];
    probe.style.cssText = 'color: var(--on-primary); background-color: var(--primary)';
    return [
      shown('color', menu),
      shown('color', probe),
      shown('backgroundColor', menu),
      shown('backgroundColor', probe),
    ];
  });
  expect(ink).toBe(onPrimary);
  expect(fill).toBe(primary);
});

test('an entry keeps its own color while it is pointed at, and the editor’s menus stay plain', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Menus', exact: true }).press('Enter');
  const background = page.getByRole('button', { name: 'Item background color', exact: true });
  const primary = page.getByRole('menuitemradio', { name: 'primary', exact: true });
  const fillOf = (entry: Locator) => entry.evaluate((element) => getComputedStyle(element).backgroundColor);
  await background.press('Enter');
  await primary.click();
  await page.getByRole('button', { name: 'View', exact: true }).click();
  const entry = page.getByRole('menuitem', { name: 'Minify' });
  const before = await fillOf(entry);
  await entry.hover();
  await expect(entry).toHaveAttribute('data-hovered');
  expect(await fillOf(entry)).toBe(before);

  await page.keyboard.press('Escape');
  await background.press('Enter');
  expect(await fillOf(page.getByRole('menuitemradio', { name: 'error', exact: true }))).toBe('rgba(0, 0, 0, 0)');
});

test('Escape closes a sample’s menu and takes back what was typed, and stays in the editor', async ({
  page,
  shop: _,
}) => {
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Menus', exact: true }).press('Enter');
  const area = page.getByRole('button', { name: 'Click anywhere' });
  await area.click();
  await page.getByRole('menuitem', { name: 'About' }).waitFor();
  await page.keyboard.press('Escape');
  await expect(area).toBeFocused();

  const field = page.getByRole('combobox');
  await field.fill('Nothing of the kind');
  await field.press('Escape');
  await expect(field).toHaveValue('Alarm settings');
  await field.press('Escape');
  await expect(field).toBeFocused();
});
