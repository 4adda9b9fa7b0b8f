import { expect, type Locator, type Page, test } from '@playwright/test';
import { drag, middleOf, press, waitForTransition } from '../gallery/finger';

test.use({ hasTouch: true, viewport: { width: 400, height: 800 } });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=pages&scope=light3'));

/** Pauses the animations of all elements that match the selector. */
const hold = (page: Page, selector: string, rules = '') =>
  page.evaluate((rules) => {
    const held = new CSSStyleSheet();
    held.replaceSync(rules);
    document.adoptedStyleSheets = [held];
  }, `${rules} ${selector} { animation-play-state: paused !important }`);

test('a page gives its result, and what lies below keeps text, place and focus', async ({ page }) => {
  await page.getByLabel('Note').fill('Kept');
  const body = page.locator('.page-body').first();
  await body.evaluate((element) => element.scrollTo(0, 20));
  await press(page, 'Name');
  const place = await body.evaluate((element) => element.scrollTop);
  expect(place).toBeGreaterThan(0);
  await expect(page.getByRole('main', { name: 'Page 1' })).toBeFocused();
  await expect(page.getByLabel('Note')).toHaveCount(1);
  await expect(page.getByRole('textbox', { name: 'Note' })).toHaveCount(0);

  await page.getByLabel('Name').fill('Anna');
  await press(page, 'Use');
  await expect(page.locator('output')).toHaveText('Anna');
  await expect(page.getByLabel('Note')).toHaveValue('Kept');
  await expect(page.getByRole('button', { name: 'Name' })).toBeFocused();
  expect(await body.evaluate((element) => element.scrollTop)).toBe(place);
});

test('Back, Escape and the arrow each close the topmost page, and never the first', async ({ page }) => {
  await press(page, 'Name');
  for (const _ of [2, 3, 4]) await press(page, 'Next');
  await press(page, 'Block Kind');
  await page.goBack();
  await expect(page.getByRole('menu')).toHaveCount(0);
  await expect(page.getByRole('main', { name: 'Page 4' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('main', { name: 'Page 3' })).toBeVisible();
  // In Safari, this key has just canceled a Chinese or Japanese word.
  await page.locator('body').dispatchEvent('keydown', { key: 'Escape', keyCode: 229 });
  await expect(page.getByRole('main', { name: 'Page 3' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('main', { name: 'Page 2' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('main', { name: 'Page 1' })).toBeVisible();
  await page.goBack();
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect(page.locator('output')).toHaveText('nothing');
  await expect(page.getByRole('button')).not.toHaveCount(0);
});

test('a double tap on Back closes one page', async ({ page }) => {
  await press(page, 'Name');
  await press(page, 'Next');
  const back = await middleOf(page.getByRole('button', { name: 'Back' }));
  await page.mouse.dblclick(back.x, back.y);
  await expect(page.getByRole('main', { name: 'Page 2' })).toHaveCount(0);
  await expect(page.getByRole('main', { name: 'Page 1' })).toBeVisible();
});

test('tabs are swiped, keep what was typed, and make only what was shown', async ({ page }) => {
  await press(page, 'Tabs');
  const notes = page.getByPlaceholder(/Home|Favorites|Settings/);
  await expect(notes).toHaveCount(1);
  await page.getByLabel('Note in Home').fill('Kept');
  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(notes).toHaveCount(2);
  await expect(page.getByRole('tabpanel', { name: 'Settings' })).toBeInViewport({ ratio: 0.9 });
  await page.keyboard.press('Home');
  await expect(page.getByLabel('Note in Home')).toHaveValue('Kept');
  await expect(page.getByRole('tabpanel', { name: 'Home' })).toBeInViewport({ ratio: 0.9 });

  await drag(page, await middleOf(page.getByRole('tabpanel', { name: 'Home' })), { x: -250, y: 0 });
  await expect(page.getByRole('tab', { name: 'Favorites' })).toHaveAttribute('aria-selected', 'true');
  await expect(notes).toHaveCount(3);
});

test('where only the text is enlarged, tabs stay apart and icons within their buttons', async ({ page }) => {
  await press(page, 'Tabs');
  await page.evaluate(() => {
    const large = new CSSStyleSheet();
    large.replaceSync('.tab, .icon-view { font-size: 64px !important }');
    document.adoptedStyleSheets = [large];
  });
  const spilling = await page
    .locator('.tab, .icon-button')
    .evaluateAll((all) =>
      all.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth).map(({ outerHTML }) => outerHTML),
    );
  expect(spilling).toEqual([]);
});

test('a collapsing bar gets low, snaps, and grows when it is pulled', async ({ page }) => {
  await press(page, 'Picture');
  const bar = page.locator('.app-bar').last();
  const height = async () => (await bar.boundingBox())!.height;
  const { x, y } = await middleOf(page.getByText('Line 5', { exact: true }).last());
  await page.mouse.move(x, y);
  await page.mouse.wheel(0, 400);
  await expect.poll(height).toBe(64);
  await page.mouse.wheel(0, -120);
  await expect.poll(height).toBe(220);
  await page.mouse.wheel(0, -1000);
  await drag(page, { x, y }, { x: 0, y: 100 });
  await expect.poll(height).toBe(220);
});

test('a double tap opens one page, and presses nothing in it', async ({ page }) => {
  await press(page, 'Name');
  await page.getByRole('button', { name: 'Next' }).dblclick();
  await expect(page.getByRole('main', { name: 'Page 2' })).toBeVisible();
  await expect(page.getByRole('main', { name: 'Page 3' })).toHaveCount(0);
  await expect(page.getByRole('main', { name: 'Page 2' })).toBeFocused();
});

test('neither as it opens nor as it closes is a page’s text seen over that of the page below', async ({ page }) => {
  await hold(page, '*');
  const opened = page.getByRole('main', { name: 'Page 1', includeHidden: true });
  /** The milliseconds of a transition at which text of both pages can be seen at once. */
  const mixed = () =>
    opened.evaluate((it) => {
      const motions = it.getAnimations({ subtree: true }) as CSSAnimation[];
      const ways = motions.filter(({ animationName }) => /^(enter|leave)-/.test(animationName));
      const texts = it.querySelectorAll('.app-bar > *, .page-middle');
      const mixed = Array.from({ length: 30 }, (_, step) => step * 10).filter((time) => {
        for (const way of ways) way.currentTime = time;
        const isSeenThrough = /, 0(\.\d+)?\)|\/ 0/.test(getComputedStyle(it).backgroundColor);
        return isSeenThrough && [...texts].some((text) => Number(getComputedStyle(text).opacity) > 0.01);
      });
      for (const way of ways) way.finish();
      return { ways: ways.length > 0, mixed };
    });
  await press(page, 'Name');
  expect(await mixed()).toEqual({ ways: true, mixed: [] });
  await page.keyboard.press('Escape');
  expect(await mixed()).toEqual({ ways: true, mixed: [] });
  await expect(opened).toHaveCount(0);
});

test('a page grows out of its card and shrinks back into it, on a scaled device too, as long as the card is there', async ({
  page,
}) => {
  await hold(page, '.page', '.page-stack { scale: 0.7 }');
  const opened = page.locator('.page[aria-label="Out of its card"]');
  const card = page.locator('.tap-target', { hasText: 'Grows into a page' });
  const placeOf = (it: Locator) =>
    it.evaluate((element) => {
      const { x, y, width } = element.getBoundingClientRect();
      return [x, y, width].map(Math.round);
    });
  /** Pauses the transition at a time, and returns its name and the page's position. */
  const held = async (time: number) => {
    const way = await opened.evaluate((it, time) => {
      const [motion] = it.getAnimations();
      motion!.currentTime = time;
      return (motion as CSSAnimation).animationName;
    }, time);
    return [way, ...(await placeOf(opened))];
  };
  const arrive = () => opened.evaluate((it) => it.getAnimations()[0]!.finish());

  await card.click();
  expect(await held(0)).toEqual(['enter-from-card', ...(await placeOf(card))]);
  await arrive();
  await waitForTransition(page);
  const body = page.locator('.page-body').first();
  await body.evaluate((it) => it.scrollTo(0, 30));
  await page.keyboard.press('Escape');
  expect(await held(299.99)).toEqual(['leave-to-card', ...(await placeOf(card))]);
  await arrive();
  await expect(opened).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Card' })).toBeFocused();

  await card.click();
  await arrive();
  await waitForTransition(page);
  await card.evaluate((it) => it.remove());
  await page.keyboard.press('Escape');
  expect((await held(0))[0]).toBe('leave-page');
  await arrive();
  await expect(opened).toHaveCount(0);
});

test('a centered title stands in the middle of its bar, and never under a button', async ({ page }) => {
  await page.goto('/gallery.html?section=bars&scope=light3');
  const bars = () =>
    page.locator('.app-bar-row[data-centered]').evaluateAll((rows) =>
      rows.map((row) => {
        const [bar, before, title, after] = [row, ...row.children].map((part) => part.getBoundingClientRect());
        const offCenter = (title!.left + title!.right - bar!.left - bar!.right) / 2;
        return {
          offCenter: Math.round(offCenter),
          isFree: title!.left >= before!.right && title!.right <= after!.left,
        };
      }),
    );
  // Until the font has loaded, the second title is too long for the middle.
  await expect.poll(bars).toEqual([
    { offCenter: 0, isFree: true },
    { offCenter: 0, isFree: true },
    { offCenter: expect.any(Number), isFree: true },
  ]);
});
