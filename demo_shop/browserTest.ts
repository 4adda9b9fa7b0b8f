import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, test as base, type Page } from '@playwright/test';
import { appPages } from '../host/appPages';
import { settingsFrom } from '../host/settings';
import { type Platform, platformPathPrefixes } from '../src/model/site';
import type { Fault } from './injectFault';
import type { UserName } from './Shop';

export { expect } from '@playwright/test';

interface Choices {
  /** A test chooses the shop's platform with `test.use({ platform: 'odoo' })`. */
  platform: Platform;
  /** The user who is logged in to the shop; null for nobody. */
  user: UserName | null;
}

export interface TestShop {
  address: string;
  /**
   * Makes the shop's answers fail or wait until the next call, as in
   * `injectFaults({ save_options: 'error', '*': 'late' })`.
   */
  injectFaults(faults: Record<string, Fault>): Promise<void>;
  /** Reads an option value from the shop, to check what the application has saved. */
  saved(option: string): Promise<unknown>;
  /** Stores an option value in the shop directly, as if another device had saved it. */
  save(option: string, value: unknown): Promise<void>;
}

interface Fixtures {
  /** A new demo shop for this test alone. The application is connected and logged in to it. */
  shop: TestShop;
  /** A blank page for a second person, who works on the same shop from a host of their own. */
  colleague: Page;
  /** Errors in the test's pages; any that remain fail the test. A test that expects an error removes it from here. */
  pageErrors: string[];
}

let shops = 0;

/** Runs a host with an empty data folder until `use` is done. */
async function withHost(use: (address: string) => Promise<void>) {
  const build = process.env.TEST_BUILD!;
  const data = mkdtempSync(join(tmpdir(), 'vantaro-test-'));
  const { createHost }: typeof import('../host/createHost') = await import(join(build, 'host/createHost.js'));
  const settings = settingsFrom({ PORT: '0', DATA_DIR: data, SITE_TIMEOUT: '10' });
  const host = await createHost(settings, appPages(join(build, 'app')));
  await use(`http://localhost:${await host.start()}`);
  await host.stop();
  rmSync(data, { recursive: true, force: true });
}

const askShop = ({ request }: BrowserContext, address: string, body: object) =>
  request.post('/api/request', { data: { address, method: 'POST', body: JSON.stringify(body) } });

async function enterShop(context: BrowserContext, address: string, { platform, user }: Choices) {
  await context.request.post('/api/sites/connect', { data: { addresses: [address] } });
  if (user)
    await askShop(context, `${address}${platformPathPrefixes[platform]}login`, { username: user, password: 'demo' });
  const site = { id: null, name: address.replace(/.*demo-shop-/, 'Demo Shop '), url: address, description: null };
  const accounts = JSON.stringify([{ ...site, type: platform, selected: true }]);
  await context.addInitScript((sites) => {
    // Browsers refuse `localStorage` to blank pages and to some frames.
    if (origin !== 'null' && self === top && localStorage.getItem('accounts') === null)
      localStorage.setItem('accounts', sites);
  }, accounts);
}

/** A browser test that also fails when a page throws an error or violates the content security policy. */
export const test = base.extend<Choices & Fixtures>({
  platform: ['woocommerce', { option: true }],
  user: ['demo', { option: true }],

  // All windows of a host share their list of sites, so each test starts a host of its own.
  baseURL: async ({ headless: _ }, use) => withHost(use),

  shop: async ({ context, request, baseURL, platform, user }, use, { parallelIndex }) => {
    const address = `${baseURL}/demo-shop-${parallelIndex}-${Date.now()}-${++shops}`;
    const saveOptions = `${address}${platformPathPrefixes[platform]}save_options`;
    await enterShop(context, address, { platform, user });
    await use({
      address,
      injectFaults: async (faults) => void (await request.post(`${address}/faults`, { data: faults })),
      saved: async (option) => {
        const answer = await request.get(`${address}${platformPathPrefixes.woocommerce}qvx_options&key=${option}`);
        return answer.json();
      },
      save: async (option, value) =>
        void (await askShop(context, saveOptions, { option, data: JSON.stringify(value) })),
    });
  },

  colleague: async ({ browser, shop, platform, user }, use) =>
    withHost(async (baseURL) => {
      const context = await browser.newContext({ baseURL });
      await enterShop(context, shop.address, { platform, user });
      await use(await context.newPage());
      await context.close();
    }),

  pageErrors: [
    async ({ context }, use) => {
      const pageErrors: string[] = [];
      context.on('weberror', (event) => pageErrors.push(String(event.error())));
      context.on('console', (message) => {
        if (message.text().includes('Content Security Policy')) pageErrors.push(message.text());
      });
      await use(pageErrors);
      base.expect(pageErrors).toEqual([]);
    },
    { auto: true },
  ],
});
