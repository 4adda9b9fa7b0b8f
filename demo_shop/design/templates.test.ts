// @vitest-environment jsdom
import { afterEach, expect, test } from 'vitest';
import type { App } from '../../src/api/App';
import { siteLists } from '../../src/api/siteLists';
import { fitLinks } from '../../src/designer/templates/fitLinks';
import { linkTypes } from '../../src/editor_kit/links/linkTypes';
import { AppModel } from '../../src/model/AppModel';
import { currentSite } from '../../src/model/currentSite';
import { type DesignLink, linksOfBlocks, linksOfGroups } from '../../src/model/designLinks';
import { list } from '../../src/model/fields';
import { newMenuItem } from '../../src/model/menuItem';
import { type Platform, site } from '../../src/model/site';
import { category } from '../../src/model/storeData';
import type { LinkedPlace } from '../../src/model/templates';
import { type Group, postCategories, postTags, tags } from '../stock/groups';
import { categoryData } from '../stock/storeData';
import { homePage } from './homePage';
import { shopSettings } from './settings';
import { templateLists } from './templates';

const before = currentSite.site;
afterEach(() => {
  currentSite.site = before;
});

type Entry = [id: number, name: string, parent?: number];

const named = (entries: readonly Entry[]) => entries.map(([id, name, parent = 0]) => ({ id, name, parent, count: 3 }));
const posts = (entries: readonly Entry[]) =>
  entries.map(([id, title]) => ({ id, link: `https://shop.example/?p=${id}`, title: { rendered: title } }));

const clothes: Entry[] = [
  [1, 'Clothes'],
  [2, 'Shirts', 1],
  [3, 'Jackets &amp; Coats', 1],
  [21, 'Shoes &amp;amp; Socks'],
  [47, 'Garden'],
  [48, 'Gloves', 47],
];

interface Shop {
  platform?: Platform;
  categories?: object[];
  pages?: Entry[];
  terms?: Record<string, readonly Group[]>;
}

/** A shop with only these categories, pages and tags. The ready-made designs still come from the demo shop. */
function shopWith({ platform = 'woocommerce', categories = named(clothes), pages = [], terms = {} }: Shop = {}): App {
  const model = new AppModel();
  currentSite.site = site.make({ type: platform, url: 'https://shop.example' });
  model.shopData.categories = list(category).read(categories);
  return {
    model,
    services: { templates: 'https://designs.example' },
    api: {
      plainGet: async (address: string) =>
        JSON.parse(JSON.stringify(templateLists[address.split('/').at(-1)!]!((name) => name))),
      get: async () => [],
      adminAjaxPost: async (_: string, { taxonomy }: { taxonomy: string }) => terms[taxonomy] ?? [],
      wpRestGet: async (path: string, { search = '' }: { search?: string }) => {
        const found = pages.filter(([, title]) => title.toLowerCase().includes(search.toLowerCase()));
        return { body: path === 'pages' ? posts(found) : [], pages: 1 };
      },
    },
  } as never;
}

interface Design {
  name: string | null;
  links: DesignLink[];
  places: readonly LinkedPlace[];
}

async function readyMade(app: App): Promise<Design[]> {
  const lists = siteLists(app);
  const [pages, apps, menus, accounts] = [
    lists.pageTemplates(),
    lists.themeTemplates(),
    lists.menuTemplates(),
    lists.accountTemplates(),
  ];
  await Promise.all([pages, apps, menus, accounts].map(({ loadMore }) => loadMore()));
  return [
    ...[...pages.items, ...apps.items].map(({ name, blocks, places }) => ({
      name,
      places,
      links: linksOfBlocks(blocks),
    })),
    ...[...menus.items, ...accounts.items].map(({ name, menuGroup, places }) => ({
      name,
      places,
      links: linksOfGroups(menuGroup),
    })),
  ];
}

const targetsOf = ({ links }: Design) => links.map(({ link: { linkType, linkId } }) => `${linkType} ${linkId}`);

test('all that the demo shop begins with, and its ready-made designs, lead to what its app offers', async () => {
  const address = (name: string) => name;
  const { menuGroup, accountGroup } = shopSettings(address);
  const own = [...linksOfBlocks(homePage(address)), ...linksOfGroups(menuGroup), ...linksOfGroups(accountGroup)];
  const designs = [{ name: 'The shop’s own', links: own }, ...(await readyMade(shopWith()))];
  const isComplete = ({ link: { linkType, linkId } }: DesignLink) => {
    const type = linkTypes.find((each) => each.type === linkType);
    const isOffered = type ? type.platforms!.includes('woocommerce') : linkType.startsWith('post_');
    return isOffered && (!type?.targets || Number(linkId) > 0);
  };
  for (const { name, links } of designs) {
    // Texts and videos lead nowhere.
    const incomplete = links.filter((each) => each.link.linkType && !isComplete(each));
    expect(
      incomplete.map((each) => each.name),
      name!,
    ).toEqual([]);
  }
});

test.each<[string, Shop, Record<string, readonly number[]>]>([
  ['with other goods', {}, { category: clothes.map(([id]) => id) }],
  ['with a page of its own', { pages: [[9, 'Contact']] }, { category: clothes.map(([id]) => id), page: [9] }],
  ['without categories', { categories: [] }, {}],
  ['on OpenCart', { platform: 'opencart' }, { category: clothes.map(([id]) => id) }],
])('in a shop %s no ready-made design leads to what isn’t there', async (_, shop, known) => {
  const app = shopWith(shop);
  const designs = await readyMade(app);
  expect(designs.length).toBeGreaterThan(20);
  for (const design of designs) {
    expect(design.links.length, design.name!).toBeGreaterThan(0);
    await fitLinks(design.links, design, app);
    const ids = design.links.filter(({ link }) => /\d/.test(link.linkId) && link.linkId !== '0');
    for (const { link } of ids) expect(known[link.linkType], design.name!).toContain(Number(link.linkId));
  }
});

test('links stay as they are in the shop that they were made for, and those to what another has, too, there', async () => {
  const pages = ['About us', 'Delivery', 'Returns', 'Contact'].map((name, index): Entry => [index + 1, name]);
  const terms = { product_tag: tags, category: postCategories, post_tag: postTags };
  const app = shopWith({ categories: categoryData(''), pages, terms });
  const isStable = { home: () => true, other: (link: string) => / [1-9]/.test(link) };
  for (const [shop, isKept] of Object.entries(isStable)) {
    app.services.templates = shop === 'home' ? currentSite.url : 'https://designs.example';
    for (const design of await readyMade(app)) {
      const links = targetsOf(design);
      await fitLinks(design.links, design, app);
      const now = targetsOf(design);
      expect(now.filter((_, index) => isKept(links[index]!))).toEqual(links.filter(isKept));
    }
  }
});

test('entries lead to their namesakes, else each to a category of its own, whose name they take, with an icon that suits it', async () => {
  const app = shopWith();
  const menu = (await readyMade(app)).find(({ name }) => name === 'Candy jar')!;
  await fitLinks(menu.links, menu, app);
  expect(
    menu.links.map(({ link: { title, linkType, linkId, leading } }) => [title, linkType, linkId, leading]),
  ).toEqual([
    ['Offers', '', '0', 'RemixIcons.fire_line'],
    ['Clothes', 'category', '1', 'RemixIcons.price_tag_3_line'],
    ['Shoes & Socks', 'category', '21', 'RemixIcons.price_tag_3_line'],
    ['Garden', 'category', '47', 'RemixIcons.plant_line'],
    ['Shirts', 'category', '2', 'RemixIcons.price_tag_3_line'],
    ['Jackets & Coats', 'category', '3', 'RemixIcons.price_tag_3_line'],
    ['Wish list', 'wishList', '0', 'RemixIcons.heart_3_line'],
    ['Orders', 'orders', '0', 'RemixIcons.shopping_bag_line'],
  ]);
});

test('a shop with few categories gets no entry twice, and the one for all that has no category last', async () => {
  const categories = named([
    [1, 'Uncategorized'],
    [2, 'Gift sets'],
    [3, 'Clothes'],
  ]);
  const app = shopWith({ categories });
  const lists = siteLists(app).menuTemplates();
  await lists.loadMore();
  const menu = lists.items.find(({ name }) => name === 'Candy jar')!;
  expect(await fitLinks(linksOfGroups(menu.menuGroup), menu, app)).toEqual(['Offers']);
  const entries = menu.menuGroup[0]!.menuItems.map(({ title, linkId }) => `${title} ${linkId}`);
  expect(entries).toEqual(['Offers 0', 'Clothes 3', 'Uncategorized 1', 'Gift sets 2']);
});

test('the owner is told what leads nowhere', async () => {
  const pages: Entry[] = [
    [9, 'Delivery'],
    [10, 'Return policy'],
  ];
  const app = shopWith({ pages });
  const menu = (await readyMade(app)).find(({ name }) => name === 'Shop and help')!;
  expect(await fitLinks(menu.links, menu, app)).toEqual(['Contact']);
  expect(menu.links.slice(-3).map(({ link }) => link.linkType)).toEqual(['page', 'page', '']);
});

test('what an owner has kept goes on leading where it did, as long as that is there', async () => {
  const link = (linkType: string, linkId: string, title = 'Mine') => newMenuItem({ title, linkType, linkId });
  const items = [
    link('category', '2'),
    link('category', '99', 'Garden'),
    link('category', '98', 'Shirt'),
    link('page', '5'),
    link('webView', ''),
  ];
  const links = items.map((item): DesignLink => ({ link: item, name: item.title, isNamedAfterTarget: true }));
  expect(await fitLinks(links, { places: [], isOwn: true }, shopWith())).toEqual([]);
  expect(items.map(({ title, linkId }) => [title, linkId])).toEqual([
    ['Mine', '2'],
    ['Garden', '47'],
    ['Clothes', '1'],
    ['Mine', '5'],
    ['Mine', ''],
  ]);
});
