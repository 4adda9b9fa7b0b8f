// Everything that must hold: types, style, room borders, logic, and the application in a real browser.
import { run, runBin } from './install.mjs';
import './check.mjs';
import { installWebKit } from './webkit.mjs';

runBin('vitest/vitest.mjs', 'run');
if (!installWebKit()) console.log('WebKit isn’t tested here: its driver can only be installed on Debian, as root.');
run(process.execPath, ['scripts/browser.mjs']);
