import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import net from 'node:net';
import { join, resolve } from 'node:path';

const isWindows = process.platform === 'win32';

/** On Windows a named pipe is the lock: folders can't hold sockets there, and the pipe ends with its process. */
const pipeOf = (folder: string) => `\\\\.\\pipe\\vantaro-${createHash('sha256').update(resolve(folder)).digest('hex')}`;

const socketsIn = (folder: string) => readdirSync(folder).filter((name) => /^host-\d+\.socket$/.test(name));
const numberOf = (socket: string) => Number(/\d+/.exec(socket));

/** Runs `use` with the folder as working directory, since the full path may be too long for a socket. */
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
    // The socket of another user's process can't be asked. That process may be running.
    ({ code }) => code === 'EACCES',
  );
  return isConnected.finally(() => asking.destroy());
}

/** Rejects when another process listens at this socket. */
async function listen(folder: string, socket: string) {
  const server = net.createServer((asking) => asking.on('error', () => {}).destroy());
  await once(
    within(folder, () => server.listen(socket)),
    'listening',
  );
  server.unref();
}

/**
 * Locks a data folder until this process ends, since two hosts would overwrite each other's files. False if another
 * process has locked it.
 */
export async function lockFolder(folder: string): Promise<boolean> {
  for (;;) {
    try {
      mkdirSync(folder, { recursive: true, mode: 0o700 });
      const found = isWindows ? [] : socketsIn(folder);
      for (const socket of found) if (await isAnswered(folder, socket)) return false;
      // The sockets found belong to killed processes. When several hosts start at once, only one gets the next number.
      await listen(folder, isWindows ? pipeOf(folder) : `host-${1 + Math.max(0, ...found.map(numberOf))}.socket`);
      for (const left of found) rmSync(join(folder, left), { force: true });
      return true;
    } catch (error) {
      // Without a lock the host starts all the same: some network drives have no sockets, read-only folders need none.
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') return true;
      if (isWindows) return false;
    }
  }
}
