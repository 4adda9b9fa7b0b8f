import { spawn } from 'node:child_process';
import { join } from 'node:path';

/** Starts the host that was built into `folder`, with empty data, and gives its address. Ends it with this process. */
export function startHost(folder) {
  const host = spawn(process.execPath, [join(folder, 'host/main.js')], {
    env: { ...process.env, HOST: '', PORT: 0, DATA_DIR: join(folder, 'data'), SITE_TIMEOUT: 10 },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The host must end before other listeners delete its folder.
  process.prependListener('exit', () => host.kill());
  return new Promise((ready, failed) => {
    host.stdout.once('data', (text) => ready(String(text).match(/http:\S+/)[0]));
    host.once('exit', () => failed(new Error('The host ended before it was ready.')));
  });
}
