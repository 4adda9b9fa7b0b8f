import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { inWindow } from '../../../demo_shop/inWindow';
import { WebKit } from '../../../scripts/webkit.mjs';
import { openThemeEditor } from '../../designer/ownerSteps';
import { drag, middleOf, press, restingPlace } from '../../toolkit/gallery/finger';

const panel = (page: Page, name: string) => page.getByRole('tabpanel', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/** The scroll position once scrolling has stopped. */
const placeOf = (scroller: Locator) =>
  scroller.evaluate(async (element) => {
    for (let place = -1; place !== element.scrollTop; ) {
      place = element.scrollTop;
      await new Promise((resolve) => setTimeout(resolve, 100));
      // On a slow machine, 100 ms can pass without a new frame.
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
    }
    return Math.round(element.scrollTop);
  });

test('the editor begins with colors, and then where it was left', async ({ page }) => {
  await openThemeEditor(page);
  await expect(panel(page, 'Theme colors')).toBeInViewport();
  await button(page, 'Introduction').first().click();
  await expect(panel(page, 'Introduction')).toBeInViewport();
  await openThemeEditor(page);
  await expect(panel(page, 'Introduction')).toBeInViewport();
});

test('up to 1079 wide a bar of panels lies on top, from 1080 on two panels have a selector each', async ({ page }) => {
  await page.setViewportSize({ width: 1079, height: 800 });
  await openThemeEditor(page);
  const selectors = page.getByRole('tablist', { name: 'Panels' });
  const schemes = page.getByRole('toolbar', { name: 'Color schemes' });
  await expect(selectors).toHaveAttribute('aria-orientation', 'horizontal');
  const cutOff = await button(page, 'Seeded ColorScheme').evaluate((tab) => {
    tab.querySelector<HTMLElement>('.panel-tab-title')!.style.fontSize = '20px';
    return [tab.scrollWidth - tab.clientWidth, tab.scrollHeight - tab.clientHeight];
  });
  expect(cutOff, 'with larger text').toEqual([0, 0]);
  await button(page, 'Card').press('Enter');

  await page.setViewportSize({ width: 1080, height: 800 });
  await expect(selectors).toHaveCount(2);
  await expect(schemes).toHaveAttribute('aria-orientation', 'vertical');
  const [left, right, ofSchemes] = await Promise.all(
    [selectors.first(), selectors.last(), schemes].map(async (it) => (await it.boundingBox())!),
  );
  expect(left!.x + left!.width).toBeLessThan(right!.x);
  expect(right!.x + right!.width).toBeLessThanOrEqual(ofSchemes!.x);
  await expect(panel(page, 'Card')).toBeInViewport();
  await expect(page.getByTitle('iPhone 13')).toBeInViewport({ ratio: 0.99 });
  const rows = panel(page, 'Card').getByRole('region').first();
  const top = async () => (await rows.boundingBox())!.y;
  const before = (await restingPlace(rows)).y;
  await press(page, 'Colors on top');
  await expect.poll(top).toBeGreaterThan(before);
  await press(page, 'Colors on side');
  await expect.poll(top).toBe(before);

  await button(page, 'Slider').last().click();
  await expect(panel(page, 'Slider')).toBeVisible();
  await expect(panel(page, 'Card')).toBeVisible();
  await button(page, 'Theme simulator').first().click();
  await button(page, 'Theme simulator').last().click();
  await expect(selectors.first().getByRole('tab', { name: 'Slider', selected: true })).toBeVisible();
  await expect(selectors.last().getByRole('tab', { name: 'Theme simulator', selected: true })).toBeVisible();
});

test('a window that crosses that width keeps in view what was in view', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1000 });
  await openThemeEditor(page);
  await button(page, 'Component themes').click();
  const row = panel(page, 'Component themes').getByText('Mock platform', { exact: true });
  const top = async () => (await row.boundingBox())!.y;
  await row.evaluate((element) => element.scrollIntoView({ block: 'start' }));
  await placeOf(panel(page, 'Component themes'));
  const before = await top();
  for (const width of [1180, 820]) {
    await page.setViewportSize({ width, height: 1000 });
    await expect(page.getByRole('tablist', { name: 'Panels' })).toHaveCount(width === 1180 ? 2 : 1);
    // The row may move a little, because rows change their height and the bar above them comes or goes.
    await expect.poll(async () => Math.abs((await top()) - before)).toBeLessThan(200);
  }
});

test('the panel at the side is chosen in its own header, by keyboard, too', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await openThemeEditor(page);
  const choose = page.getByRole('button', { name: 'Choose another panel' });
  await choose.press('Enter');
  await page.getByRole('menuitemradio', { name: 'Card', exact: true }).press('Enter');
  await expect(panel(page, 'Card')).toBeInViewport();
  await expect(panel(page, 'Theme colors')).toBeInViewport();
  await expect(choose).toBeFocused();
});

test('the bar comes back for who moves into it by keyboard', async ({ page }) => {
  await page.setViewportSize({ width: 700, height: 800 });
  await openThemeEditor(page);
  await button(page, 'Component themes').press('Enter');
  const schemes = page.getByRole('toolbar', { name: 'Color schemes' });
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(panel(page, 'Component themes').locator(':focus')).toBeVisible();
  await placeOf(panel(page, 'Component themes'));
  await page.mouse.move(400, 600);
  await page.mouse.wheel(0, 400);
  await expect(schemes).not.toBeInViewport();
  await placeOf(panel(page, 'Component themes'));
  await page.keyboard.press('Shift+Tab');
  await expect(schemes).toBeInViewport({ ratio: 1 });
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true });

  test('a swipe goes to the next panel, which is still there after a reload', async ({ page }) => {
    await openThemeEditor(page);
    const bar = page.getByRole('tablist', { name: 'Panels' });
    await button(page, 'Component themes').tap();
    await button(page, 'Theme colors').tap();
    await expect(panel(page, 'Theme colors')).toBeInViewport({ ratio: 0.9 });
    const place = await bar.evaluate(({ scrollLeft }) => scrollLeft);
    await drag(page, { x: 330, y: 600 }, { x: -260, y: 0 });
    await expect(panel(page, 'Seeded ColorScheme')).toBeInViewport({ ratio: 0.9 });
    await expect.poll(() => bar.evaluate(({ scrollLeft }) => scrollLeft)).toBeGreaterThan(place);
    await expect(button(page, 'Seeded ColorScheme')).toBeInViewport({ ratio: 1 });

    await openThemeEditor(page);
    await expect(panel(page, 'Seeded ColorScheme')).toBeInViewport({ ratio: 0.9 });
    await expect(button(page, 'Seeded ColorScheme')).toBeInViewport({ ratio: 1 });
  });

  test('a swipe from the edge opens the menu and leaves the panel where it is', async ({ page }) => {
    await openThemeEditor(page);
    await button(page, 'Component themes').tap();
    const keepMenu = page.getByRole('button', { name: 'Keep menu in view' });
    // The finger starts beside a switch, which must not catch it.
    const { y } = await middleOf(panel(page, 'Component themes').getByRole('switch').first());
    await drag(page, { x: 4, y }, { x: 260, y: 0 });
    await expect(keepMenu).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(keepMenu).toBeHidden();
    await expect(panel(page, 'Component themes')).toBeInViewport({ ratio: 0.9 });
  });

  test('the bar leaves its room to the panel and comes back, and a panel is found where it was left', async ({
    page,
  }) => {
    await openThemeEditor(page);
    const chosen = panel(page, 'Component themes');
    await button(page, 'Component themes').tap();
    // A finger stops what still moves, so each drag waits until the panel rests.
    await expect(chosen).toBeInViewport({ ratio: 0.9 });
    await restingPlace(chosen.getByRole('slider').first());
    await drag(page, { x: 200, y: 700 }, { x: 0, y: -400 });
    await expect(button(page, 'Component themes')).not.toBeInViewport();
    await placeOf(chosen);
    await drag(page, { x: 200, y: 400 }, { x: 0, y: 150 });
    await expect(button(page, 'Component themes')).toBeInViewport({ ratio: 1 });
    // The colour schemes are visible only at the top of a panel.
    await expect(page.getByRole('toolbar', { name: 'Color schemes' })).not.toBeInViewport();

    const place = await placeOf(chosen);
    expect(place).toBeGreaterThan(100);
    await button(page, 'Premade designs').tap();
    await expect(page.getByRole('toolbar', { name: 'Color schemes' })).toBeInViewport();
    await button(page, 'Component themes').tap();
    await expect.poll(() => placeOf(chosen)).toBe(place);
  });

  test('a finger on the bar moves what it points at, and the bar never rests half in view', async ({ page }) => {
    await openThemeEditor(page);
    const bar = page.getByRole('tablist', { name: 'Panels' });
    await button(page, 'Component themes').tap();
    const chosen = panel(page, 'Component themes');
    await drag(page, await middleOf(bar), { x: -150, y: 0 });
    await expect.poll(() => bar.evaluate(({ scrollLeft }) => scrollLeft)).toBeGreaterThan(100);
    expect(await placeOf(chosen)).toBe(0);

    // The drag is longer than the header is high, because its first step doesn't scroll, and on a slow machine the
    // panel doesn't glide on afterwards.
    await drag(page, await middleOf(bar), { x: 0, y: -190 });
    expect(await placeOf(chosen)).toBeGreaterThan(160);
    await expect(bar).not.toBeInViewport();
    await drag(page, { x: 200, y: 500 }, { x: 0, y: 40 });
    await expect(bar).toBeInViewport({ ratio: 1 });
    await drag(page, { x: 200, y: 500 }, { x: 0, y: -40 });
    await expect(bar).not.toBeInViewport();
  });
});

test('of all panels open at once those near the window are built, and the page stays where it is', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openThemeEditor(page);
  await press(page, 'Grid view');
  await press(page, 'Expand all');
  const card = (name: string) => page.getByRole('region', { name, exact: true });
  await expect(card('Introduction').getByRole('switch').first()).toBeVisible();
  await expect(card('Menus').getByRole('slider')).toHaveCount(0);
  await expect(card('Introduction')).toBeInViewport();
  await card('Menus').scrollIntoViewIfNeeded();
  await expect(card('Menus').getByRole('slider').first()).toBeVisible();
});

test('panels that were seen are built again as high as they were, so that nothing moves on the way back', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openThemeEditor(page);
  await press(page, 'Grid view');
  await press(page, 'Expand all');
  const places = await page.locator('.panel-grid').evaluate(async (grid) => {
    const cards = [...grid.querySelectorAll('.panel-card')];
    const isEmptyInView = (card: Element) => {
      const { top, bottom } = card.getBoundingClientRect();
      return bottom > 0 && top < innerHeight && !card.querySelector('.theme-row');
    };
    const scrollTo = async (top: number) => {
      grid.scrollTop = top;
      do for (let i = 0; i < 3; i++) await new Promise(requestAnimationFrame);
      while (cards.some(isEmptyInView));
    };
    for (let top = 0; top <= 6000; top += 400) await scrollTo(top);
    const target = cards.find((card) => card.getBoundingClientRect().top > 0)!;
    const places = new Set<number>();
    for (let top = 6000; top >= 0; top -= 400) {
      await scrollTo(top);
      places.add(Math.round(target.getBoundingClientRect().top + grid.scrollTop));
    }
    return [...places];
  });
  expect(places).toHaveLength(1);
});

test('in WebKit a wheel moves the panel and its bar, and turns to the next, which a narrower window shows whole', async ({
  baseURL,
}) => {
  await inWindow(WebKit, { width: 400, height: 800 }, async (page) => {
    const panelInView = '//*[@role="tabpanel"]';
    const boxOf = (role: string) =>
      page.run(
        'const { left, bottom } = document.querySelector(arguments[0]).getBoundingClientRect(); return { left, bottom }',
        `[role=${role}]`,
      );
    await page.goto(baseURL);
    await page.press('//button[@aria-label="Theme" or normalize-space()="Theme"]');
    await page.press('//button[normalize-space()="Flex Theme"]');
    await page.press('//*[@role="tab"][contains(normalize-space(), "Component themes")]');
    await page.wheel(panelInView, 0, 200);
    await expect.poll(async () => (await boxOf('tablist')).bottom).toBeLessThanOrEqual(64);
    await page.wheel(panelInView, 0, -100);
    await expect.poll(async () => (await boxOf('tablist')).bottom).toBeGreaterThan(140);
    await page.wheel(panelInView, 280, 0);
    await page.find(`${panelInView}[@aria-label="Theme colors"]`);
    await expect.poll(async () => (await boxOf('tabpanel')).left).toBe(0);

    await page.resize({ width: 340, height: 800 });
    const hidden =
      'const { scrollHeight, clientHeight } = document.querySelector("[role=tabpanel] .reveal-content"); return [innerWidth, scrollHeight - clientHeight]';
    await expect.poll(() => page.run(hidden)).toEqual([340, 0]);
  });
});
