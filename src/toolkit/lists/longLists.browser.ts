import { expect, test } from '@playwright/test';
import { middleOf } from '../gallery/finger';

test.beforeEach(({ page }) => page.goto('/gallery.html?section=longLists&scope=light3'));

test('a long list is reached by keyboard and tells where one is', async ({ page }) => {
  const list = page.getByRole('listbox', { name: 'Names' });
  await list.focus();
  await page.keyboard.press('End');
  const last = list.getByRole('option', { name: 'Entry 24525', exact: true });
  await expect(last).toBeInViewport();
  await expect(last).toHaveAttribute('aria-posinset', '24526');
  await expect(last).toHaveAttribute('aria-setsize', '24526');
  await expect(list).toHaveAttribute('aria-activedescendant', (await last.getAttribute('id'))!);
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('Enter');
  await expect(page.locator('output')).toHaveText('Entry 24524');
  await expect(list.getByRole('option', { selected: true })).toHaveText('Entry 24524');
});

test('arrow keys move by tile and by row in a grid, from the chosen tile, which is in view', async ({ page }) => {
  const tiles = page.getByRole('listbox', { name: 'Tiles' });
  await expect(tiles.getByRole('option', { selected: true })).toBeInViewport({ ratio: 1 });
  await tiles.focus();
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowRight', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
  await expect(page.locator('output')).toHaveText('Entry 12007');
});

for (const name of ['Names', 'Tiles']) {
  test(`${name}: a scroll that outruns the drawing shows entries, never a hole`, async ({ page }) => {
    // Checks before the browser paints the next frame, which is what people see during a fast scroll.
    const seen = await page.getByRole('listbox', { name }).evaluate((list) => {
      const { left, top, height } = list.getBoundingClientRect();
      return [40_000, 100, 200_000, 0].flatMap((position) => {
        list.scrollTop = position;
        return [2, height / 2, height - 2].map(
          (y) => document.elementFromPoint(left + 20, top + y)?.closest('[role=option]') !== null,
        );
      });
    });
    expect(seen).toEqual(Array(12).fill(true));
  });
}

test('of a thousand rows those near the window are drawn, and dragged like any', async ({ page }) => {
  const rows = page.getByRole('list', { name: 'Order' }).getByRole('listitem');
  await expect(rows).toHaveCount(1000);
  await rows.nth(700).scrollIntoViewIfNeeded();
  await expect(rows.nth(700)).toContainText('Entry 700');
  await expect(rows.nth(100)).toBeEmpty();
  expect(await page.getByRole('button', { name: /^Move/ }).count()).toBeLessThan(90);
  const { x, y } = await middleOf(page.getByRole('button', { name: 'Move Entry 700', exact: true }));
  await page.mouse.move(x, y);
  await page.mouse.down();
  for (const below of [20, 40, 60]) await page.mouse.move(x, y + below);
  await page.mouse.up();
  await expect(rows.nth(700)).toContainText('Entry 701');
  await expect(rows.nth(701)).toContainText('Entry 700');
});
