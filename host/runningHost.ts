import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import net from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** Where programs over the same data folder find each other. */
function meetingPlace(dataDir: string): string {
  const name = `vantaro-${createHash('sha256').update(resolve(dataDir)).digest('hex').slice(0, 16)}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name);
}

/** The address of the host that uses this folder already. Two would each write over what the other keeps. */
export async function runningHost(dataDir: string): Promise<string | undefined> {
  let address = '';
  try {
    for await (const part of net.connect(meetingPlace(dataDir))) address += part;
  } catch {
    // Nobody is there, though a host that was killed has left its place.
  }
  return address || undefined;
}

export function tellOthers(dataDir: string, address: string) {
  const place = meetingPlace(dataDir);
  if (process.platform !== 'win32') rmSync(place, { force: true });
  const server = net.createServer((socket) => socket.on('error', () => {}).end(address));
  // Without a place to meet Vantaro works all the same.
  server
    .on('error', () => {})
    .listen(place)
    .unref();
}
