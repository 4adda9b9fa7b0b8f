import { writeFileSync } from 'node:fs';
import { test } from '@playwright/test';
import type { DrivenWindow } from '../scripts/DrivenWindow.mjs';
import type { Firefox } from '../scripts/firefox.mjs';
import type { WebKit } from '../scripts/webkit.mjs';

interface Device {
  width: number;
  height: number;
  /** Touch works in Firefox only. WebKit is always driven with a mouse. */
  hasTouch?: boolean;
}

/** Tests in a browser that Playwright can't drive, or skips the test if that browser is missing or doesn't start. */
export async function inWindow(
  Browser: typeof Firefox | typeof WebKit,
  device: Device,
  use: (page: DrivenWindow) => Promise<void>,
) {
  test.skip(!Browser.isInstalled(), `${Browser.name} isn’t installed.`);
  // Starting another browser takes long on a busy machine.
  test.slow();
  const page = await Browser.open(device).catch((error: Error) => error);
  if (page instanceof Error) {
    console.log(`${Browser.name} isn’t tested, since it doesn’t start here. ${page.message}`);
    return test.skip();
  }
  try {
    await use(page);
  } catch (error) {
    writeFileSync(test.info().outputPath(`${Browser.name}.png`), await page.screenshot());
    throw error;
  } finally {
    await page.close();
  }
}
