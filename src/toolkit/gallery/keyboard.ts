import { expect, type Page } from '@playwright/test';

/**
 * Uses the keyboard to move the first entry of a `ReorderList` below the second. The entry's handle must have the
 * focus.
 */
export async function moveFirstDown(page: Page, name: string) {
  const pressAndHear = async (key: string, told: string) => {
    await page.keyboard.press(key);
    await expect(page.getByText(`${name} ${told}`)).toBeAttached();
  };
  await pressAndHear('Space', 'is over position 1 of');
  // A `ReorderList` only listens for the arrow keys one timer after the space bar, which a busy browser delays.
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await pressAndHear('ArrowDown', 'is over position 2 of');
  await pressAndHear('Space', 'is dropped at position 2 of');
}
