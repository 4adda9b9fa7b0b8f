// Installs the packages in the lock file if they are missing. Uses only Node.js, since no package may be there yet.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');

/** Shows the command's output, and ends this process when the command fails. */
export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) console.error(`${command} could not be started: ${error.message}`);
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs a package's program; `name` is its path in `node_modules`. */
export function runBin(name, ...args) {
  run(process.execPath, [resolve(root, 'node_modules', name), ...args]);
}

/** Whether the installed packages match the lock file. Without `withTools`, packages for developers may be missing. */
function isInstalled(withTools) {
  const installed = resolve(root, 'node_modules/.package-lock.json');
  if (!existsSync(installed)) return false;
  const packagesOf = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  const present = packagesOf(installed);
  return Object.entries(packagesOf(resolve(root, 'package-lock.json'))).every(
    // Optional packages may be missing, since they are for other systems.
    ([path, { version, optional, dev }]) =>
      !path || (path in present ? present[path].version === version : optional || (dev && !withTools)),
  );
}

export function install({ withTools = true } = {}) {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Vantaro needs Node.js 20.19 or later; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (isInstalled(withTools)) return;
  console.log('Installing packages (only this once) …');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error', ...(withTools ? [] : ['--omit=dev'])], {
    shell: process.platform === 'win32',
  });
}
