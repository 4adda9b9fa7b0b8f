// A browser for the tests: the system's own, else Debian's package, else the one that Playwright brings.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { run, runBin } from './install.mjs';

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
  const root = process.getuid?.() === 0;
  if (root && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium for the browser tests …');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], { env });
    run('apt-get', ['install', '-qq', '-y', '--no-install-recommends', 'chromium-headless-shell'], { env });
  } else {
    runBin('@playwright/test/cli.js', 'install', 'chromium');
  }
}
