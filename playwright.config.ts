import { defineConfig, devices } from '@playwright/test';
import { systemChromium } from './scripts/chromium.mjs';

/** `node scripts/browser.mjs` builds the application, starts its host and runs these tests. */
export default defineConfig({
  testMatch: '**/*.browser.ts',
  fullyParallel: true,
  // Each worker keeps about one core busy, and the processes that the tests start need some of the rest.
  workers: '75%',
  // Long enough that no test fails only because the machine is busy.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  // A test that passes only in the second run is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    ...devices['Desktop Chrome'],
    baseURL: process.env.TEST_ADDRESS,
    // Without this, Chromium redraws only what has changed, and smooths its edges a little differently in screenshots.
    launchOptions: { executablePath: systemChromium(), args: ['--disable-partial-raster'] },
    // Recording every test takes a third of the time. `--trace on` shows what happened in one that fails.
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
  },
});
