import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

export async function middleOf(target: Locator): Promise<Point> {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Waits as a person does who looks first: until one page has closed, or what has opened can be touched. */
export async function look(page: Page) {
  await page.evaluate(() => new Promise((seen) => requestAnimationFrame(() => requestAnimationFrame(seen))));
  // Looks with each frame, where an `expect` would sleep in between.
  await page.waitForFunction(() => {
    const top = [...document.querySelectorAll('.stacked-view')].at(-1);
    return top && getComputedStyle(top).pointerEvents === 'auto';
  });
}

/** Presses the button that is called exactly so. */
export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** What stands for the button that is called so, which itself lies under everything that can be touched in it. */
export const tapTarget = (page: Page, name: string) =>
  page.locator('.tap-target', { has: page.getByRole('button', { name, exact: true }) });

/** Drags a finger as a person does, in steps. It rests before it moves until `isHeld` is done. */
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
