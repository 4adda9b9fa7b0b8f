import { expect, type Page } from '@playwright/test';

/** Moves the first entry of a list below the second with the keys, starting from its handle, which has the focus. */
export async function moveFirstDown(page: Page, name: string) {
  const pressAndHear = async (key: string, told: string) => {
    await page.keyboard.press(key);
    await expect(page.getByText(`${name} ${told}`)).toBeAttached();
  };
  await pressAndHear('Space', 'is over position 1 of');
  // The list hears the arrow keys from the next turn of the timers on, which a busy browser puts off.
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await pressAndHear('ArrowDown', 'is over position 2 of');
  await pressAndHear('Space', 'is dropped at position 2 of');
}
