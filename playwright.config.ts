import { existsSync } from 'node:fs';
import { defineConfig, devices } from '@playwright/test';

const appPort = Number(process.env.TEST_APP_PORT ?? 4700);
const galleryPort = Number(process.env.TEST_GALLERY_PORT ?? 4710);

/** The system's Chromium where there is one; else the one that Playwright installed. */
const chromium = [
  process.env.CHROMIUM,
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
].find((path) => path && existsSync(path));

/**
 * Tests of the application (`*.browser.ts`) run against the real host with its demo shop; tests in `toolkit/` against
 * the page of all components. `node scripts/browser.mjs` builds both and starts this.
 */
export default defineConfig({
  testMatch: '**/*.browser.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 2,
  retries: 0,
  timeout: 30_000,
  reporter: [['list']],
  use: { launchOptions: { executablePath: chromium }, trace: 'retain-on-failure' },
  projects: [
    {
      name: 'components',
      testMatch: 'src/toolkit/**/*.browser.ts',
      use: { ...devices['Desktop Chrome'], baseURL: `http://127.0.0.1:${galleryPort}` },
    },
    {
      name: 'application',
      testIgnore: 'src/toolkit/**',
      use: { ...devices['Desktop Chrome'], baseURL: `http://127.0.0.1:${appPort}` },
    },
  ],
});
