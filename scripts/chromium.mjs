// Finds a Chromium for the tests: the system's own, else Debian's package, else the one that Playwright brings.
import { existsSync } from 'node:fs';
import { installPackages } from './apt.mjs';
import { runBin } from './install.mjs';

const places = [
  process.env.CHROMIUM,
  // The headless shell draws pages in half the time.
  '/usr/bin/chromium-headless-shell',
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
];

/** The path of the system's Chromium. If undefined, Playwright uses its own. */
export const systemChromium = () => places.find((path) => path && existsSync(path));

export function installChromium() {
  if (systemChromium()) return;
  installPackages('Chromium', 'chromium-headless-shell');
  if (!systemChromium()) runBin('@playwright/test/cli.js', 'install', 'chromium');
}
