import { spawnSync } from 'node:child_process';

const patience = [
  'Acquire::Retries=1',
  'Acquire::http::Timeout=20',
  'Acquire::https::Timeout=20',
  'DPkg::Lock::Timeout=60',
];

const apt = (...args) =>
  spawnSync('apt-get', [...patience.flatMap((it) => ['-o', it]), '-qq', '-y', ...args], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    stdio: ['ignore', 'ignore', 'inherit'],
    timeout: 300_000,
  });

let isUpdated = false;

/** Installs Debian packages if this is Debian and the user is root. Never throws, so check whether they are there. */
export function installPackages(browser, ...packages) {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.log(`Installing ${browser} for the browser tests …`);
  if (!isUpdated) apt('update');
  isUpdated = true;
  apt('install', '--no-install-recommends', ...packages);
}
