import { expect, type Page, test } from '@playwright/test';
import { drag, middleOf } from '../gallery/finger';

const open = (page: Page) => page.goto('/gallery.html?section=blockLayouts&scope=light3');
const carousel = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const shown = (page: Page, name: string) => carousel(page, name).locator('.swiper-slide-active');

test('a grid has as many columns as it takes for no tile to be wider than 150, with gaps of 10', async ({ page }) => {
  await open(page);
  for (const [width, columns] of [
    [100, 1],
    [160, 1],
    [161, 2],
    [320, 2],
    [481, 4],
  ] as const) {
    // The gallery and the grid's padding take 52 pixels of the window's width.
    await page.setViewportSize({ width: width + 52, height: 800 });
    const tiles = await page
      .locator('.tile-grid-tile')
      .evaluateAll((all) => all.map((tile) => tile.getBoundingClientRect()));
    const row = tiles.filter(({ top }) => top === tiles[0]!.top);
    expect(row, `columns in ${width}`).toHaveLength(columns);
    expect(row[0]!.width).toBeCloseTo((width - (columns - 1) * 10) / columns, 1);
    expect(row[0]!.width / row[0]!.height).toBeCloseTo(1.5, 1);
  }
});

test('a strip is dragged with the mouse', async ({ page }) => {
  await page.setViewportSize({ width: 400, height: 1700 });
  await open(page);
  const strip = page.getByRole('region', { name: 'Strip' });
  await expect(strip.getByText('5')).not.toBeInViewport();
  const { x, y } = await middleOf(strip);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 300, y, { steps: 4 });
  await page.mouse.up();
  await expect(strip.getByText('5')).toBeInViewport();
});

/** How many visible pages of a carousel lie exactly behind another one. */
const hiddenPages = (page: Page, name: string) =>
  carousel(page, name)
    .locator('.swiper-slide')
    .evaluateAll((slides) => {
      const visible = slides.filter((slide) => slide.checkVisibility({ visibilityProperty: true }));
      return visible.length - new Set(visible.map((slide) => JSON.stringify(slide.getBoundingClientRect()))).size;
    });

test.describe('a carousel', () => {
  test.use({ hasTouch: true, viewport: { width: 400, height: 1700 } });
  test.beforeEach(({ page }) => open(page));

  for (const layout of ['DEFAULT', 'STACK', 'TINDER', 'CUSTOM']) {
    test(`${layout}: is swiped round both ways, and only a tap is a tap`, async ({ page }) => {
      await expect(shown(page, layout)).toHaveText('1');
      await drag(page, await middleOf(carousel(page, layout)), { x: 160, y: 0 });
      await expect(shown(page, layout)).toHaveText('5');
      await drag(page, await middleOf(carousel(page, layout)), { x: -160, y: 0 });
      await expect(shown(page, layout)).toHaveText('1');
      await expect(page.locator('output')).toBeEmpty();
      await expect.poll(() => hiddenPages(page, layout)).toBe(0);
      await shown(page, layout).tap();
      await expect(page.locator('output')).toHaveText('1');
    });
  }

  test('is swiped and turned by its arrows before its pages can follow the finger', async ({ page }) => {
    await page.route('**/MovingPages*', () => {});
    await page.reload();
    const still = carousel(page, 'DEFAULT').locator('.still-pages');
    await expect(still).toHaveText('1');
    await drag(page, await middleOf(still), { x: 160, y: 0 });
    await expect(still).toHaveText('5');
    await carousel(page, 'DEFAULT').getByRole('button', { name: 'Next' }).click();
    await expect(still).toHaveText('1');
    await expect(page.locator('output')).toBeEmpty();
  });

  test('turns by itself, and tells the page', async ({ page }) => {
    await expect(carousel(page, 'Turns by itself')).toContainText('3 / 5');
  });

  test('turns by its arrows', async ({ page }) => {
    await carousel(page, 'DEFAULT').getByRole('button', { name: 'Previous' }).click();
    await expect(shown(page, 'DEFAULT')).toHaveText('5');
  });

  test('builds the pages beside the one that it shows, and the others when it comes near them', async ({ page }) => {
    const built = carousel(page, 'DEFAULT').locator('.carousel-tile:not(:empty)');
    await expect(built).toHaveText(['1', '2', '5']);
    await carousel(page, 'DEFAULT').getByRole('button', { name: 'Next' }).click();
    await expect(built).toHaveText(['1', '2', '3', '5']);
  });

  test('with one page stands still, without any is just a place', async ({ page }) => {
    await expect(carousel(page, 'One page').getByText('1')).toHaveCount(1);
    await expect(carousel(page, 'No page')).toHaveCSS('height', '60px');
  });
});
