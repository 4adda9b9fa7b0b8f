import { once } from 'node:events';
import { mkdtempSync, readFileSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import http, { type RequestListener, type Server } from 'node:http';
import https from 'node:https';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createHost, type Host } from './createHost';
import { settingsFrom } from './settings';

/** A self-signed certificate for "localhost". */
const foreignCertificate = {
  key: `-----BEGIN PRIVATE KEY-----
MIGHAgEAMBMGByqGSM49AgEGCCqGSM49AwEHBG0wawIBAQQg4ZreCArT+ZKH52F+
W5TafGvR6qHfCgPvxqwxIUGfyPehRANCAATI6oBDaGGG4MyJWjlNZEOFxpacFblQ
n40nUVFkugshcWaAgoT0oOc5abyVQwVmX9SAHdcL1LrgBwOzVJv6NCFK
-----END PRIVATE KEY-----`,
  cert: `-----BEGIN CERTIFICATE-----
MIIBgDCCASWgAwIBAgIUdnV0Q54po0zFCvSlG4MTqPnOBFgwCgYIKoZIzj0EAwIw
FDESMBAGA1UEAwwJbG9jYWxob3N0MCAXDTI2MTIzMTA3MTczOFoYDzIxMjYxMjA3
MDcxNzM4WjAUMRIwEAYDVQQDDAlsb2NhbGhvc3QwWTATBgcqhkjOPQIBBggqhkjO
PQMBBwNCAATI6oBDaGGG4MyJWjlNZEOFxpacFblQn40nUVFkugshcWaAgoT0oOc5
abyVQwVmX9SAHdcL1LrgBwOzVJv6NCFKo1MwUTAdBgNVHQ4EFgQUIhXsU4TZeA66
yrR0x8T2xdIEw8MwHwYDVR0jBBgwFoAUIhXsU4TZeA66yrR0x8T2xdIEw8MwDwYD
VR0TAQH/BAUwAwEB/zAKBggqhkjOPQQDAgNJADBGAiEAy+MQWxp998kblmwJROlt
7FfwgsZVQinR/ZVDVhlA8hQCIQDmrBzv1P56tI9jr4EincwnzgE+Mf3cEJI5aGHR
+NWJmw==
-----END CERTIFICATE-----`,
};

let data: string;
let host: Host;
let address: string;
const sites: Server[] = [];

async function startHost(changed: NodeJS.ProcessEnv = {}) {
  const settings = settingsFrom({ PORT: '0', DATA_DIR: data, ...changed });
  host = await createHost(settings, (_request, response) => response.end('the application'));
  address = `http://127.0.0.1:${await host.start()}`;
}

async function startSite(answer: RequestListener, server = http.createServer()): Promise<string> {
  server.on('request', answer).listen(0, 'localhost');
  await once(server, 'listening');
  sites.push(server);
  const scheme = server instanceof https.Server ? 'https' : 'http';
  return `${scheme}://localhost:${(server.address() as AddressInfo).port}`;
}

/** Uses `http.request`, since `fetch` lets nobody set the `host` header. */
function ask(path: string, body: object, headers: http.OutgoingHttpHeaders = {}) {
  return new Promise<{ status?: number; text: string }>((resolve, reject) => {
    const request = http.request(`${address}/api/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
    });
    request.on('error', reject).on('response', async (response) => {
      let text = '';
      for await (const chunk of response) text += chunk;
      resolve({ status: response.statusCode, text });
    });
    request.end(JSON.stringify(body));
  });
}

async function relay(site: string, rest: object = {}, path = '/') {
  const { status, text } = await ask('request', { address: site + path, ...rest });
  const [head = '', ...body] = text.split('\n');
  return status === 200 ? { ...JSON.parse(head), body: body.join('\n') } : JSON.parse(text);
}

/** A `cookie` header in which a shop's page has planted a false cookie of the same name, and many others. */
const besidePlanted = (cookie: string) =>
  [
    ...Array.from({ length: 170 }, (_, index) => `${index}=${'x'.repeat(4000)}`),
    cookie.replace(/[0-9a-f]+$/, (value) => '0'.repeat(value.length)),
    cookie,
  ].join('; ');

beforeEach(async () => {
  data = mkdtempSync(join(tmpdir(), 'vantaro-host-'));
  await startHost();
});
afterEach(async () => {
  vi.unstubAllEnvs();
  await host.stop();
  for (const site of sites.splice(0)) site.close();
});

test('a request reaches the site as the page wrote it, and the answer comes back whole', async () => {
  const body = '{"option":"lumeno_blocks","data":"[]"}';
  const site = await startSite(async (request, response) => {
    let received = '';
    for await (const chunk of request) received += chunk;
    response.writeHead(418, 'Short And Stout', { 'content-encoding': 'gzip', 'x-shop': 'yes' });
    response.end(gzipSync(JSON.stringify({ received, headers: request.headers })));
  });
  await ask('sites/connect', { addresses: [site] });
  const headers = { 'content-type': 'application/x-www-form-urlencoded; charset=utf-8', withCredentials: 'true' };
  const answer = await relay(site, { method: 'POST', headers, body });
  expect(answer).toMatchObject({ status: 418, reason: 'Short And Stout', headers: { 'x-shop': 'yes' } });
  const seen = JSON.parse(answer.body);
  expect(seen.received).toBe(body);
  expect(seen.headers).toMatchObject({ 'content-type': headers['content-type'], withcredentials: 'true' });
});

test.each([
  ['application/json', 100, null],
  ['application/json; charset=UTF-8', 100_000, 'gzip'],
  ['image/png', 100_000, null],
])('an answer of type %s with %i bytes comes compressed as %s, and means the same', async (type, size, encoding) => {
  const text = 'é'.repeat(size / 2);
  const site = await startSite((_request, response) => response.setHeader('content-type', type).end(text));
  await ask('sites/connect', { addresses: [site] });
  const answer = await fetch(`${address}/api/request`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'accept-encoding': 'gzip, deflate' },
    body: JSON.stringify({ address: site }),
  });
  expect(answer.headers.get('content-encoding')).toBe(encoding);
  expect((await answer.text()).split('\n')[1]).toBe(text);
});

test('a session belongs to one site, outlives a restart and ends when it is told to', async () => {
  const shop: RequestListener = async (request, response) => {
    // Answers only after the owner has logged out everywhere.
    if (request.url === '/login?late') await ask('sessions/end', {});
    if (request.url?.startsWith('/login'))
      response.setHeader('set-cookie', ['session=a=b==; Path=/; HttpOnly', 'gone=1; Max-Age=0']);
    response.end(request.headers.cookie ?? 'nobody');
  };
  const [one, other] = [await startSite(shop), await startSite(shop)];
  await ask('sites/connect', { addresses: [one, other] });
  const login = await relay(one, { method: 'POST' }, '/login');
  expect(login.headers).not.toHaveProperty('set-cookie');
  expect((await relay(one)).body).toBe('session=a=b==');
  expect((await relay(other)).body).toBe('nobody');
  expect((await relay(one, { session: false })).body).toBe('nobody');

  await host.stop();
  await startHost();
  expect((await relay(one)).body).toBe('session=a=b==');
  expect(statSync(join(data, 'sessions.json')).mode & 0o777).toBe(0o600);

  // Owners may write the address of one site in several ways.
  await ask('sites/connect', { addresses: [one.replace('localhost', 'LOCALHOST')] });
  expect((await relay(one)).body).toBe('session=a=b==');
  await ask('sessions/end', { address: `${one.replace('localhost', 'LOCALHOST')}/` });
  expect((await relay(one)).body).toBe('nobody');
  await relay(one, { method: 'POST' }, '/login?late');
  expect((await relay(one)).body).toBe('nobody');
  expect(readFileSync(join(data, 'sessions.json'), 'utf8')).not.toContain('a=b');
});

test.each(['null', '5', '{"http://a":null}', '[5]', '[{"type":"odoo"}]', '{'])(
  '%s in its files doesn’t stop the host',
  async (damage) => {
    await host.stop();
    const files = ['sites.json', 'site-list.json', 'sessions.json', 'demo-shop.json'];
    for (const file of files) writeFileSync(join(data, file), damage);
    await startHost();
    const shop = `${address}/demo-shop`;
    expect(await relay(shop, {}, '/app_connect/ecommerce/design_app_details')).toMatchObject({ status: 200 });
    expect((await ask('sites/list', {})).status).toBe(200);
  },
);

test('a full disk holds up nobody', async () => {
  const site = await startSite((_request, response) => response.setHeader('set-cookie', 'session=a').end('saved'));
  await ask('sites/connect', { addresses: [site] });
  symlinkSync('/dev/full', join(data, 'sessions.json.new'));
  expect(await relay(site, { method: 'POST' })).toMatchObject({ body: 'saved' });
});

test('what the demo shop finds no room for is refused, and not shown', async () => {
  const shop = `${address}/demo-shop`;
  await ask('sites/connect', { addresses: [shop] });
  const plugIn = (operation: string, body?: object) =>
    relay(shop, body && { method: 'POST', body: JSON.stringify(body) }, `/app_connect/ecommerce/${operation}`);
  const save = (data: string) => plugIn('save_options', { option: 'lumeno_blocks', data });
  await plugIn('login', { username: 'demo', password: 'demo' });
  await save('["old"]');
  symlinkSync('/dev/full', join(data, 'demo-shop.json.new'));
  expect(await save('["new"]')).toMatchObject({ status: 507, body: expect.stringContaining('The disk is full.') });
  expect((await plugIn('design_app_details')).body).toContain('["old"]');
});

test('a session belongs to the connected site, though an address inside it was tried before', async () => {
  const site = await startSite((request, response) => {
    response.setHeader('set-cookie', 'session=a; Path=/').end(request.headers.cookie ?? 'nobody');
  });
  await ask('sites/add', { address: `${site}/wp-admin` });
  await ask('sites/connect', { addresses: [site] });
  await relay(site, {}, '/wp-admin/admin-ajax.php');
  expect((await relay(site, {}, '/wp-json')).body).toBe('session=a');
  await ask('sessions/end', { address: site });
  expect((await relay(site, {}, '/wp-admin/admin-ajax.php')).body).toBe('nobody');
});

test('an older window doesn’t save over what a newer one has saved, and saves of one site wait for each other', async () => {
  const arrived: string[] = [];
  let underWay = 0;
  const site = await startSite(async (request, response) => {
    arrived.push(`${request.url} ${++underWay}`);
    await new Promise((later) => setTimeout(later, 50));
    underWay--;
    response.end('true');
  });
  await ask('sites/connect', { addresses: [site] });
  const count = async () => Number((await ask('saves', {})).text);
  const save = (window: string, since: number, document = 'home') =>
    relay(site, { method: 'POST', save: { document, since, window } }, `/${window}`);
  const loaded = await count();
  const answers = await Promise.all([save('new', loaded), save('old', loaded), save('old', loaded, 'theme')]);
  expect(answers).toMatchObject([{ status: 200 }, { failure: 'overtaken' }, { status: 200 }]);
  expect(await save('new', loaded)).toMatchObject({ status: 200 });
  expect(await save('old', await count())).toMatchObject({ status: 200 });
  expect(arrived).toEqual(['/new 1', '/old 1', '/new 1', '/old 1']);

  await host.stop();
  await startHost();
  expect(await save('old', loaded)).toEqual({ failure: 'overtaken' });
});

test('redirects: a GET follows them within its site, a POST only where the site has moved', async () => {
  const reached: string[] = [];
  const foreign = await startSite((request, response) => response.end(reached.push(`foreign ${request.url}`)));
  const site = await startSite((request, response) => {
    reached.push(`${request.method} ${request.url}`);
    const targets: Record<string, string> = {
      '/old': '/new',
      '/old/ajax?action=save': '/new/ajax?action=save',
      '/away': `${foreign}/there`,
      '/round': '/round',
    };
    const location = targets[request.url ?? ''];
    response.writeHead(location ? 301 : 200, location ? { location } : {}).end('here');
  });
  await ask('sites/connect', { addresses: [site] });
  expect(await relay(site, {}, '/old')).toMatchObject({ status: 200, address: `${site}/new`, body: 'here' });
  expect(reached.splice(0)).toEqual(['GET /old', 'GET /new']);
  expect(await relay(site, { method: 'POST' }, '/old')).toEqual({ failure: 'redirected', address: `${site}/new` });
  expect(await relay(site, {}, '/away')).toEqual({ failure: 'redirected', address: `${foreign}/there` });
  expect(reached.splice(0)).toEqual(['POST /old', 'GET /away']);
  const moved = await relay(site, { method: 'POST', body: 'x' }, '/old/ajax?action=save');
  expect(moved).toMatchObject({ status: 200, address: `${site}/new/ajax?action=save` });
  expect(reached.splice(0)).toEqual(['POST /old/ajax?action=save', 'POST /new/ajax?action=save']);
  expect(await relay(site, {}, '/round')).toEqual({ failure: 'circle' });

  // A password that was meant for https never crosses the network readable.
  vi.stubEnv('NODE_TLS_REJECT_UNAUTHORIZED', '0');
  const toHttp: RequestListener = ({ headers, url }, response) =>
    response.writeHead(307, { location: `http://${headers.host}${url}` }).end();
  const safe = await startSite(toHttp, https.createServer(foreignCertificate));
  await ask('sites/connect', { addresses: [safe] });
  const led = { failure: 'redirected', address: `${safe.replace('https', 'http')}/ajax?action=login` };
  expect(await relay(safe, { method: 'POST', body: 'x' }, '/ajax?action=login')).toEqual(led);
});

test('a site may close a connection just when it is used again: a search is then sent once more, but a save never', async () => {
  const arrived: string[] = [];
  const used = new Set<object>();
  const site = await startSite(({ url, socket }, response) => {
    arrived.push(url!);
    if (used.has(socket)) return socket.destroy();
    used.add(socket);
    response.end('here');
  });
  await ask('sites/connect', { addresses: [site] });
  for (const [path, rest] of [
    ['/list', {}],
    ['/search', { method: 'POST', isRepeatable: true }],
    ['/list', {}],
    ['/save', { method: 'POST' }],
  ] as const)
    expect(await relay(site, rest, path)).toMatchObject({ body: 'here' });
  expect(arrived).toEqual(['/list', '/search', '/search', '/list', '/save']);
});

test('once a kept connection is silent, as after a restart of the router, the next request takes a new one', async () => {
  await host.stop();
  await startHost({ SITE_TIMEOUT: '1' });
  const lost = new Set<object>();
  const site = await startSite(({ socket }, response) => {
    if (lost.has(socket)) return;
    // Late enough that each of the first requests needs a connection of its own.
    setTimeout(() => response.end('here'), 100);
    response.on('finish', () => lost.add(socket));
  });
  await ask('sites/connect', { addresses: [site] });
  await Promise.all([relay(site), relay(site), relay(site)]);
  expect(await relay(site)).toEqual({ failure: 'timedOut' });
  expect(await relay(site)).toMatchObject({ body: 'here' });
});

test('a site that gives no answer says why', async () => {
  const off = await startSite(() => {});
  sites.pop()?.close();
  const failures = {
    refused: off,
    notFound: 'http://nowhere.invalid',
    certificate: await startSite((_request, response) => response.end(), https.createServer(foreignCertificate)),
  };
  await ask('sites/connect', { addresses: Object.values(failures) });
  for (const [failure, site] of Object.entries(failures)) expect(await relay(site)).toEqual({ failure });
});

test.each<[string, RequestListener]>([
  ['at once', () => {}],
  ['in the middle of its answer', (_request, response) => response.write('half an answer')],
  [
    'but for one header after the other',
    ({ socket }) => {
      socket.write('HTTP/1.1 200 OK\r\n');
      setInterval(() => socket.write('a: b\r\n'), 100).unref();
    },
  ],
])('a site that falls silent %s is given up', async (_when, answer) => {
  await host.stop();
  await startHost({ SITE_TIMEOUT: '0.3' });
  const site = await startSite(answer);
  await ask('sites/add', { address: site });
  expect(await relay(site)).toEqual({ failure: 'timedOut' });
});

test('requests go to connected sites only', async () => {
  const site = await startSite((_request, response) => response.end('private'));
  expect(await relay(site)).toEqual({ failure: 'notConnected' });
  await ask('sites/connect', { addresses: [`${site}/shop`] });
  expect(await relay(site, {}, '/shop/wp-json')).toMatchObject({ body: 'private' });
  expect(await relay(site, {}, '/shopping')).toEqual({ failure: 'notConnected' });
  await ask('sites/forget', { address: `${site}/shop` });
  expect(await relay(site, {}, '/shop/wp-json')).toEqual({ failure: 'notConnected' });
  expect((await ask('sites/connect', { addresses: ['file:///etc/passwd'] })).status).toBe(400);
});

test.each([
  ['the application itself', () => ({ origin: address, 'sec-fetch-site': 'same-origin' }), 200],
  ['a page of another site', () => ({ origin: 'https://elsewhere.example' }), 403],
  ['a page on the next port of this machine', () => ({ 'sec-fetch-site': 'same-site' }), 403],
  [
    'a name that somebody else made point here',
    () => ({ host: address.replace('http://127.0.0.1', '127.elsewhere.example') }),
    421,
  ],
  ['a form, which another page could send unasked', () => ({ 'content-type': 'text/plain' }), 415],
])('asked by %s', async (_who, headers, status) => {
  expect((await ask('sites/add', { address: 'http://shop.example' }, headers())).status).toBe(status);
});

test('a request that breaks off in its JSON is a bad one, and no failure of the host', async () => {
  const headers = { 'content-type': 'application/json' };
  const { status } = await fetch(`${address}/api/saves`, { method: 'POST', headers, body: '{"window":' });
  expect(status).toBe(400);
});

test('other devices need the key of the printed link: without it they see nothing but the page that says so', async () => {
  await host.stop();
  host = await createHost(settingsFrom({ PORT: '0', HOST: '0.0.0.0', DATA_DIR: data }), (_request, response) =>
    response.end('the application'),
  );
  address = `http://127.0.0.1:${await host.start()}`;
  const get = async (path: string, headers = {}) => {
    const answer = await fetch(address + path, { headers });
    return { status: answer.status, text: await answer.text(), cookie: answer.headers.get('set-cookie') };
  };
  const paths = ['/', '/index.html', '/assets/index.js', '/app.webmanifest', '/fonts/Roboto', '/api/settings'];
  for (const path of [...paths, '/demo-shop/pictures/posts/1.svg', '/api/access']) {
    const { status, text, cookie } = await get(path, {
      cookie: 'other=1; vantaro-1=guessed',
      'x-access-key': 'guessed',
    });
    expect([path, status, cookie]).toEqual([path, 401, null]);
    expect(text).toMatch(/Open the link that was printed|noAccess/);
    expect(text).not.toContain(host.key);
  }

  const { cookie } = await get('/api/access', { 'x-access-key': host.key ?? '' });
  expect(cookie).toMatch(/; Path=\/; Max-Age=\d{8}; HttpOnly; SameSite=Strict; Priority=High$/);
  const kept = { cookie: besidePlanted(cookie!.split(';')[0]!) };
  expect(await get('/', kept)).toEqual({ status: 200, text: 'the application', cookie });
  expect(JSON.parse((await get('/app.webmanifest', kept)).text).start_url).toBe(`/#key=${host.key}`);
  const site = { address: 'http://shop.example' };
  expect((await ask('sites/add', site, kept)).status).toBe(200);
  expect((await ask('sites/add', site, { ...kept, origin: address.replace(/\d+$/, '1') })).status).toBe(403);
  expect((await ask('sites/add', site)).status).toBe(401);
});

test('all devices of an owner have one list of sites, in which the demo shop has the address of each', async () => {
  const shop = { type: 'woocommerce', url: 'http://shop.example', name: 'Shop' };
  const listOn = async (device: string, change = {}) =>
    JSON.parse((await ask('sites/list', change, { host: address.replace('http://127.0.0.1', device) })).text);
  const demo = (device: string) => ({ type: 'woocommerce', url: `${address.replace('127.0.0.1', device)}/demo-shop` });
  expect(await listOn('localhost')).toBeNull();
  // Three windows add a site at the same time, and none knows of the others' sites.
  const changes = [{ add: [demo('localhost')] }, { add: [shop] }, { add: [{ ...shop, type: 'odoo' }] }];
  await Promise.all(changes.map((change) => listOn('localhost', change)));
  expect(await listOn('127.0.0.1')).toEqual([demo('127.0.0.1'), shop, { ...shop, type: 'odoo' }]);

  await host.stop();
  await startHost({ DEMO_SHOP: 'off' });
  expect(await listOn('localhost')).toEqual([shop, { ...shop, type: 'odoo' }]);
  await host.stop();
  await startHost();
  await listOn('127.0.0.1', { add: [{ ...shop, name: 'Renamed' }], remove: [demo('127.0.0.1')] });
  await host.stop();
  await startHost();
  expect(await listOn('localhost')).toEqual([
    { ...shop, type: 'odoo' },
    { ...shop, name: 'Renamed' },
  ]);
  await listOn('localhost', { remove: [shop, { ...shop, type: 'odoo' }] });
  expect(await listOn('localhost')).toEqual([]);
});

test('a device whose browser has emptied its storage gets back what was changed there, and no other does', async () => {
  const drafts = async (cookie: string, keep?: string[]) => {
    const headers = { cookie, 'content-type': 'application/json' };
    const answer = await fetch(`${address}/api/drafts`, { method: 'POST', headers, body: JSON.stringify({ keep }) });
    return { kept: await answer.json(), cookie: answer.headers.get('set-cookie')?.split(';')[0] ?? '' };
  };
  expect(await drafts('', [])).toEqual({ kept: [], cookie: '' });
  const phone = (await drafts('', ['a banner'])).cookie;
  const desktop = (await drafts('', ['a menu'])).cookie;
  await host.stop();
  const { port } = new URL(address);
  host = await createHost(settingsFrom({ PORT: port, DATA_DIR: data }), () => {});
  await host.start();
  expect((await drafts(phone)).kept).toEqual(['a banner']);
  expect((await drafts(besidePlanted(desktop))).kept).toEqual(['a menu']);
  expect((await drafts(phone.replace(/=.*/, '=../sessions'))).kept).toEqual([]);
  await drafts(phone, []);
  expect((await drafts(phone)).kept).toEqual([]);
});

test('the password of a site’s server opens the site, survives a logout and a move, and is in no list', async () => {
  const seen: (string | undefined)[] = [];
  const site = await startSite(({ headers }, response) => {
    seen.push(headers.authorization);
    response.end();
  });
  const { host: name } = new URL(site);
  await ask('sites/add', { address: site, login: `http://me:a%20b%$&@${name}` });
  await relay(site);
  await ask('sites/list', { add: [{ type: 'woocommerce', url: site }] });
  await ask('sessions/end', { address: site });
  await host.stop();
  await startHost();
  await relay(site, { session: false });
  const moved = { type: 'woocommerce', url: `${site}/shop`, movedFrom: { key: `woocommerce https://${name}` } };
  await ask('sites/list', { add: [moved], remove: [{ type: 'woocommerce', url: site }] });
  await relay(site, {}, '/shop/');
  expect(seen).toEqual(Array(3).fill(`Basic ${btoa('me:a b%$&')}`));
  for (const file of ['sites', 'site-list'])
    expect(readFileSync(join(data, `${file}.json`), 'utf8')).not.toContain('me:');
  await ask('sites/forget', { address: `${site}/shop` });
  expect(readFileSync(join(data, 'sessions.json'), 'utf8')).not.toContain('me:');
});

test.each([
  ['a wrong one', 'http://me:wrong@'],
  ['one that was typed for https', 'https://me:right@'],
])('the password of a site’s server stays beside %s', async (_what, login) => {
  const site = await startSite(({ headers }, response) => {
    const isRight = headers.authorization === `Basic ${btoa('me:right')}`;
    response.writeHead(isRight ? 200 : 401, isRight ? { 'set-cookie': 'user=me' } : { 'www-authenticate': 'Basic' });
    response.end(headers.cookie);
  });
  await ask('sites/add', { address: site, login: site.replace('://', '://me:right@') });
  await relay(site);
  expect((await relay(site, { login: site.replace('http://', login) })).status).toBe(401);
  expect(await relay(site)).toMatchObject({ status: 200, body: 'user=me' });
});
