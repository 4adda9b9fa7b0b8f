import { once } from 'node:events';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll } from 'vitest';
import { createDemoShop } from './createDemoShop';
import type { StoredShop } from './Memory';

/**
 * Serves the demo shop for the tests in one file. Any other ending of its address, such as `/demo-shop-tea`, is a
 * separate shop.
 */
export async function serveDemoShop() {
  const kept = new Map<string, StoredShop>();
  const open = () =>
    createDemoShop(
      (name) => ({
        read: () => kept.get(name) ?? { options: {}, sessions: {} },
        write: async (value) => void kept.set(name, structuredClone(value)),
      }),
      'demo',
    );
  let answer = open();
  const server = http.createServer((request, response) => answer(request, response));
  await once(server.listen(0, '127.0.0.1'), 'listening');
  afterAll(() => server.close());
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/demo-shop`,
    /** Restarts the shop, which keeps everything that was saved. */
    restart() {
      answer = open();
    },
  };
}
