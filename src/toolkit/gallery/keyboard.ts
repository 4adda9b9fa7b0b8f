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
  // After the space bar, a `ReorderList` only listens for arrow keys from the next timer on, which may come late.
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await pressAndHear('ArrowDown', 'is over position 2 of');
  await pressAndHear('Space', 'is dropped at position 2 of');
}
