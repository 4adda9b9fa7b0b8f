// Builds the application, starts its host with empty data, and runs the browser tests against it.
// Arguments go to Playwright: `node scripts/browser.mjs src/toolkit -g slider`.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './build.mjs';
import { installChromium } from './chromium.mjs';
import { install, root } from './install.mjs';

/** The address that the host prints when it is ready. */
const addressOf = (host) =>
  new Promise((ready, failed) => {
    host.stdout.once('data', (text) => ready(String(text).match(/http:\S+/)[0]));
    host.once('exit', () => failed(new Error('The host ended before it was ready.')));
  });

const ended = (child) => new Promise((done) => child.once('exit', done));

install();
installChromium();
const folder = mkdtempSync(join(tmpdir(), 'vantaro-test-'));
const children = [];
process.on('exit', () => {
  for (const child of children) child.kill();
  rmSync(folder, { recursive: true, force: true });
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));

console.log('Building for the browser tests …');
await build(['production', 'gallery', 'host'], folder);
cpSync(join(folder, 'gallery'), join(folder, 'app'), { recursive: true });
// The tests start hosts of their own.
writeFileSync(join(folder, 'package.json'), '{ "type": "module" }');

const host = spawn(process.execPath, [join(folder, 'host/main.js')], {
  env: { ...process.env, HOST: '', PORT: 0, DATA_DIR: join(folder, 'data'), SITE_TIMEOUT: 10 },
  stdio: ['ignore', 'pipe', 'inherit'],
});
children.push(host);
const address = await addressOf(host);

const tests = spawn(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', ...process.argv.slice(2)], {
  cwd: root,
  env: { ...process.env, TEST_ADDRESS: address, TEST_BUILD: folder },
  stdio: 'inherit',
});
children.push(tests);
process.exit((await ended(tests)) ?? 1);
