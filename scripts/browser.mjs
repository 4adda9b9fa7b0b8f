// Builds the application, starts its host with empty data, and runs the browser tests against it.
// Arguments go to Playwright: `node scripts/browser.mjs src/toolkit -g slider`.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './build.mjs';
import { installChromium } from './chromium.mjs';
import { install, root } from './install.mjs';
import { startHost } from './startHost.mjs';

const ended = (child) => new Promise((done) => child.once('exit', done));

install();
installChromium();
const folder = mkdtempSync(join(tmpdir(), 'vantaro-test-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));

console.log('Building for the browser tests …');
await build(['production', 'gallery', 'host'], folder);
cpSync(join(folder, 'gallery'), join(folder, 'app'), { recursive: true });
// Marks the built host as ES modules for the tests, which start hosts of their own.
writeFileSync(join(folder, 'package.json'), '{ "type": "module" }');

const address = await startHost(folder);

const tests = spawn(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', ...process.argv.slice(2)], {
  cwd: root,
  env: { ...process.env, TEST_ADDRESS: address, TEST_BUILD: folder },
  stdio: 'inherit',
});
process.prependListener('exit', () => tests.kill());
process.exit((await ended(tests)) ?? 1);
