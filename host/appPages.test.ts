import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { appPages } from './appPages';

test('a host that runs while an update is built serves what is there', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'vantaro-pages-'));
  writeFileSync(join(folder, 'index.html'), 'old');
  writeFileSync(join(folder, 'old.js'), 'old');
  const server = createServer(appPages(folder)).listen(0, 'localhost');
  await once(server, 'listening');
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;

  writeFileSync(join(folder, 'index.html'), 'new and longer');
  rmSync(join(folder, 'old.js'));
  expect((await fetch(`${address}/old.js`)).status).toBe(404);
  expect(await (await fetch(address)).text()).toBe('new and longer');
  server.close();
});
