import { defineConfig, devices } from '@playwright/test';
import { systemChromium } from './scripts/chromium.mjs';

/**
 * `node scripts/browser.mjs` builds the application, starts its host and runs this. The page of all components stands
 * beside the application, at `/gallery.html`.
 */
export default defineConfig({
  testMatch: '**/*.browser.ts',
  fullyParallel: true,
  // Each keeps about one core busy, and the tests' own processes want some of the rest.
  workers: '75%',
  // Long, since a busy machine is no fault of the application.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  // What passes only then is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    ...devices['Desktop Chrome'],
    baseURL: process.env.TEST_ADDRESS,
    // Chromium would draw only what has changed, and that is smoothed a little differently: the same page, another picture.
    launchOptions: { executablePath: systemChromium(), args: ['--disable-partial-raster'] },
    // To record all of them costs a third of the time. `--trace on` shows what happened in one that fails.
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
  },
});
