import { createHash, randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import http, { type IncomingHttpHeaders, type OutgoingHttpHeaders, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openShopPage } from '../../src/platform/shopPages';
import { createHost, type Host } from '../createHost';
import { settingsFrom } from '../settings';

let host: Host;
let editor: string;
const sites: Server[] = [];

async function startHost(env = {}) {
  const data = mkdtempSync(join(tmpdir(), 'vantaro-shop-pages-'));
  const settings = settingsFrom({ PORT: '0', DATA_DIR: data, ...env });
  host = await createHost(settings, (_request, response) => response.end('the application'));
  editor = `http://localhost:${await host.start()}`;
}

async function startSite(answer: RequestListener): Promise<string> {
  const server = http.createServer(answer).listen(0, '127.0.0.1');
  await once(server, 'listening');
  sites.push(server);
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

interface Answer {
  status: number;
  headers: IncomingHttpHeaders;
  body: Buffer;
  text: string;
}

function ask(
  address: string,
  headers: OutgoingHttpHeaders = {},
  body?: Buffer | string,
  method = body ? 'POST' : 'GET',
) {
  return new Promise<Answer>((resolve, reject) => {
    // Uses `http.request`, since `fetch` would normalise the path.
    const { origin, hostname, port } = new URL(address);
    const path = address.slice(origin.length) || '/';
    const request = http.request({ hostname, port, path, method, headers, agent: false });
    request.on('error', reject).on('response', async (response) => {
      const parts: Buffer[] = [];
      for await (const part of response) parts.push(part);
      const all = Buffer.concat(parts);
      resolve({ status: response.statusCode!, headers: response.headers, body: all, text: String(all) });
    });
    request.end(body);
  });
}

const api = (operation: string, body: object, headers = {}) =>
  ask(`${editor}/api/${operation}`, { 'content-type': 'application/json', ...headers }, JSON.stringify(body));

/** Opens a shop's page through the editor's API, and enters it as a browser does. */
async function open(address: string, cookie = '') {
  const { frame } = JSON.parse((await api('shop-pages/open', { address })).text);
  const { origin } = new URL(frame);
  const entered = await ask(frame, { cookie });
  const given = (entered.headers['set-cookie'] ?? []).map((it) => it.split(';')[0]).join('; ');
  const own = { cookie: given, 'sec-fetch-site': 'same-origin', 'sec-fetch-dest': 'iframe' };
  return {
    frame,
    origin,
    entered,
    own,
    get: (path: string, headers = {}) => ask(origin + path, { ...own, ...headers }),
  };
}

async function connect(answer: RequestListener) {
  const site = await startSite(answer);
  await api('sites/connect', { addresses: [site] });
  return site;
}

beforeEach(() => startHost());
afterEach(async () => {
  await host.stop();
  for (const site of sites.splice(0)) site.close();
});

test('a page is shown with the shop’s session, at an address of its own', async () => {
  const site = await connect((request, response) => {
    response.writeHead(200, {
      'content-type': 'text/html',
      'content-encoding': 'gzip',
      'content-security-policy': "default-src 'none'",
      'x-frame-options': 'DENY',
      'x-wp-total': '3',
      'set-cookie': ['session=secret; HttpOnly; Path=/', 'seen=1; Path=/'],
      'clear-site-data': '"cookies"',
    });
    response.end(gzipSync(`<head></head>${request.headers.cookie} ${site}/a`));
  });
  const page = await open(`${site}/wp-admin/?a=1`);
  expect(page.entered.text).toContain('location.replace("/wp-admin/?a=1")');
  await page.get('/');
  const { text, headers } = await page.get('/');
  expect(text).toContain(`session=secret; seen=1 ${page.origin}/a`);
  expect(headers['x-wp-total']).toBe('3');
  expect(headers['content-security-policy']).toBe(`frame-ancestors 'self' ${editor}`);
  for (const name of ['set-cookie', 'x-frame-options', 'clear-site-data']) expect(headers).not.toHaveProperty(name);

  const cookies = (set: string) => ask(`${page.origin}/vantaro-cookies/`, page.own, set, 'POST');
  expect((await cookies('')).text).toBe('seen=1');
  expect((await cookies('session=planted')).text).toBe('seen=1');
  expect((await cookies('theme=dark; Path=/')).text).toBe('seen=1; theme=dark');
});

test('what is sent back names the shop, and carries nothing of this machine’s browser', async () => {
  let seen: IncomingHttpHeaders = {};
  let received = '';
  const site = await connect(async (request, response) => {
    seen = request.headers;
    received = `${request.url} `;
    for await (const part of request) received += part;
    response.end();
  });
  const { origin, own } = await open(site);
  const headers = { ...own, origin, referer: `${origin}/edit`, cookie: `${own.cookie}; other-program=1` };
  const type = { 'content-type': 'application/x-www-form-urlencoded' };
  const body = `link=${encodeURIComponent(`${origin}/ü`)}&text="${origin}/a.png"`;
  await ask(`${origin}/save?back=${encodeURIComponent(origin)}`, { ...headers, ...type }, body);
  expect(received).toBe(
    `/save?back=${encodeURIComponent(site)} link=${encodeURIComponent(`${site}/ü`)}&text="${site}/a.png"`,
  );
  expect(seen).toMatchObject({ origin: site, referer: `${site}/edit`, host: new URL(site).host });
  const pass = /pass=(\w+)/.exec(own.cookie)![1]!;
  expect(JSON.stringify(seen)).not.toMatch(new RegExp(`cookie|sec-fetch|other-program|${pass}`));
});

test('a film goes to the shop as it comes, and comes back in parts', async () => {
  const film = randomBytes(20 * 1024 * 1024);
  const hashOf = (bytes: Buffer) => createHash('sha256').update(bytes).digest('hex');
  let began = () => {};
  const hasBegun = new Promise<void>((resolve) => {
    began = resolve;
  });
  const site = await connect(async (request, response) => {
    if (request.method === 'GET') {
      response.writeHead(206, { 'content-type': 'video/mp4', 'content-range': 'bytes 0-9/100', 'content-length': 10 });
      return response.end(film.subarray(0, 10));
    }
    const parts: Buffer[] = [];
    for await (const part of request) {
      began();
      parts.push(part);
    }
    response.end(hashOf(Buffer.concat(parts)));
  });
  const { origin, own, get } = await open(site);
  const length = { 'content-type': 'multipart/form-data; boundary=a', 'content-length': film.length };
  const upload = http.request(`${origin}/upload`, { method: 'POST', headers: { ...own, ...length } });
  upload.write(film.subarray(0, 1024 * 1024));
  // The site gets the first part of the film before the rest is sent.
  await hasBegun;
  upload.end(film.subarray(1024 * 1024));
  const [answer] = await once(upload, 'response');
  expect(String(await answer.toArray())).toBe(hashOf(film));

  const part = await get('/film.mp4', { range: 'bytes=0-9' });
  expect(part).toMatchObject({ status: 206, body: film.subarray(0, 10) });
  expect(part.headers).toMatchObject({ 'content-range': 'bytes 0-9/100', 'content-length': '10' });
});

test('files that all pages need are asked for once, and kept by no browser', async () => {
  const asked: string[] = [];
  const site = await connect((request, response) => {
    asked.push(request.url!);
    const type = request.url === '/list' ? 'application/json' : 'text/css';
    const rule = request.url === '/changing.css' ? { 'cache-control': 'no-cache' } : {};
    response.writeHead(200, { 'content-type': type, 'last-modified': 'Thu, 01 Jan 2026 00:00:00 GMT', ...rule });
    response.end(`url(${site}/a.png)`);
  });
  const { get, origin } = await open(site);
  for (const path of ['/a.css', '/changing.css', '/list']) {
    for (const _time of [1, 2]) {
      const { text, headers } = await get(path);
      expect([text, headers['cache-control']]).toEqual([`url(${origin}/a.png)`, 'no-store']);
    }
  }
  await get('/a.css', { 'cache-control': 'no-cache' });
  expect(asked).toEqual(['/a.css', '/changing.css', '/changing.css', '/list', '/list', '/a.css']);
});

test('a file that is saved keeps the shop’s addresses', async () => {
  const site = await connect((_request, response) => {
    response.writeHead(200, { 'content-type': 'text/csv', 'content-disposition': 'attachment; filename=products.csv' });
    response.end(`${site}/a.png`);
  });
  expect((await (await open(site)).get('/export')).text).toBe(`${site}/a.png`);
});

test('a PDF, which no frame shows, is saved', async () => {
  const site = await connect((_request, response) => {
    const type = { 'content-type': 'application/pdf', 'content-disposition': 'inline; filename="invoice.pdf"' };
    response.writeHead(200, type).end('%PDF');
  });
  const { headers, text } = await (await open(site)).get('/invoice');
  expect([headers['content-disposition'], text]).toEqual(['attachment; filename="invoice.pdf"', '%PDF']);
});

test('redirects stay here within the shop, and offer a new tab for other sites', async () => {
  const site = await connect((request, response) => {
    const targets: Record<string, string> = {
      '/old': `${site}/new?to=${site}/b`,
      '/away': 'https://pay.example/?a=1&b=2',
    };
    response.writeHead(302, { location: targets[request.url!] ?? '//pay.example/' }).end();
  });
  const { origin, get } = await open(site);
  expect((await get('/old')).headers.location).toBe(`${origin}/new?to=${origin}/b`);
  const away = await get('/away');
  expect(away.headers.location).toBeUndefined();
  expect(away.text).toContain('href="https://pay.example/?a=1&#38;b=2" target="_blank" rel="noopener');
  expect((await get('/picture', { 'sec-fetch-dest': 'image' })).headers.location).toBe('http://pay.example/');
});

test('only pages of the same shop that the editor has opened are answered', async () => {
  const answer: RequestListener = (_request, response) => response.end('the shop');
  const page = await open(await connect(answer));
  const other = await open(await connect(answer));
  expect(other.origin).not.toBe(page.origin);
  expect((await page.get('/')).text).toBe('the shop');
  const { cookie } = page.own;
  const byHttp = { cookie, 'sec-fetch-site': '', 'sec-fetch-dest': '' };
  const cases: [string, OutgoingHttpHeaders, number][] = [
    ['by http, naming itself', { ...byHttp, referer: `${page.origin}/a` }, 200],
    ['by http, without a word', byHttp, 403],
    ['by http, from another shop', { ...byHttp, referer: `${other.origin}/` }, 403],
    ['by http, from a port that begins the same', { ...byHttp, referer: `${page.origin}1/` }, 403],
    ['from another shop', { 'sec-fetch-site': 'same-site' }, 403],
    ['from another origin', { origin: other.origin }, 403],
    ['typed', { 'sec-fetch-site': 'none' }, 403],
    ['for a service worker', { 'service-worker': 'script' }, 403],
    ['with the pass of another shop', { cookie: other.own.cookie }, 403],
    ['with a planted cookie before its own', { cookie: `${cookie.replace(/=\w+/, '=planted')}; ${cookie}` }, 200],
    ['with as many others as a browser keeps', { cookie: `${`a=${'x'.repeat(4000)}; `.repeat(170)}${cookie}` }, 200],
    ['under a name that somebody else made point here', { host: 'shop.elsewhere.example' }, 421],
  ];
  for (const [who, headers, status] of cases)
    expect([who, (await page.get('/', headers)).status]).toEqual([who, status]);
  expect((await ask(page.frame)).status).toBe(403);
  expect((await api('shop-pages/open', { address: 'http://elsewhere.example' })).text).toBe(
    '{"failure":"notConnected"}',
  );
  expect((await api('shop-pages/open', { address: page.origin }, { origin: page.origin })).status).toBe(403);
});

test('a port closes with its last page, and no other shop gets it', async () => {
  const answer: RequestListener = (_request, response) => response.end('the shop');
  const site = await connect(answer);
  const first = await open(site);
  const second = await open(site, first.own.cookie);
  const phone = await open(site);
  expect(new Set([first.origin, second.origin, phone.origin]).size).toBe(1);
  await api('shop-pages/close', { frame: first.frame });
  // Two windows of one browser share its cookie.
  expect((await first.get('/')).status).toBe(200);
  await api('shop-pages/close', { frame: second.frame });
  expect((await first.get('/')).status).toBe(403);
  expect((await phone.get('/')).status).toBe(200);
  expect((await api('shop-pages/check', { frame: phone.frame })).status).toBe(200);
  await api('shop-pages/close', { frame: phone.frame });
  await expect(phone.get('/')).rejects.toThrow('ECONNREFUSED');
  expect((await api('shop-pages/check', { frame: phone.frame })).text).toBe('{"failure":"pageClosed"}');

  expect((await open(await connect(answer))).origin).not.toBe(first.origin);
  const again = await open(site);
  expect(again.origin).toBe(first.origin);
  await api('sites/forget', { address: site });
  await expect(again.get('/')).rejects.toThrow('ECONNREFUSED');
});

test('a page ends with the editor’s window', async () => {
  const site = await connect((_request, response) => response.end('the shop'));
  const window = new EventTarget();
  vi.stubGlobal('addEventListener', window.addEventListener.bind(window));
  vi.stubGlobal('removeEventListener', window.removeEventListener.bind(window));
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (path: string, init: RequestInit) => fetch(editor + path, init));
  try {
    const { frame, origin } = await openShopPage(`${site}/wp-admin/`);
    expect(new URL(frame).origin).toBe(origin);
    expect((await ask(frame)).text).toContain('"/wp-admin/"');
    window.dispatchEvent(new Event('pagehide'));
    await expect.poll(() => ask(origin).catch((error) => error.code)).toBe('ECONNREFUSED');
    await expect(openShopPage('http://elsewhere.example')).rejects.toThrow('belongs to no connected site');
  } finally {
    vi.unstubAllGlobals();
  }
});

test.each(['127.0.0.1', '0.0.0.0'])(
  'listening at %s, the port of the demo shop leads nowhere else',
  async (listening) => {
    await host.stop();
    await startHost({ HOST: listening });
    const key = { 'x-access-key': host.key ?? '' };
    const address = `${editor}/demo-shop`;
    const { frame } = JSON.parse((await api('shop-pages/open', { address }, key)).text);
    const { origin } = new URL(frame);
    const cookie = (await ask(frame)).headers['set-cookie']!.map((it) => it.split(';')[0]).join('; ');
    const get = (path: string) => ask(origin + path, { cookie, 'sec-fetch-site': 'same-origin' });
    expect((await get('/demo-shop/?rest_route=/wp/v2/posts')).status).toBe(200);
    for (const path of [
      '/',
      '/api/settings',
      '//api/settings',
      '/demo-shop/../api/settings',
      '/demo-shop/%2e%2e/api/settings',
      '/demo-shop\\..\\api/settings',
      '/demo-shop-2/?rest_route=/wp/v2/posts',
      '/demo-shop/..%2fapi/settings',
      '/demo-shop/..%5capi/settings',
    ]) {
      const { status, text } = await get(path);
      expect([path, status]).toEqual([path, path.includes('..%') ? 404 : 403]);
      expect(text).not.toContain('demoPassword');
    }
  },
);

test('a shop that gives no answer says so in a page that can be read, with a way on', async () => {
  await host.stop();
  await startHost({ SITE_TIMEOUT: '0.05' });
  const silent = await connect(() => {});
  const broken = await connect((_request, response) => {
    response.writeHead(200, { 'content-type': 'text/html', 'content-length': 100 }).write('half a page');
    setTimeout(() => response.destroy(), 20);
  });
  const down = await connect(() => {});
  sites.pop()!.close();
  for (const [site, reason] of [
    [silent, 'took too long'],
    [down, 'can’t be reached'],
    [broken, 'can’t be reached'],
  ]) {
    const { get } = await open(site!);
    const { status, text } = await get('/wp-admin/?a=1');
    expect(status).toBe(502);
    expect(text).toContain(reason);
    expect(text).toContain('Try again');
    expect(text).toContain(`href="${site}/wp-admin/?a=1" target="_blank"`);
  }
});
