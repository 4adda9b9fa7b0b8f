// Everything that must hold: types, style, room borders, logic, and the application in a real browser.
import { run, runBin } from './install.mjs';
import './check.mjs';

runBin('vitest/vitest.mjs', 'run');
run(process.execPath, ['scripts/browser.mjs']);
