import { CookieJar } from 'tough-cookie';
import { beforeEach, expect, test } from 'vitest';
import { ApiClient } from '../src/api/ApiClient';
import type { App } from '../src/api/App';
import { siteLists } from '../src/api/siteLists';
import { media } from '../src/editor_kit/pickers/pickerKinds';
import { currentSite } from '../src/model/currentSite';
import { site } from '../src/model/site';
import { serveDemoShop } from './serveDemoShop';

const { address: url } = await serveDemoShop();
currentSite.site = site.make({ url });

let api: ApiClient;
let asked: string[];
/** The name of a response header that doesn't arrive, as behind some proxies. */
let hidden: string | undefined;
beforeEach(() => {
  const jar = new CookieJar();
  asked = [];
  hidden = undefined;
  api = new ApiClient(async ({ address, method, headers, body }) => {
    asked.push(/(?:action=|v2\/)([\w-]+)/.exec(address)![1]!);
    const cookie = jar.getCookieStringSync(address);
    const response = await fetch(address, { method, headers: { ...headers, cookie }, body });
    for (const set of response.headers.getSetCookie()) jar.setCookieSync(set, address);
    return {
      status: response.status,
      reason: response.statusText,
      headers: Object.fromEntries([...response.headers].filter(([name]) => name !== hidden)),
      body: new Uint8Array(await response.arrayBuffer()),
      address,
    };
  });
});
const app = () => ({ api, services: {} }) as App;
const logIn = () => api.postForm('login', { username: 'demo', password: 'demo' });

test('a link in a design runs no other action than the save', async () => {
  await logIn();
  const link = 'https://shop.example/?a=1&action=heartbeat&b=2';
  await api.saveOption('lumeno_blocks', [{ link }], 0, '');
  expect(await api.adminAjaxPost('tarnwick-qvx_options&key=lumeno_blocks')).toEqual([{ link }]);
});

async function firstOf(list: ReturnType<typeof media.load>) {
  await list.loadMore();
  return list.items[0];
}

test('the newest pictures are offered though their post is a draft, and a guest finds those that everybody may see', async () => {
  expect((await firstOf(media.load(app())))?.source_url).toContain('/banners/');
  await logIn();
  expect((await firstOf(media.load(app())))?.source_url).toContain('/products/');
});

test('a list outlives its session and goes on in the next one', async () => {
  await logIn();
  const list = media.load(app());
  await list.loadMore();
  await api.postForm('logout');
  await logIn();
  asked = [];
  await list.loadMore();
  await list.loadMore();
  expect(asked).toEqual(['media', 'rest-nonce', 'media', 'media']);
  expect(new Set(list.items.map(({ id }) => id)).size).toBe(60);
});

test('where nobody tells how many pages there are, a list ends after the last one', async () => {
  hidden = 'x-wp-totalpages';
  const list = siteLists(app()).wordPress('posts');
  while (list.hasMore) await list.loadMore();
  expect(list.items.length).toBe(24);
});

test('a picture is shown by a small copy, and chosen by its own address', async () => {
  await logIn();
  const picture = (await firstOf(media.load(app())))!;
  expect(media.pictureOf!(picture)).toBe(picture.source_url.replace('.svg', '-300x300.svg'));
  expect((await fetch(media.pictureOf!(picture))).status).toBe(200);
});

test.each(['one’s own', '“chair” own', "CHAIR of one's"])(
  '%s is found, whatever quotation marks it has there',
  async (text) => {
    const list = siteLists(app()).wordPress('posts');
    await list.searchFor(text);
    expect(list.items.map(({ title }) => title)).toEqual(['A chair of one’s own']);
  },
);
