/*
 * Drives the app bar page in a browser to check how the bars collapse, what they show for each
 * switch and what is saved. Each test stores settings in the demo shop first and then walks from
 * the start page to the chooser, so the page opens with those settings. The collapse tests scroll
 * the small previews and measure them, while the others read texts, count buttons or compare the
 * saved record.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { drag, middleOf, press } from '../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../ownerSteps';

async function openAppBars(page: Page) {
  await page.goto('/');
  await openTile(page, 'Settings');
  await press(page, 'App Bar');
  // Waiting for all eight styles keeps the tests from measuring a page that is still being drawn.
  await expect(page.getByRole('radio')).toHaveCount(8);
}

const styleOf = (page: Page, number: number) =>
  page.locator('.app-bar-style', { has: page.getByRole('radio', { name: `Style ${number}`, exact: true }) });

/** Pixels of the app bar that are visible at the top of a box. */
const heightSeen = (box: Locator) =>
  box.evaluate((box) => {
    const bar = box.querySelector('.app-bar')!.getBoundingClientRect();
    // A bar that has scrolled out above the box has a negative difference, which counts as 0.
    return Math.max(0, Math.round(bar.bottom - box.getBoundingClientRect().top));
  });

/**
 * For each style: the app bar's height at the top of the page and at its end, and whether scrolling back a little opens
 * it. Its row of buttons is 64 high.
 */
const collapses = [
  [110, 64, true],
  [110, 64, true],
  [110, 0, false],
  [110, 0, false],
  [64, 64, false],
  [108, 0, true],
  [108, 108, false],
  // This bar's lower strip is higher than the part that could collapse.
  [124, 124, false],
] as const;

const wheel = async (page: Page, box: Locator, by: number) => {
  const { x, y } = await middleOf(box);
  // The wheel acts on whatever is under the pointer, so the pointer has to be over the box first.
  await page.mouse.move(x, y);
  await page.mouse.wheel(0, by);
};
/**
 * A finger moves against the scroll and by at most 90 pixels: 140 becomes a drag of 90 upwards,
 * -40 a drag of 40 downwards.
 */
const finger = async (page: Page, box: Locator, by: number) =>
  drag(page, await middleOf(box), { x: 0, y: -Math.sign(by) * Math.min(90, Math.abs(by)) });

// The three styles tried by finger collapse differently: the first keeps its row of buttons, the
// third goes away and stays away, the sixth goes away and returns.
for (const [name, scroll, styles, use] of [
  ['the wheel', wheel, [1, 2, 3, 4, 5, 6, 7, 8], {}],
  ['a finger', finger, [1, 3, 6], { viewport: { width: 400, height: 800 }, hasTouch: true, isMobile: true }],
] as const) {
  test.describe(name, () => {
    test.use(use);

    test('collapses each bar in its own way, and moves the screen on at the end', async ({ page, shop }) => {
      // Styles 1 and 2 have a strip only with the search bar on, 3 and 4 only with the location
      // on. Without both switches these four bars would not reach the 110 pixels expected of them.
      await shop.save('lumeno_settings', { appBarStyle: { searchBar: true, location: true } });
      await openAppBars(page);
      const screen = page.locator('.page-body', { has: page.getByRole('radio') });
      for (const style of styles) {
        const [open, low, returns] = collapses[style - 1]!;
        const box = styleOf(page, style).locator('.app-bar-preview');
        // Pixels left to scroll before the end of the preview.
        const left = () => box.evaluate((it) => it.scrollHeight - it.clientHeight - it.scrollTop);
        expect(await heightSeen(box)).toBe(open);
        // One gesture may not reach the end, so it is repeated until less than 2 pixels remain,
        // which leaves room for fractions of a pixel.
        await expect(async () => {
          await scroll(page, box, 140);
          expect(await left()).toBeLessThan(2);
        }).toPass();
        await expect.poll(() => heightSeen(box)).toBe(low);
        await scroll(page, box, -40);
        // The scroll back must have taken effect before the height is read. Otherwise a bar that
        // should stay closed would pass simply because nothing had moved yet.
        await expect.poll(left).toBeGreaterThan(10);
        if (returns) await expect.poll(() => heightSeen(box)).toBeGreaterThan(low);
        else expect(await heightSeen(box)).toBe(low);
      }
      // Earlier gestures may have moved the screen already, so it starts again from 0.
      await screen.evaluate((it) => it.scrollTo(0, 0));
      await expect(async () => {
        // The first gestures may still scroll the preview itself; once that is at its end, the
        // next must move the screen around it.
        await scroll(page, styleOf(page, 1).locator('.app-bar-preview'), 140);
        expect(await screen.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(0);
      }).toPass();
    });
  });
}

test('each bar shows what is switched on where its style has a place for it', async ({ page, shop }) => {
  await shop.save('lumeno_settings', { appBarStyle: { appBarType: 'of a newer app' } });
  await openAppBars(page);
  // No tile matches the unknown name, yet all bars are drawn, since each preview is given its own
  // style.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  /** Checks the texts of each app bar, followed by the number of buttons at its end. */
  const seesBars = (expected: string[]) =>
    expect
      .poll(() =>
        page
          .locator('.app-bar-preview .app-bar')
          .evaluateAll((bars) =>
            bars.map(
              (bar) =>
                [...bar.querySelectorAll('span:not(:has(*), .icon-view)')].map((it) => it.textContent).join() +
                bar.querySelectorAll('.app-bar-actions > .icon-button').length,
            ),
          ),
      )
      .toEqual(expected);
  const [address, products] = ['Customer address goes here', 'Search products'];
  // Styles 5 to 8 show the rounded search with its shorter hint. Their logo is SVG text, not a
  // span, so it isn't among the texts.
  const always = (buttons: number) => Array(4).fill(`Search${buttons}`);
  // The single button is the cart, which is on by default.
  await seesBars([`${address}1`, `${address}1`, `${products}1`, `${products}1`, ...always(1)]);
  for (const name of ['Show Wishlist Icon', 'Show Search Bar', 'Show Location'])
    await page.getByRole('switch', { name }).click();
  // The text of a bar's strip comes first, since the strip precedes the row of buttons in the DOM.
  const [search, location] = [`${products},${address}`, `${address},${products}`];
  // Style 1 stays at one button because its layout leaves out the wishlist. The first two styles
  // gain a search strip, the next two a location band.
  await seesBars([`${search}1`, `${search}2`, `${location}2`, `${location}2`, ...always(2)]);
  await page.getByRole('switch', { name: 'Show Logo' }).click();
  // The logo replaces the title but not the strip, so styles 1 and 2 lose the address and 3 and 4
  // the search.
  await seesBars([`${products}1`, `${products}2`, `${address}2`, `${address}2`, ...always(2)]);
});

test('the chosen bar is saved with all settings', async ({ page, shop }) => {
  await shop.save('lumeno_settings', {});
  await openAppBars(page);
  await expect(styleOf(page, 1).getByRole('radio')).toBeChecked();
  await styleOf(page, 3).getByRole('radio').click();
  await page.getByRole('switch', { name: 'Show Search Icon' }).click();
  await press(page, 'Action buttons');
  await press(page, 'Add');
  await backTo(page, 'Site Settings');
  await save(page);
  // The stored record began empty, so the switches left alone here show that default values are
  // written too. `toMatchObject` allows further fields.
  expect(await shop.saved('lumeno_settings')).toMatchObject({
    appBarStyle: {
      appBarType: 'STYLE3',
      cart: true,
      searchIcon: true,
      wishListIcon: false,
      searchBar: false,
      location: false,
      barcode: false,
      logo: false,
      drawer: false,
      actions: [{ title: 'New', leading: 'CupertinoIcons.home', linkId: '0' }],
    },
    searchIcon: expect.stringMatching(/\.search_2_line$/),
  });
});
