import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

/** Where an element is once it rests. While a page opens, all that is on it moves. */
export async function restingPlace(target: Locator) {
  const place = async () => {
    await target.evaluate(() => new Promise((seen) => requestAnimationFrame(() => requestAnimationFrame(seen))));
    return (await target.boundingBox())!;
  };
  let [before, now] = [await place(), await place()];
  while (before.x !== now.x || before.y !== now.y) [before, now] = [now, await place()];
  return now;
}

/** The middle of an element, once it rests. Before that, a press would miss it. */
export async function middleOf(target: Locator): Promise<Point> {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = await restingPlace(target);
  return { x: x + width / 2, y: y + height / 2 };
}

/** Waits until the last page has finished opening or closing, and accepts touches. */
export async function waitForTransition(page: Page) {
  await page.evaluate(() => new Promise((seen) => requestAnimationFrame(() => requestAnimationFrame(seen))));
  // `waitForFunction` checks in every frame; `expect` would pause between its attempts.
  await page.waitForFunction(() => {
    const top = [...document.querySelectorAll('.stacked-view')].at(-1);
    return top && getComputedStyle(top).pointerEvents === 'auto';
  });
}

/** Waits until a press counts again after a row was dropped, which takes a moment that is too short for a person. */
export const waitForDrop = (page: Page) =>
  page.waitForFunction(() => {
    let isHeard = false;
    const { documentElement } = document;
    documentElement.addEventListener('click', () => (isHeard = true), { once: true });
    documentElement.dispatchEvent(new MouseEvent('click'));
    return isHeard;
  });

/** Checks that a toast doesn't cover a button. The mouse keeps the toast until then. */
export async function expectFreeOfToast(page: Page, button: Locator) {
  await page.locator('.toast').hover();
  await button.click({ trial: true, timeout: 10_000 });
}

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Finds a `TapTarget` by its button's name. The button itself takes no touches. */
export const tapTarget = (page: Page, name: string) =>
  page.locator('.tap-target', { has: page.getByRole('button', { name, exact: true }) });

/** Moves a finger in steps, as a person does. Before moving, the finger rests until `isHeld` resolves. */
export async function drag(page: Page, from: Point, by: Point, isHeld?: () => Promise<void>): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [from]);
  await isHeld?.();
  for (const share of [0.1, 0.3, 0.5, 0.7, 0.9, 1]) {
    await touch('touchMove', [{ x: from.x + by.x * share, y: from.y + by.y * share }]);
    await page.waitForTimeout(16);
  }
  await touch('touchEnd', []);
}
