import { createHash, randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { rmSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from '@playwright/test';
import { build } from 'vite';
import { test as base, expect } from '../../demo_shop/browserTest';
import type * as ShopPages from '../../src/platform/shopPages';

interface StandIn {
  address: string;
  /** The paths that were requested from this shop. */
  asked: string[];
  /** Checksums of the uploaded files, by file name. */
  uploads: Record<string, string>;
  post: string;
}

const checksum = () => createHash('sha256');

const pages: Record<string, (shop: StandIn) => string> = {
  '/admin': ({ address }) => `<h1>Uploads</h1>
    <input type="file" aria-label="File" />
    <a href="/edit">Edit</a> <a href="${address}/old" target="_blank">Old address</a>
    <a href="https://elsewhere.example/">Elsewhere</a> <a href="/away">Away</a>
    <script src="/admin.js"></script>`,
  '/edit': ({ post }) => `<form method="post"><textarea name="post" aria-label="Post">
${post.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</textarea><button>Save</button></form>`,
  '/new': () => '<h1>New address</h1>',
};

const uploadScript = `document.querySelector('input').onchange = async ({ target: { files: [file] } }) => {
  await fetch('/upload?' + file.name, { method: 'POST', body: file });
  document.querySelector('h1').textContent = 'Uploaded ' + file.name;
};`;

/** Starts a shop whose headers forbid frames and foreign scripts. */
async function startShop(name: string): Promise<StandIn & { server: Server }> {
  const server = createServer(async (request, response) => {
    const { pathname, search } = new URL(request.url!, shop.address);
    shop.asked.push(pathname);
    response.setHeader('x-frame-options', 'DENY');
    response.setHeader('content-security-policy', "default-src 'self'; frame-ancestors 'none'; form-action 'self'");
    if (pathname === '/login') {
      response.setHeader('set-cookie', [`session=${name}-secret; HttpOnly; Path=/`, `seen=${name}; Path=/`]);
      return response.end();
    }
    if (pathname === '/old') return response.writeHead(301, { location: `${shop.address}/new` }).end();
    if (pathname === '/away') return response.writeHead(302, { location: 'https://elsewhere.example/pay' }).end();
    if (pathname === '/admin.js') return response.setHeader('content-type', 'text/javascript').end(uploadScript);
    if (!request.headers.cookie?.includes(`session=${name}-secret`)) return response.writeHead(401).end('Log in');
    if (pathname === '/upload') {
      const sum = checksum();
      for await (const part of request) sum.update(part);
      shop.uploads[search.slice(1)] = sum.digest('hex');
      return response.end();
    }
    if (request.method === 'POST') {
      shop.post = new URLSearchParams(String(Buffer.concat(await request.toArray()))).get('post')!;
      return response.writeHead(303, { location: '/admin' }).end();
    }
    response.setHeader('content-type', 'text/html; charset=utf-8');
    response.end(
      `<!doctype html><html><head><title>${name}</title></head><body>${pages[pathname]?.(shop)}</body></html>`,
    );
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const post = `<p>Ü &amp; "so" <a href="${address}/a?b=1&amp;c=2">a</a></p>\r\n<img src="${address}/ü.png" />`;
  const shop: StandIn & { server: Server } = { address, asked: [], uploads: {}, post, server };
  return shop;
}

const test = base.extend<{ shops: [StandIn, StandIn] }>({
  shops: async ({ request }, use) => {
    const shops = await Promise.all([startShop('First'), startShop('Second')]);
    await request.post('/api/sites/connect', { data: { addresses: shops.map(({ address }) => address) } });
    for (const { address } of shops) await request.post('/api/request', { data: { address: `${address}/login` } });
    await use([shops[0]!, shops[1]!]);
    for (const { server } of shops) server.close();
  },
});

/** The editor's functions for shops' pages, as a script for an otherwise empty page. */
const platform = build({
  configFile: false,
  logLevel: 'silent',
  build: { write: false, lib: { entry: 'src/platform/shopPages.ts', name: 'shopPages', formats: ['iife'] } },
}).then((built) => ([built].flat()[0] as unknown as { output: [{ code: string }] }).output[0].code);

/** Shows a shop's page in a frame with the editor's own sandbox and security policy. */
async function open(page: Page, address: string) {
  // A picture from the same origin loads faster than the application, and is enough here.
  await page.goto('/icon.png');
  await page.evaluate(`${await platform}; globalThis.shopPages = shopPages`);
  const origin = await page.evaluate(async (address) => {
    const { openShopPage, shopPageSandbox } = (globalThis as unknown as { shopPages: typeof ShopPages }).shopPages;
    const { frame, origin } = await openShopPage(address);
    const view = document.createElement('iframe');
    view.setAttribute('sandbox', shopPageSandbox);
    view.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; background: white';
    addEventListener('message', ({ source, data }) => {
      if (source === view.contentWindow && data.title) document.title = `${data.title} ${data.address}`;
    });
    view.src = frame;
    document.body.append(view);
    return origin;
  }, address);
  await expect.poll(() => page.frames().some((it) => it.url().startsWith(`${origin}/admin`))).toBe(true);
  return { origin, view: page.frames().find((it) => it.url().startsWith(origin))! };
}

test('a shop’s pages work as in the shop, logged in, and leave its addresses as they are', async ({
  page,
  shops,
}, info) => {
  const [shop] = shops;
  const { post } = shop;
  const { view, origin } = await open(page, `${shop.address}/admin`);
  await expect(page).toHaveTitle(`First ${shop.address}/admin`);

  const film = info.outputPath('film.mp4');
  const megabyte = randomBytes(1024 * 1024);
  const bytes = Buffer.concat(Array(100).fill(megabyte));
  writeFileSync(film, bytes);
  const picture = { name: 'picture.png', mimeType: 'image/png', buffer: megabyte };
  for (const [name, file] of [
    ['picture.png', picture],
    ['film.mp4', film],
  ] as const) {
    await view.getByLabel('File').setInputFiles(file);
    await expect(view.getByText(`Uploaded ${name}`)).toBeVisible();
  }
  expect(shop.uploads).toEqual({
    'picture.png': checksum().update(megabyte).digest('hex'),
    'film.mp4': checksum().update(bytes).digest('hex'),
  });

  rmSync(film);

  await view.getByText('Edit').click();
  await expect(view.getByLabel('Post')).toHaveValue(new RegExp(`${origin}/a`));
  shop.post = 'Nothing was saved';
  await view.getByText('Save').click();
  await expect(view.getByText('Uploads')).toBeVisible();
  expect(shop.post).toBe(post);

  await view.getByText('Old address').click();
  await expect(view.getByText('New address')).toBeVisible();
  await expect(page).toHaveTitle(`First ${shop.address}/new`);
});

test('other sites get a new tab that knows nothing of the editor', async ({ page, context, shops: [shop] }) => {
  await context.route('https://elsewhere.example/**', (route) => route.fulfill({ body: 'Elsewhere' }));
  const { view } = await open(page, `${shop.address}/admin`);
  for (const lead of [
    () => view.getByText('Elsewhere').click(),
    async () => {
      await view.getByText('Away').click();
      await view.getByText('Open in a new tab').click();
    },
    async () => {
      await view.evaluate(() => {
        location.href = 'https://elsewhere.example/by-script';
      });
      await view.getByText('Open in a new tab').click();
    },
  ]) {
    const [tab] = await Promise.all([context.waitForEvent('page'), lead()]);
    await tab.waitForURL('https://elsewhere.example/**');
    expect(await tab.evaluate(() => [opener, document.referrer])).toEqual([null, '']);
    await tab.close();
  }
});

test('a shop’s scripts reach neither the editor nor another shop', async ({ page, context, shops, pageErrors }) => {
  const [shop, other] = shops;
  const { view } = await open(page, `${shop.address}/admin`);
  const second = await context.newPage();
  const { view: otherView, origin: otherOrigin } = await open(second, `${other.address}/admin`);
  await otherView.evaluate(() => {
    localStorage.setItem('secret', 'Second');
  });
  const editor = new URL(page.url()).origin;
  other.asked.length = 0;

  const found = await view.evaluate(
    async ([editor, otherOrigin]) => {
      const attempt = async (action: () => unknown) => {
        try {
          return String(await action());
        } catch {
          return 'refused';
        }
      };
      const frame = document.body.appendChild(document.createElement('iframe'));
      const loaded = (element: HTMLIFrameElement | HTMLImageElement, src: string) =>
        new Promise((done) => {
          element.onload = element.onerror = done;
          element.src = src;
          document.body.append(element);
        });
      const results = {
        cookies: document.cookie,
        allCookies: /vantaro|session|Second/.test(frame.contentDocument!.cookie),
        storage: await attempt(() => localStorage.getItem('secret')),
        editorStorage: await attempt(() => parent.localStorage.length),
        api: await attempt(async () => (await fetch(`${editor}/api/settings`)).text()),
        navigation: await attempt(() => {
          top!.location.href = location.href;
        }),
        worker: await attempt(() => navigator.serviceWorker.register('/admin.js')),
        page: await attempt(async () => (await fetch(`${otherOrigin}/admin`, { credentials: 'include' })).text()),
      };
      await fetch(`${otherOrigin}/admin`, { mode: 'no-cors', credentials: 'include' }).catch(() => {});
      await loaded(new Image(), `${otherOrigin}/admin`);
      await loaded(document.createElement('iframe'), `${otherOrigin}/admin`);
      return results;
    },
    [editor, otherOrigin] as const,
  );
  expect(found).toEqual({
    cookies: 'seen=First',
    allCookies: false,
    storage: 'null',
    editorStorage: 'refused',
    api: 'refused',
    navigation: 'refused',
    worker: 'refused',
    page: 'refused',
  });

  // A window that the shop's page opens can't reach the editor or another shop, either.
  const [popup] = await Promise.all([context.waitForEvent('page'), view.evaluate(() => void window.open('/new'))]);
  await popup.waitForURL('**/new');
  await popup
    .evaluate(() => {
      opener.top.location.href = location.href;
    })
    .catch(() => {});
  await popup.goto(`${otherOrigin}/admin`);
  expect(other.asked).toEqual([]);
  expect(pageErrors.splice(0)).toEqual([expect.stringContaining(`frame-ancestors 'self' ${editor}`)]);
  expect(page.url()).toBe(`${editor}/icon.png`);
  await expect(otherView.getByText('Uploads')).toBeVisible();
});
