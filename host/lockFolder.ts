import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import net from 'node:net';
import { join, resolve } from 'node:path';

const isWindows = process.platform === 'win32';

/** Windows has no sockets in folders, but names that one process can have, and that end with it. */
const pipeOf = (folder: string) => `\\\\.\\pipe\\vantaro-${createHash('sha256').update(resolve(folder)).digest('hex')}`;

const socketsIn = (folder: string) => readdirSync(folder).filter((name) => /^host-\d+\.socket$/.test(name));
const numberOf = (socket: string) => Number(/\d+/.exec(socket));

/** The path of a socket has to be short, so it is named from within its folder. */
function within<Result>(folder: string, use: () => Result): Result {
  const before = process.cwd();
  process.chdir(folder);
  try {
    return use();
  } finally {
    process.chdir(before);
  }
}

async function isAnswered(folder: string, socket: string): Promise<boolean> {
  const asking = within(folder, () => net.connect(socket));
  const isConnected = once(asking, 'connect').then(
    () => true,
    () => false,
  );
  return isConnected.finally(() => asking.destroy());
}

/** Rejects where another process has this one. */
async function listen(folder: string, socket: string) {
  const server = net.createServer((asking) => asking.on('error', () => {}).destroy());
  await once(
    within(folder, () => server.listen(socket)),
    'listening',
  );
  server.unref();
}

/**
 * Takes a data folder for as long as this process runs. False where another one has it: two would each write over what the
 * other keeps.
 */
export async function lockFolder(folder: string): Promise<boolean> {
  for (;;) {
    try {
      mkdirSync(folder, { recursive: true, mode: 0o700 });
      const found = isWindows ? [] : socketsIn(folder);
      for (const socket of found) if (await isAnswered(folder, socket)) return false;
      // Those found were left by processes that were killed. Of several that start at once, one gets the next number.
      await listen(folder, isWindows ? pipeOf(folder) : `host-${1 + Math.max(0, ...found.map(numberOf))}.socket`);
      for (const left of found) rmSync(join(folder, left), { force: true });
      return true;
    } catch (error) {
      // Some network drives have no sockets, and where nothing can be written nothing gets lost.
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') return true;
      if (isWindows) return false;
    }
  }
}
