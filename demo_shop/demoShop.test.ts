import { beforeEach, expect, test, vi } from 'vitest';
import { iconCatalogue } from '../src/catalogues/icons/iconCatalogue';
import { currentSite } from '../src/model/currentSite';
import { type Platform, platformPathPrefixes, site } from '../src/model/site';
import { storeBootstrap } from '../src/model/storeBootstrap';
import { filmNames } from './films/films';
import { drawPicture, pictureNames } from './pictures/drawPicture';
import { serveDemoShop } from './serveDemoShop';

const { address, restart } = await serveDemoShop();
let shop: string;
let shops = 0;
beforeEach(() => {
  shop = `${address}-${++shops}`;
});

async function ask(path: string, body?: Record<string, string>, headers: Record<string, string> = {}) {
  const method = body ? 'POST' : 'GET';
  const response = await fetch(shop + path, { method, headers, body: body && new URLSearchParams(body) });
  const text = await response.text();
  return { status: response.status, json: text && JSON.parse(text), cookie: response.headers.get('set-cookie') };
}
const plugIn = (operation: string, platform: Platform = 'woocommerce') => platformPathPrefixes[platform] + operation;

async function loggedIn(username = 'demo') {
  const { cookie } = await ask(plugIn('login'), { username, password: 'demo' });
  return { cookie: cookie!.split(';')[0]! };
}

test.each([
  ['woocommerce', 12],
  ['opencart', 12],
  ['odoo', 12],
  ['wordPressBlog', 0],
] as const)('as %s its design and its %i products are read without a fault', async (platform, products) => {
  currentSite.site = site.make({ url: shop, type: platform });
  const { json } = await ask(plugIn('design_app_details', platform), {});
  const design = storeBootstrap.read(json);
  expect(design.recentProducts).toHaveLength(products);
  expect(design.blocks[0]?.blockType).toBe('bannerSlider');
  expect(design.blocks.filter(({ blockType }) => blockType === null)).toEqual([]);
  const offers = design.blocks.filter(({ linkType }) => linkType === 'onSale').flatMap((block) => block.products);
  expect([offers.length, offers.every(({ on_sale }) => on_sale)]).toEqual([products && 11, true]);
});

test('every picture and icon that it names exists', async () => {
  const { json } = await ask(plugIn('design_app_details'), {});
  const lists = await Promise.all(
    ['templates', 'menu-templates', 'account-templates', 'theme-templates'].map((name) =>
      ask(`/orlenby/templates/main/${name}`),
    ),
  );
  const text = JSON.stringify([json, lists]);
  const pictures = new Set([...text.matchAll(/\/pictures\/([^"]+)\.svg/g)].map(([, name]) => name!));
  expect([...pictures].filter((name) => !pictureNames.includes(name))).toEqual([]);

  await Promise.all(iconCatalogue.map((family) => family.load()));
  const icons = new Set([...text.matchAll(/"(\w+Icons\.\w+)"/g)].map(([, name]) => name!));
  expect([...icons].filter((name) => !iconCatalogue.some((family) => family.find(name)))).toEqual([]);
});

test('every picture can be drawn', () => {
  expect(pictureNames.filter((name) => /undefined|NaN/.test(drawPicture(name) ?? 'undefined'))).toEqual([]);
});

test('a film comes in parts, as iPhones ask for it', async () => {
  const film = `${shop}/pictures/films/${filmNames[0]}`;
  const bytesOf = async (response: Response) => Buffer.from(await response.arrayBuffer());
  const whole = await bytesOf(await fetch(film));
  const part = await fetch(film, { headers: { range: 'bytes=100-199' } });
  expect([part.status, part.headers.get('content-range')]).toEqual([206, `bytes 100-199/${whole.length}`]);
  expect(await bytesOf(part)).toEqual(whole.subarray(100, 200));
});

test('what a logged-in owner saves is there after a restart, for each address of the shop', async () => {
  const data = JSON.stringify([
    { blockType: 'bannerList', children: [{ image: `${shop}/pictures/banners/new-vases.svg` }] },
  ]);
  const save = { option: 'lumeno_blocks', data };
  expect((await ask(plugIn('save_options'), save)).status).toBe(403);
  expect((await ask(plugIn('save_options'), save, await loggedIn('customer'))).status).toBe(403);
  const owner = await loggedIn();
  expect((await ask(plugIn('save_options'), save, owner)).status).toBe(200);

  restart();
  const { json } = await ask(plugIn('design_app_details'), {}, owner);
  expect(json.lumeno_blocks).toEqual(JSON.parse(data));
  expect(json.user.role).toBe('administrator');
  shop = shop.replace('127.0.0.1', 'localhost');
  const { json: elsewhere } = await ask(plugIn('design_app_details'), {});
  expect(elsewhere.lumeno_blocks[0].children[0].image).toBe(`${shop}/pictures/banners/new-vases.svg`);

  await ask(plugIn('logout'), {}, owner);
  expect((await ask(plugIn('design_app_details'), {}, owner)).json.user).toBe('');
});

test('a saved block comes back with the goods, vendors or posts that its link leads to', async () => {
  const blocks = [
    { blockType: 'productScroll', linkType: 'product_cat', linkId: 213 },
    { blockType: 'storeList', storeType: 'plants Lighting' },
    { blockType: 'postList', linkType: 'post_tag', linkId: 2 },
  ];
  await ask(plugIn('save_options'), { option: 'lumeno_blocks', data: JSON.stringify(blocks) }, await loggedIn());
  const { json } = await ask(plugIn('design_app_details'), {});
  const [products, stores, posts] = json.lumeno_blocks;
  expect(products.products.map(({ name }: { name: string }) => name)).toEqual([
    'French Press',
    'Pour-Over Coffee Maker',
  ]);
  expect(stores.stores.map(({ name }: { name: string }) => name)).toEqual([
    'Studio Marlow',
    'The Green Corner',
    'Paper &amp; Brass',
  ]);
  expect(posts.posts.every(({ tags }: { tags: number[] }) => tags[0] === 2)).toBe(true);
  expect(posts.posts.length).toBeGreaterThan(1);
});

test.each([
  ['pages', 'qvx_pages', 'page', 'blocks'],
  ['groups', 'qvx_groups', 'group', 'menuGroup'],
])(
  'the %s keep their content when their list is saved, which has their names only',
  async (all, option, one, content) => {
    const before = (await ask(plugIn(`${one}&id=2`))).json;
    const list = (await ask(plugIn(all))).json.map(({ id }: { id: number }) => ({ id, title: `Page ${id}` }));
    await ask(plugIn('save_options'), { option, data: JSON.stringify(list) }, await loggedIn());
    const { json } = await ask(plugIn(`${one}&id=2`));
    expect(before[content].length).toBeGreaterThan(0);
    expect(json).toEqual({ ...before, title: 'Page 2' });
  },
);

test('a design that nobody has changed is the same a second later', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  try {
    const load = async () => [
      (await ask(plugIn('design_app_details'), {})).json.lumeno_blocks,
      ...(await Promise.all(['pages', 'page&id=2', 'groups'].map((operation) => ask(plugIn(operation))))),
    ];
    const before = await load();
    vi.setSystemTime(new Date(2026, 5, 1, 12, 0, 1));
    expect(await load()).toEqual(before);
  } finally {
    vi.useRealTimers();
  }
});

test('a wrong password is refused with a reason', async () => {
  const { status, json } = await ask(plugIn('login'), { username: 'demo', password: 'guess' });
  expect(status).toBe(400);
  expect(json.data[0].message).toContain('password is wrong');
});

test.each([
  ['/?rest_route=/wp/v2/posts&page=2&per_page=20', 'the rest of the posts', 200, 4],
  ['/?rest_route=/wp/v2/posts&page=3&per_page=20', 'a page after the last one', 400, undefined],
  ['/?rest_route=/wp/v2/product&search=LAMP&per_page=20', 'a search', 200, 6],
  [plugIn('vendors&page=1&per_page=10'), 'a full page of vendors', 200, 10],
  [plugIn('vendors&page=2&per_page=10'), 'the rest of them', 200, 2],
  [plugIn('page&id=99'), 'a page that nobody made', 404, undefined],
])('%s: %s', async (path, _what, status, length) => {
  const answered = await ask(path);
  expect(answered.status).toBe(status);
  expect(answered.json.length).toBe(length);
});

test('it misbehaves where it is told to, and nowhere else', async () => {
  await fetch(`${shop}/faults`, { method: 'POST', body: JSON.stringify({ pages: 'error', groups: 'redirect' }) });
  expect((await fetch(shop + plugIn('pages'))).status).toBe(500);
  expect((await fetch(shop + plugIn('groups'), { redirect: 'manual' })).headers.get('location')).toContain('/moved/');
  expect((await ask(plugIn('groups'))).status).toBe(200);
  expect((await ask(plugIn('vendors'))).status).toBe(200);
});
