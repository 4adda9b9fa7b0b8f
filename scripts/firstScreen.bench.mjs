import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { build } from './build.mjs';
import { bytesLoaded } from './bytesLoaded.mjs';
import { installChromium, systemChromium } from './chromium.mjs';
import { root } from './install.mjs';
import { startHost } from './startHost.mjs';

/** What a new owner's browser loads until the application stands, before the shop's design has come. */
async function firstScreen() {
  installChromium();
  const folder = join(root, '.cache/first-screen');
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  await build(['production', 'host'], folder);
  const address = await startHost(folder);
  const browser = await chromium.launch({ executablePath: systemChromium() });
  const page = await browser.newPage();
  const isDesign = (request) => request.postData()?.includes('design_app_details');
  await page.route('**/api/request', (route) => (isDesign(route.request()) ? undefined : route.continue()));
  await page.goto(address);
  await page.locator('.home-canvas').waitFor();
  await page.evaluate(() => document.fonts.ready);
  const bytes = await bytesLoaded(page);
  await browser.close();
  return Object.entries(bytes)
    .map(([kind, size]) => `${kind} ${Math.round(size / 1000)} kB`)
    .join(', ');
}

export default {
  'loaded until the first screen is seen, compressed': { figure: firstScreen, budget: '200 kB of script' },
};
