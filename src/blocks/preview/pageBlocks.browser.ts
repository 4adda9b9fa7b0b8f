import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { inWindow } from '../../../demo_shop/inWindow';
import { WebKit } from '../../../scripts/webkit.mjs';

test.use({ viewport: { width: 400, height: 800 } });

const COUNT = 120;
const titled = (index: number) => ({
  blockType: 'bannerList',
  title: `Block ${index}`,
  showTitle: true,
  headerAlign: 'top_left',
  childHeight: 100 + (index % 7) * 60,
  children: [{}],
});

test.beforeEach(async ({ page, shop }) => {
  await shop.save(
    'lumeno_blocks',
    Array.from({ length: COUNT }, (_, index) => titled(index)),
  );
  await page.goto('/');
  await expect(title(page, 0)).toBeVisible();
  // Turns scroll anchoring off in Chromium, because Safari doesn't have it.
  await scroller(page).evaluate((it) => it.setAttribute('style', 'overflow-anchor: none'));
});

const title = (page: Page, index: number) => page.getByText(`Block ${index}`, { exact: true });
const scroller = (page: Page) => page.locator('.page-body:has(.block-place)');
const heightOf = (page: Page) => scroller(page).evaluate((it) => it.scrollHeight);

/** Scrolls to the end of the page, and waits at each step until the blocks in view are drawn. */
const lookAtAll = (page: Page) =>
  scroller(page).evaluate(async (it) => {
    const isBuilt = () =>
      [...it.querySelectorAll('.block-place:empty')].every((place) => {
        const { top, bottom } = place.getBoundingClientRect();
        return bottom < 0 || top > 800;
      });
    while (it.scrollTop + it.clientHeight < it.scrollHeight - 1) {
      it.scrollTop += 400;
      do await new Promise(requestAnimationFrame);
      while (!isBuilt());
    }
  });

test('blocks that are far away again are dropped, and the page stays as it is', async ({ page }) => {
  await lookAtAll(page);
  await expect(title(page, COUNT - 1)).toBeInViewport();
  const height = await heightOf(page);
  await expect(title(page, 0)).toHaveCount(0);
  expect(await page.locator('.block-place > *').count()).toBeLessThan(30);
  expect(await heightOf(page)).toBe(height);
  for (const place of [0.5, 0]) {
    await scroller(page).evaluate((it, share) => {
      it.scrollTop = share * it.scrollHeight;
    }, place);
    await expect(page.locator('.block-place > *').first()).toBeAttached();
    await expect(title(page, COUNT - 1)).toHaveCount(0);
    expect(await heightOf(page)).toBe(height);
  }
  await expect(title(page, 0)).toBeInViewport();
});

test('the block that has the focus stays, and so does the page while a block is edited', async ({ page }) => {
  const block = page.getByRole('button', { name: 'Banner List, Block 1', exact: true });
  await block.focus();
  await lookAtAll(page);
  await expect(title(page, COUNT - 1)).toBeInViewport();
  await expect(title(page, 0)).toHaveCount(0);
  await expect(block).toBeFocused();

  const last = page.getByRole('button', { name: `Banner List, Block ${COUNT - 1}`, exact: true });
  await last.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'Title' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(last).toBeFocused();
  await expect(last).toBeInViewport();
});

test('WebKit stays at the end of the page while blocks are drawn, and scrolls up without jumps', async ({
  baseURL,
}) => {
  await inWindow(WebKit, { width: 400, height: 800 }, async (page) => {
    /** Scrolls to the start (0) or the end (1) of the page. Tells which title is the last that is drawn. */
    const scrollTo = (place: 0 | 1) =>
      page.run(
        `const body = document.querySelector('.page-body');
        body.scrollTo(0, arguments[0] * body.scrollHeight);
        return [...body.querySelectorAll('.block-title')].at(-1)?.textContent;`,
        place,
      );
    const last = `Block ${COUNT - 1}`;
    await page.goto(baseURL);
    await page.find('//*[@class="block-place"]');
    await expect.poll(() => scrollTo(1)).toBe(last);
    await expect.poll(() => scrollTo(0)).not.toBe(last);
    await scrollTo(1);
    await page.find(`//*[@class="block-title"][.="${last}"]`);
    const jumps = await page.run(`
      const body = document.querySelector('.page-body');
      const jumps = [];
      for (let step = 0; step < 20; step++) {
        const seen = document.elementFromPoint(200, 400).closest('.block-place');
        const place = seen.getBoundingClientRect().top;
        body.scrollBy(0, -200);
        for (let frame = 0; frame < 10; frame++) await new Promise(requestAnimationFrame);
        jumps.push(Math.round(seen.getBoundingClientRect().top - place - 200));
      }
      return jumps;
    `);
    expect(jumps).toEqual(Array(20).fill(0));
  });
});
