import { expect, test } from '@playwright/test';
import { drag, middleOf, press } from '../gallery/finger';

test.use({ hasTouch: true, viewport: { width: 400, height: 700 } });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=overlays&scope=light3'));

test('a dialog gives its answer, and a tap beside it gives none', async ({ page }) => {
  await press(page, 'Dialog');
  await expect(page.getByRole('dialog', { name: 'Delete block?' })).toBeFocused();
  await press(page, 'Yes');
  await expect(page.locator('output')).toHaveText('Deleted');
  await press(page, 'Dialog');
  // A trial click waits until the dialog has opened and accepts touches.
  await page.getByRole('button', { name: 'No', exact: true }).click({ trial: true });
  await page.mouse.click(30, 300);
  await expect(page.locator('output')).toHaveText('Kept');
  await expect(page.getByRole('button', { name: 'Dialog', exact: true })).toBeFocused();
});

test('who has answered a message goes on where they were', async ({ page }) => {
  await press(page, 'Delete');
  await press(page, 'Undo');
  await expect(page.locator('.toast')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Delete' })).toBeFocused();
});

test('a dialog looks like what opened it', async ({ page }) => {
  await press(page, 'Dark');
  const dialog = page.getByRole('dialog', { name: 'Dark' });
  await expect(dialog).toHaveCSS('color', 'rgb(255, 255, 255)');
  await press(page, 'Yes');
  await expect(page.getByRole('button', { name: 'Dark' })).toBeFocused();
});

for (const height of [500, 1100]) {
  test(`a menu of 56 entries opens at the current one and stays inside a window ${height} high`, async ({ page }) => {
    await page.setViewportSize({ width: 400, height });
    await press(page, 'Scheme 31');
    const menu = page.getByRole('menu', { name: 'Schemes' });
    const current = menu.getByRole('menuitemradio', { name: 'Scheme 31' });
    await expect(current).toBeFocused();
    await expect(current).toBeInViewport({ ratio: 1 });
    const stack = (await page.locator('.page-stack').boundingBox())!;
    const box = (await menu.boundingBox())!;
    expect(box.y).toBeGreaterThanOrEqual(stack.y + 8);
    expect(box.y + box.height).toBeLessThanOrEqual(stack.y + stack.height - 8);

    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Scheme 31' }).press('Enter');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('button', { name: 'Scheme 32' })).toBeFocused();
  });
}

test('an open menu stays in sight when the phone is turned', async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 500 });
  await page.getByText('Tap for a menu').click({ position: { x: 600, y: 20 } });
  await page.setViewportSize({ width: 400, height: 700 });
  await expect(page.getByRole('menu', { name: 'Here' })).toBeInViewport({ ratio: 1 });
});

test('a submenu opens beside its entry, and Escape closes one menu after the other', async ({ page }) => {
  await press(page, 'File');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('menuitem', { name: 'Red' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menuitem', { name: 'Color' })).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(page.locator('output')).toHaveText('Green');
  await expect(page.getByRole('menu')).toHaveCount(0);
});

for (const [name, by] of [
  ['Panel', { x: 0, y: 200 }],
  ['Drawer', { x: -150, y: 0 }],
  ['Work', { x: 0, y: 40 }],
] as const) {
  test(`${name}: a finger drags it away`, async ({ page }) => {
    await press(page, name);
    const overlay = page.locator('.bottom-panel-handle, .drawer-content, .toast');
    await drag(page, await middleOf(overlay), by);
    await expect(overlay).toHaveCount(0);
  });
}
