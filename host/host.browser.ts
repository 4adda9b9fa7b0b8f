import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '../demo_shop/browserTest';

test('the first start shows the demo shop', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Shop by room').first()).toBeVisible();
});

test('a browser that keeps no data shows it, too', async ({ page }) => {
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB', 'BroadcastChannel'])
      Object.defineProperty(window, name, { get });
  });
  await page.goto('/');
  await expect(page.getByText('Shop by room').first()).toBeVisible();
});

test('a page that breaks the content security policy is found out', async ({ page, pageErrors }) => {
  await page.goto('/');
  await page.evaluate(() =>
    document.head.append(Object.assign(document.createElement('style'), { textContent: 'p{}' })),
  );
  await expect.poll(() => pageErrors.splice(0)).toEqual([expect.stringContaining('Content Security Policy')]);
});

test('a page on another port of this machine gets no answer, changes nothing, and can’t frame the editor', async ({
  page,
  request,
  baseURL,
  pageErrors,
}) => {
  const neighbour = createServer((_request, response) => response.setHeader('content-type', 'text/html').end('Hello'));
  await once(neighbour.listen(0, '127.0.0.1'), 'listening');
  await page.goto(`http://127.0.0.1:${(neighbour.address() as AddressInfo).port}`);
  const site = 'http://planted.example';
  const read = await page.evaluate(
    async ([host, body]) => {
      await fetch(`${host}/api/sites/connect`, { method: 'POST', mode: 'no-cors', body }).catch(() => {});
      return fetch(`${host}/api/settings`).then(
        (answer) => answer.text(),
        () => 'nothing',
      );
    },
    [baseURL, JSON.stringify({ addresses: [site] })] as const,
  );
  expect(read).toBe('nothing');
  await page.evaluate(
    (src) => document.body.append(Object.assign(document.createElement('iframe'), { src })),
    baseURL!,
  );
  await expect.poll(() => pageErrors.splice(0)).toEqual([expect.stringContaining('frame-ancestors')]);
  neighbour.close();
  const answer = await request.post('/api/request', { data: { address: site } });
  expect(await answer.json()).toEqual({ failure: 'notConnected' });
});

test('a second start over the same data tells where the first one runs, until that has ended', async () => {
  const env = { ...process.env, PORT: '0', HOST: '0.0.0.0', DATA_DIR: mkdtempSync(join(tmpdir(), 'vantaro-test-')) };
  const start = () => spawn(process.execPath, [join(process.env.TEST_BUILD!, 'host/main.js')], { env });
  const links = async ({ stdout, stderr }: ChildProcess) => {
    const [said] = await Promise.race([once(stdout!, 'data'), once(stderr!, 'data')]);
    return String(said).match(/http:.+#key=.+/g);
  };
  const first = start();
  const told = await links(first);
  const second = start();
  expect(await links(second)).toEqual(told);
  expect(await once(second, 'exit')).toEqual([1, null]);

  first.kill('SIGKILL');
  await once(first, 'exit');
  const third = start();
  expect((await links(third))?.[0]).toMatch(/^http:\/\/localhost:\d+\/#key=/);
  third.kill();
  expect(await once(third, 'exit')).toEqual([0, null]);
});
