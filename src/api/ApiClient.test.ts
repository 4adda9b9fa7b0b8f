// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { currentSite } from '../model/currentSite';
import { type Platform, site } from '../model/site';
import type { SiteRequest } from '../platform/siteRequest';
import { ApiClient } from './ApiClient';

const url = 'https://shop.example';
const ajax = `${url}/wp-admin/admin-ajax.php?action=`;

const answer = (body: string) => ({
  status: 200,
  reason: 'OK',
  headers: {},
  body: new TextEncoder().encode(body),
  address: url,
});

/** Gives the request that `ask` sends to a site of this platform while a vendor is logged in. */
async function sent(type: Platform, ask: (api: ApiClient) => Promise<unknown>): Promise<SiteRequest> {
  currentSite.site = site.make({ url, type });
  let request: SiteRequest | undefined;
  const api = new ApiClient(async (asked) => {
    request = asked;
    return answer('[]');
  });
  api.defaultParameters = { vendor: '7' };
  await ask(api);
  return request!;
}

test.each([
  ['woocommerce', 'page&id=7', `${ajax}tarnwick-page&id=7`],
  ['wordPressBlog', 'pages', `${ajax}tarnwick-blog-pages`],
  ['opencart', 'page&id=7', `${url}/index.php?route=extension/restapi/module/quillfen/page&id=7`],
  ['odoo', 'page&id=7', `${url}/app_connect/ecommerce/page?id=7`],
  ['odoo', 'image_files?&page=1', `${url}/app_connect/ecommerce/image_files?&page=1`],
] as const)('%s: %s', async (type, operation, address) => {
  const request = await sent(type, (api) => api.get(operation));
  expect(request.address).toBe(address);
  expect(request.body).toBeUndefined();
});

test('forms name the vendor and leave out what has no value', async () => {
  const request = await sent('woocommerce', (api) =>
    api.postForm('vendors', { page: 1, search: undefined, of: 'a b&c' }),
  );
  expect(request).toMatchObject({ method: 'POST', body: 'page=1&of=a+b%26c&vendor=7' });
});

test.each<[string, (api: ApiClient) => Promise<unknown>]>([
  ['login reaches the site once at most, since plug-ins count those that fail', (api) => api.postForm('login')],
  [
    'save reaches the site once at most, since a colleague may have saved after the first time',
    (api) => api.saveOption('lumeno_blocks', [], 0, ''),
  ],
])('a %s', async (_what, ask) => {
  expect((await sent('woocommerce', ask)).isRepeatable).toBeFalsy();
});

test.each([
  ['woocommerce', 'application/x-www-form-urlencoded; charset=utf-8', true],
  ['odoo', 'application/json', false],
] as const)('a save on %s is JSON as %s', async (type, contentType, session) => {
  const request = await sent(type, (api) => api.saveOption('lumeno_blocks', [{ title: 'New' }], 0, ''));
  expect(request.body).toBe('{"option":"lumeno_blocks","data":[{"title":"New"}],"vendor":"7"}');
  expect(request.headers?.['content-type']).toBe(contentType);
  expect(request.session).toBe(session);
});

test.each([
  ['text/html; charset=ISO-8859-1', 'a server names one character set for everything', '"商店 é"'],
  ['application/json', 'files of the plug-in begin with a byte-order mark', '\uFEFF\uFEFF"商店 é"'],
  ['text/html; charset=ISO-8859-1', 'an old site means what it says', Uint8Array.from([0x22, 0xe9, 0x22])],
  ['text/html; charset=nonsense', 'a name that nobody knows', '"商店 é"'],
])('%s: %s', async (contentType, _why, body) => {
  const site = { ...answer(''), headers: { 'content-type': contentType } };
  const bytes = typeof body === 'string' ? new TextEncoder().encode(body) : body;
  const read = await new ApiClient(async () => ({ ...site, body: bytes })).get('site_details');
  expect(read).toBe(typeof body === 'string' ? '商店 é' : 'é');
});

test.each([
  ['{"success":false,"data":"Please log in."}', 'WordPress refuses', 'Please log in.'],
  ['{"success":false,"data":[{"code":"x","message":"No."}]}', 'so does the plug-in', 'No.'],
  ['{"jsonrpc":"2.0","error":{"code":200,"message":"Odoo Server Error"}}', 'Odoo failed', 'Odoo Server Error'],
  [
    '{"error":{"code":200,"message":"Odoo Server Error","data":{"message":"Access Denied"}}}',
    'or says why',
    /^Access D/,
  ],
  ['{"error":"You may not change this."}', 'OpenCart refuses', 'You may not change this.'],
  ['{"error":{"warning":"You may not change this."}}', 'or names the problem', 'You may not change this.'],
  ['{"success":"Saved","error":[]}', 'no error is none', undefined],
  ['{"success":false}', 'nothing has changed', undefined],
])('%s under the status of success: %s', async (body, _why, problem) => {
  const saved = new ApiClient(async () => answer(body)).saveOption('lumeno_blocks', [], 0, '');
  await (problem ? expect(saved).rejects.toThrow(problem) : expect(saved).resolves.toBeDefined());
});

const notice = '<br />\n<b>Notice</b>: Undefined index: a in <b>x.php</b> on line <b>10</b><br />\n';

test.each([
  [`${notice}{"success":true}`, 200, 'notices are on', undefined],
  [`${notice}{"success":false,"data":"Please log in."}`, 200, 'WordPress refuses', 'Please log in.'],
  [`${notice}0`, 200, 'nobody is logged in', 'Please log in.'],
  [
    `<h1>Fatal error</h1><p>Out of&nbsp;memory</p>${notice.repeat(9)}`,
    200,
    'PHP gave up',
    /: “Fatal error Out of memory Notice.{0,200}…”$/,
  ],
  ['{"id":5}', 403, 'it refuses without a word', /\(403\) OK$/],
  ['<h1>413 Request Entity Too Large</h1><hr>nginx', 413, 'the server takes less', /0\.1 MB\. Ask its host to allow/],
  ['<title>500</title><style>p{}</style><p>Try later', 500, 'so did the server', '(500) OK. Try later'],
])('%s, %i: %s', async (body, status, _why, problem) => {
  const saved = new ApiClient(async () => ({ ...answer(body), status })).saveOption('lumeno_blocks', [], 0, '');
  await (problem ? expect(saved).rejects.toThrow(problem) : expect(saved).resolves.toBeDefined());
});

test('a refusal whose status a notice has cost still leads to the login', async () => {
  const body = `${notice}{"success":false,"data":[{"code":"forbidden","message":"Not you."}]}`;
  const saved = new ApiClient(async () => answer(body)).saveOption('lumeno_blocks', [], 0, '');
  await expect(saved).rejects.toMatchObject({ message: 'Not you.', needsLogin: true });
});

test('lists of WordPress are asked for as the user, though a notice stands before the nonce', async () => {
  const asked: SiteRequest[] = [];
  const api = new ApiClient(async (request) => {
    asked.push(request);
    return answer(`${notice}${request.address.includes('rest-nonce') ? '0a1b2c3d4e' : '[{"id":1}]'}`);
  });
  expect(await api.wpRestGet('posts', {})).toMatchObject({ body: [{ id: 1 }] });
  expect(asked[1]!.headers).toMatchObject({ 'x-wp-nonce': '0a1b2c3d4e' });
});
