import { defineConfig, devices } from '@playwright/test';
import { systemChromium } from './scripts/chromium.mjs';

/**
 * `node scripts/browser.mjs` builds the application, starts its host and runs this. The page of all components stands
 * beside the application, at `/gallery.html`.
 */
export default defineConfig({
  testMatch: '**/*.browser.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 2,
  timeout: 30_000,
  reporter: 'list',
  use: {
    ...devices['Desktop Chrome'],
    baseURL: process.env.TEST_ADDRESS,
    launchOptions: { executablePath: systemChromium() },
    trace: 'retain-on-failure',
  },
});
