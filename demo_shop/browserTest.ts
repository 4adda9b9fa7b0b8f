import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base } from '@playwright/test';
import { appPages } from '../host/appPages';
import { settingsFrom } from '../host/settings';
import { type Platform, platformPathPrefixes } from '../src/model/site';
import type { Manner } from './misbehave';
import type { UserName } from './Shop';

export { expect } from '@playwright/test';

interface Choices {
  /** `test.use({ platform: 'odoo' })` */
  platform: Platform;
  /** Who is logged in; null is nobody. */
  user: UserName | null;
}

export interface TestShop {
  address: string;
  /** `behave({ save_options: 'error', '*': 'late' })`, until the next call. */
  behave(manners: Record<string, Manner>): Promise<void>;
  /** What the application saved there under an option's key. */
  saved(option: string): Promise<unknown>;
  /** What the application will find there. */
  save(option: string, value: unknown): Promise<void>;
}

interface Fixtures {
  /** A shop of its own for the test that asks for it: connected, selected and logged in. */
  shop: TestShop;
  /** What went wrong in the page. A test that expects something of it takes it out of the list. */
  faults: string[];
}

let shops = 0;

/** A browser test that also fails when a page throws, or does what the content security policy forbids. */
export const test = base.extend<Choices & Fixtures>({
  platform: ['woocommerce', { option: true }],
  user: ['demo', { option: true }],

  // Windows and devices that ask one host belong to one owner, so each test has its own.
  baseURL: async ({ headless: _ }, use) => {
    const build = process.env.TEST_BUILD!;
    const data = mkdtempSync(join(tmpdir(), 'vantaro-test-'));
    const { createHost }: typeof import('../host/createHost') = await import(join(build, 'host/createHost.js'));
    const settings = settingsFrom({ PORT: '0', DATA_DIR: data, SITE_TIMEOUT: '10' });
    const host = await createHost(settings, appPages(join(build, 'app')));
    await use(`http://localhost:${await host.start()}`);
    await host.stop();
    rmSync(data, { recursive: true, force: true });
  },

  shop: async ({ context, request, baseURL, platform, user }, use, { parallelIndex }) => {
    const name = `${parallelIndex}-${Date.now()}-${++shops}`;
    const address = `${baseURL}/demo-shop-${name}`;
    const ask = (operation: string, body: object, headers = {}) =>
      request.post('/api/request', {
        data: {
          address: address + platformPathPrefixes[platform] + operation,
          method: 'POST',
          body: JSON.stringify(body),
          headers,
        },
      });
    await request.post('/api/sites/connect', { data: { addresses: [address] } });
    if (user) await ask('login', { username: user, password: 'demo' });
    const site = { id: null, name: `Demo Shop ${name}`, url: address, description: null };
    const accounts = JSON.stringify([{ ...site, type: platform, selected: true }]);
    await context.addInitScript((sites) => {
      // An empty page has no storage, and a frame from elsewhere may not use it.
      if (origin !== 'null' && self === top && localStorage.getItem('accounts') === null)
        localStorage.setItem('accounts', sites);
    }, accounts);
    await use({
      address,
      behave: async (manners) => void (await request.post(`${address}/manners`, { data: manners })),
      saved: async (option) => {
        const answer = await request.get(`${address}${platformPathPrefixes.woocommerce}qvx_options&key=${option}`);
        return answer.json();
      },
      save: async (option, value) => void (await ask('save_options', { option, data: JSON.stringify(value) })),
    });
  },

  faults: [
    async ({ context }, use) => {
      const faults: string[] = [];
      context.on('weberror', (fault) => faults.push(String(fault.error())));
      context.on('console', (message) => {
        if (message.text().includes('Content Security Policy')) faults.push(message.text());
      });
      await use(faults);
      base.expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});
