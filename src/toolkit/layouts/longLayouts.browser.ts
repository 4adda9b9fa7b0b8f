import { expect, type Page, test } from '@playwright/test';

test.use({ viewport: { width: 400, height: 800 } });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=longLayouts&scope=light3'));

const layout = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const strip = (page: Page, name: string) => layout(page, name).locator('.sideways-scroll');

for (const [name, width, last] of [
  ['Strip', 300 * 120 + 160, '300'],
  ['Sideways grid', 150 * (105 + 10) - 10, '299'],
] as const) {
  test(`${name}: has its whole width, and only the tiles near its visible part`, async ({ page }) => {
    const tiles = layout(page, name).getByRole('button');
    expect(await tiles.count()).toBeLessThan(20);
    await expect.poll(() => strip(page, name).evaluate((it) => it.scrollWidth)).toBe(width);
    await strip(page, name).evaluate((it) => {
      it.scrollLeft = it.scrollWidth;
    });
    await expect(tiles.filter({ hasText: last })).toBeInViewport();
    expect(await tiles.count()).toBeLessThan(20);
    await expect.poll(() => strip(page, name).evaluate((it) => it.scrollWidth)).toBe(width);
  });
}

test('a strip keeps the tile that has the focus', async ({ page }) => {
  const tile = layout(page, 'Strip').getByRole('button', { name: '2', exact: true });
  await tile.focus();
  await strip(page, 'Strip').evaluate((it) => {
    it.scrollLeft = 3000;
  });
  await expect(layout(page, 'Strip').getByRole('button', { name: '25', exact: true })).toBeInViewport();
  await expect(tile).toBeFocused();
});

test('a grid of 2,000 tiles is as high as all of them, and builds those that come near', async ({ page }) => {
  const grid = layout(page, 'Grid');
  const tiles = grid.getByRole('button');
  const heightOf = () => grid.evaluate((it) => it.getBoundingClientRect().height);
  const height = await heightOf();
  expect(await tiles.count()).toBeLessThan(200);
  const tile = grid.getByRole('button', { name: '1000', exact: true });
  await expect(tile).toHaveCount(0);
  await grid.evaluate((it) => {
    it.parentElement!.scrollTop = it.getBoundingClientRect().height / 2;
  });
  await expect(tile).toBeInViewport();
  await expect(grid.getByRole('button', { name: '1', exact: true })).toHaveCount(0);
  expect(await tiles.count()).toBeLessThan(200);
  expect(await heightOf()).toBeCloseTo(height, 0);
});
