// A browser for the tests: the system's own, else Debian's package, else the one that Playwright brings.
import { existsSync } from 'node:fs';
import { installPackages } from './apt.mjs';
import { runBin } from './install.mjs';

const places = [
  process.env.CHROMIUM,
  // Draws pages in half the time.
  '/usr/bin/chromium-headless-shell',
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
];

/** The system's Chromium; undefined where only Playwright's own will do. */
export const systemChromium = () => places.find((path) => path && existsSync(path));

export function installChromium() {
  if (systemChromium()) return;
  installPackages('Chromium', 'chromium-headless-shell');
  if (!systemChromium()) runBin('@playwright/test/cli.js', 'install', 'chromium');
}
