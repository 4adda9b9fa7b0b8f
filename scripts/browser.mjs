// Builds the application, starts its host with empty data, and runs the browser tests against it.
// Arguments go to Playwright: `node scripts/browser.mjs src/toolkit -g slider`.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './build.mjs';
import { installChromium } from './chromium.mjs';
import { install, root } from './install.mjs';

const freePort = () =>
  new Promise((found) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address();
      probe.close(() => found(port));
    });
  });

const started = (host) =>
  new Promise((ready, failed) => {
    host.stdout.once('data', ready);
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

const port = await freePort();
const host = spawn(process.execPath, [join(folder, 'host/main.js')], {
  env: { ...process.env, HOST: '', PORT: port, DATA_DIR: join(folder, 'data'), SITE_TIMEOUT: 3 },
  stdio: ['ignore', 'pipe', 'inherit'],
});
children.push(host);
await started(host);

const tests = spawn(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', ...process.argv.slice(2)], {
  cwd: root,
  env: { ...process.env, TEST_ADDRESS: `http://127.0.0.1:${port}` },
  stdio: 'inherit',
});
children.push(tests);
process.exit((await ended(tests)) ?? 1);
