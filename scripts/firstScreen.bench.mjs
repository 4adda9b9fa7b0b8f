import { readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from './build.mjs';
import { root } from './install.mjs';

/** What the browser loads before it can show anything. */
async function scriptOfFirstScreen() {
  const folder = join(root, '.cache/first-screen');
  await build(['production'], folder);
  const page = readFileSync(join(folder, 'app/index.html'), 'utf8');
  const scripts = [...page.matchAll(/(?:src|href)="(\/assets\/[^"]+\.js)"/g)];
  const bytes = scripts.reduce((sum, [, path]) => sum + statSync(join(folder, 'app', `${path}.gz`)).size, 0);
  rmSync(folder, { recursive: true });
  return `${Math.round(bytes / 1000)} kB`;
}

export default {
  'script of the first screen, compressed': { figure: scriptOfFirstScreen, budget: '300 kB' },
};
