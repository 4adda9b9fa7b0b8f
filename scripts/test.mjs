// Checks everything: types, style, imports between rooms, logic, and the application in real browsers.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { root, run, runBin } from './install.mjs';
import './check.mjs';
import { Firefox } from './firefox.mjs';
import { WebKit } from './webkit.mjs';

// Missing browsers are installed while the tests of logic run, which need none.
const browsers = spawn(process.execPath, ['scripts/installBrowsers.mjs'], { cwd: root, stdio: 'inherit' });
const areInstalled = once(browsers, 'exit');
runBin('vitest/vitest.mjs', 'run');
await areInstalled;
for (const { name, isInstalled } of [WebKit, Firefox]) {
  if (!isInstalled()) console.log(`${name} isn’t tested here: it can only be installed on Debian, as root.`);
}
run(process.execPath, ['scripts/browser.mjs']);
