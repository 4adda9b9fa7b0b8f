import { test } from '@playwright/test';
import type { DrivenWindow } from '../scripts/DrivenWindow.mjs';
import type { Firefox } from '../scripts/firefox.mjs';
import type { WebKit } from '../scripts/webkit.mjs';

interface Device {
  width: number;
  height: number;
  /** Used with a finger where the browser can be, else with the mouse. */
  hasTouch?: boolean;
}

/** In a browser that Playwright can't drive. Where it isn't installed or doesn't start, the test is skipped. */
export async function inWindow(
  Browser: typeof Firefox | typeof WebKit,
  device: Device,
  use: (page: DrivenWindow) => Promise<void>,
) {
  test.skip(!Browser.isInstalled(), `${Browser.name} isn’t installed.`);
  // It starts a browser of its own, which takes long on a busy machine.
  test.slow();
  const page = await Browser.open(device).catch((error: Error) => error);
  if (page instanceof Error) {
    console.log(`${Browser.name} isn’t tested, since it doesn’t start here. ${page.message}`);
    return test.skip();
  }
  try {
    await use(page);
  } catch (error) {
    await test.info().attach(Browser.name, { body: await page.screenshot(), contentType: 'image/png' });
    throw error;
  } finally {
    await page.close();
  }
}
