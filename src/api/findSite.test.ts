// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { site } from '../model/site';
import { SiteError } from '../platform/SiteError';
import { allowSiteForNow } from '../platform/siteAccess';
import type { SiteRequester } from '../platform/siteRequest';
import { ApiClient } from './ApiClient';
import { findSite } from './findSite';

vi.mock('../platform/siteAccess');

const plugIn = '/wp-admin/admin-ajax.php?action=tarnwick-site_details';

/** Redirects of GET requests: the beginning of an address, and what takes its place. */
const redirects: [RegExp, string][] = [
  [/^http:\/\/shop\.example/, 'https://shop.example'],
  [/^https:\/\/shop\.example\/index\.php\/wp-admin\/admin-ajax.php/, 'https://shop.example/wp-admin/admin-ajax.php/'],
  [/^https:\/\/inside\.example\/?$/, 'https://inside.example/store/'],
];
/** All shops, by their address, with the address that each shop's plug-in gives for itself. */
const shops: Record<string, string> = {
  'https://shop.example': 'https://shop.example',
  'https://inside.example/store': 'https://inside.example/store',
  'https://two.example': 'https://two.example',
  'https://www.two.example': 'https://two.example',
  'https://www.liar.example': 'https://two.example',
  'https://xn--mller-kva.example': '',
  'http://plain.example': 'http://plain.example',
  'http://plain.example:8080': 'http://plain.example:8080',
};
/** Shops whose server answers with an error status before any plug-in is asked. */
const closed: Record<string, number> = { 'https://locked.example': 401, 'https://renewed.example': 503 };

const web: SiteRequester = async ({ address: asked }) => {
  const address = redirects.reduce((at, [from, to]) => at.replace(from, to), new URL(asked).href);
  if (address.startsWith('https://old.example')) throw new SiteError('redirected', address.replace('old', 'new'));
  if (address.startsWith('https://plain.example')) throw new SiteError('refused');
  const shop = Object.keys(shops).find((it) => address.replace('.php/?', '.php?') === it + plugIn);
  const status = closed[new URL(address).origin] ?? (shop ? 200 : 404);
  const text = shop ? JSON.stringify({ name: shop, url: shops[shop] }) : '<!doctype html><title>Not found</title>';
  const body = new TextEncoder().encode(text);
  return { status, reason: '', headers: { 'www-authenticate': 'Basic' }, body, address };
};

let app: { model: AppModel; api: ApiClient };
beforeEach(() => {
  app = { model: new AppModel(), api: new ApiClient(web) };
});
const found = async (typed: string) => (await findSite(app, typed, 'woocommerce'))?.url;

test.each([
  ['as it is', 'https://shop.example', 'https://shop.example'],
  ['without a beginning, and with what a keyboard adds', ' Shop.example/ ', 'https://shop.example'],
  ['pasted behind the beginning of the field', 'https://http://plain.example', 'http://plain.example'],
  ['that leads to https, where no POST is led', 'http://shop.example', 'https://shop.example'],
  ['with "index.php", from which no POST is led', 'https://shop.example/index.php/', 'https://shop.example'],
  ['of the page that the owner sees', 'https://shop.example/wp-admin/post.php?post=1#a', 'https://shop.example'],
  ['of an article', 'https://shop.example/index.php/product/chair/?color=red', 'https://shop.example'],
  ['of a shop in a folder', 'https://inside.example/store/', 'https://inside.example/store'],
  ['that only leads to the folder', 'inside.example', 'https://inside.example/store'],
  ['with an umlaut, which the web has another name for', 'müller.example', 'https://müller.example'],
  ['with a port', 'http://plain.example:8080/', 'http://plain.example:8080'],
])('an address %s', async (_which, typed, url) => expect(await found(typed)).toBe(url));

test.each([
  ['https://', 'Please enter site url'],
  ['shop', 'Please enter valid url'],
  ['https://my shop.example', 'Please enter valid url'],
  ['https://shop.example:99999', 'Please enter valid url'],
  ['mailto:me@shop.example', 'Please enter valid url'],
  ['ftp://shop.example', 'Please should start with https or http'],
  ['nothing.example', 'The plug-in didn’t answer at this address.'],
  ['old.example/store', 'This address leads to https://new.example/store.'],
  ['locked.example/cart', 'The site’s server asks for a password of its own. Add the site with it'],
  ['renewed.example', 'The site is under maintenance, or too busy to answer.'],
  ['plain.example', 'The site can’t be reached. If it has no https yet, type http://plain.example'],
])('the address "%s" is refused: %s', async (typed, problem) =>
  expect(await found(typed).catch(({ problems }) => problems.url)).toContain(problem),
);

test('the host keeps the password of a site’s server once the shop answers, and the list of sites has none', async () => {
  const kept = () => vi.mocked(allowSiteForNow).mock.calls.filter(([, login]) => login);
  await expect(found('https://Me:Secret@nothing.example/cart')).rejects.toMatchObject({
    problems: { url: expect.stringContaining('The plug-in didn’t answer') },
  });
  expect(kept()).toEqual([]);
  expect(await found('https://Me:$&%Secret@shop.example/cart')).toBe('https://shop.example');
  expect(kept()).toEqual([['https://shop.example', 'https://Me:$&%Secret@shop.example/cart']]);
});

test.each([
  ['https://two.example', 'https://www.two.example', 'https://two.example'],
  ['https://two.example', 'https://www.liar.example', 'https://www.liar.example'],
  ['http://shop.example/index.php', 'https://shop.example', 'https://shop.example'],
  ['http://plain.example', 'http://PLAIN.example:80/', 'http://plain.example'],
])('who has %s and adds %s works on %s', async (known, typed, url) => {
  app.model.sites = [site.make({ url: known })];
  expect(await found(typed)).toBe(url);
});
