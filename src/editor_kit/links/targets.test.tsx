// @vitest-environment happy-dom
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { App } from '../../api/App';
import { UnexpectedAnswer } from '../../api/UnexpectedAnswer';
import { AppModel } from '../../model/AppModel';
import { documentKinds } from '../../model/documents/documentKinds';
import { menuItem } from '../../model/menuItem';
import { product } from '../../model/product';
import { type Platform, site, wordPressPlatforms } from '../../model/site';
import { storeBootstrap } from '../../model/storeBootstrap';
import { category, infoLink } from '../../model/storeData';
import { PanelRows } from '../PanelRows';
import { eventually, isThere, seeEverything, show, tap, type } from '../testScreen';
import { menuItemLink } from './itemLink';
import { LinkName } from './LinkName';
import { LinkTargetPicker } from './LinkTargetPicker';
import { linkTypes } from './linkTypes';

/** Requests that the platform doesn't support fail with 404. */
function shop(type: Platform): App {
  const unknown = () => Promise.reject(new UnexpectedAnswer({ status: 404, reason: '', text: '' } as never, undefined));
  const onWordPress = <Answer,>(answer: Answer) => (wordPressPlatforms.includes(type) ? async () => answer : unknown);
  const entries = [{ id: 7, title: 'Sale', name: 'Sale', description: '' }];
  const model = new AppModel();
  model.currentSite.site = site.make({ type, name: '', url: 'https://shop.example' });
  model.shopData = storeBootstrap.make({
    categories: [category.make({ id: 7, name: 'Tea' })],
    brands: [category.make({ id: 7, name: 'Tea' })],
    recentProducts: [product.make({ id: 7, name: 'Pot' })],
    informations: [infoLink.make({ id: '7', title: 'Delivery' })],
  });
  const posts = [{ id: 7, link: 'https://shop.example/about', title: { rendered: 'About' } }];
  const categories = [
    { id: 7, name: 'Tea' },
    { id: 8, name: 'Coffee' },
  ];
  const api = {
    defaultParameters: {},
    login: async () => undefined,
    get: async () => entries,
    postForm: async (operation: string) => (operation === 'vendors' ? entries : { categories, brands: categories }),
    adminAjaxPost: onWordPress(entries),
    wpRestGet: onWordPress({ body: posts, pages: 1 }),
  };
  return { model, api } as unknown as App;
}

const chosen = linkTypes.filter(({ targets }) => targets);

beforeEach(() => {
  seeEverything();
  vi.stubGlobal('fetch', async () => new Response('0'));
});

test.each<Platform>(['woocommerce', 'opencart', 'odoo', 'wordPressBlog'])(
  'on %s each kind of link that is offered can be chosen to the end',
  async (platform) => {
    const app = shop(platform);
    const missing: string[] = [];
    for (const { type, label, platforms } of chosen.filter(({ platforms }) => platforms!.includes(platform))) {
      const item = menuItem.make();
      await show(<LinkTargetPicker item={item} links={linkTypes} />, app);
      await tap(label);
      const choice = () => document.querySelector<HTMLElement>('input[type=radio]')!;
      await eventually(() => expect(choice(), `${type} on ${platforms}`).not.toBeNull());
      await act(async () => choice().click());
      await tap(/^(appPage|menuGroup)$/.test(type) ? 'DONE' : 'OK');
      if (item.linkType !== type || !item.linkId) missing.push(type);
    }
    expect(missing).toEqual([]);
  },
);

const about = 'https://shop.example/about';

test.each<[Platform, string, string, string]>([
  ['woocommerce', 'product', '7', 'Product: Pot'],
  ['woocommerce', 'product', '1579', 'Product: No longer there'],
  ['opencart', 'product', '1579', 'Product'],
  ['woocommerce', 'category', '8', 'Category: Coffee'],
  ['odoo', 'category', '1579', 'Category: No longer there'],
  ['odoo', 'appPage', '7', 'App Page: Sale'],
  ['odoo', 'appPage', '1579', 'App Page: No longer there'],
  ['woocommerce', 'template', '0', 'My Template: Sale'],
  ['woocommerce', 'template', '1', 'My Template: No longer there'],
  ['woocommerce', 'post', '0', 'WordPress Post'],
  ['woocommerce', 'pageWebView', about, 'Page (WebView): About'],
  ['woocommerce', 'pageWebView', `${about}-us`, `Page (WebView): ${about}-us`],
  ['woocommerce', 'webView', about, `Web View: ${about}`],
  ['woocommerce', 'URLLauncher', 'Call us', 'URL Launcher: “Call us” leads nowhere'],
])('on %s a link to %s %s reads "%s"', async (platform, type, id, text) => {
  const app = shop(platform);
  app.api.wpRestGet = async (_path, { include }) => ({
    body: [{ id: 7, link: about, title: { rendered: 'About' } }].filter((it) => !include || include === String(it.id)),
    pages: 1,
  });
  await show(<LinkName links={linkTypes} type={type} id={id} />, app);
  await eventually(() => expect(document.body.textContent).toBe(text));
});

test('a deleted page is gone from its links at once, and a shop that doesn’t answer says nothing of its goods', async () => {
  const app = shop('woocommerce');
  const { content } = app.model.design.document(documentKinds.pages);
  const links = (
    <>
      <LinkName links={linkTypes} type="appPage" id="7" />
      {' | '}
      <LinkName links={linkTypes} type="product" id="1579" />
    </>
  );
  app.api.wpRestGet = () => Promise.reject(new Error('Away'));
  await show(links, app);
  await eventually(() => expect(document.body.textContent).toBe('App Page: Sale | Product'));
  await act(async () => void content.pop());
  await eventually(() => expect(document.body.textContent).toBe('App Page: No longer there | Product'));
});

test('a vendor whom the shop lists on a later page is known by name, and comes first in the list to pick from', async () => {
  const app = shop('woocommerce');
  const vendors = Array.from({ length: 23 }, (_, index) => ({ id: index + 1, name: `Vendor ${index + 1}` }));
  app.api.postForm = async (_operation, { page } = {}) => vendors.slice(Number(page) * 10 - 10, Number(page) * 10);
  const item = menuItem.make({ linkType: 'store', linkId: '22' });
  await show(<PanelRows panel={[menuItemLink]} record={item} />, app);
  await eventually(() => expect(document.body.textContent).toContain('Store: Vendor 22'));
  for (const name of ['Link', 'Store']) await tap(name);
  await eventually(() => expect(document.querySelector<HTMLInputElement>('input[type=radio]')?.checked).toBe(true));
});

test('a category that the shop has got meanwhile is found by the search that was begun before', async () => {
  const app = shop('woocommerce');
  let answer = () => {};
  const asked = new Promise<void>((done) => (answer = done));
  app.api.postForm = async () => {
    await asked;
    return {
      categories: [
        { id: 7, name: 'Tea' },
        { id: 8, name: 'Coffee' },
      ],
    };
  };
  const item = menuItem.make();
  await show(<LinkTargetPicker item={item} links={linkTypes} />, app);
  await tap('Category');
  await type('Search', 'cof');
  expect(isThere('Coffee (0)')).toBe(false);
  answer();
  for (const name of ['Coffee (0)', 'OK']) await tap(name);
  expect(item).toMatchObject({ linkType: 'category', linkId: '8', title: 'Coffee' });
});

test.each([
  ['', 'Sale'],
  ['Up to 50 % off', 'Up to 50 % off'],
])('a menu entry called "%s" that leads to the page "Sale" is called "%s"', async (title, expected) => {
  const item = menuItem.make({ title });
  await show(<PanelRows panel={[menuItemLink]} record={item} />, shop('woocommerce'));
  for (const name of ['Link', 'App Page', 'Sale', 'DONE']) await tap(name);
  expect(item).toMatchObject({ linkType: 'appPage', linkId: '7', title: expected });
});

test('of the pages that were marked, the last is linked and gives the title, also on the way back', async () => {
  const app = shop('opencart');
  app.model.shopData.informations.push(infoLink.make({ id: '8', title: 'Returns' }));
  const item = menuItem.make();
  await show(<PanelRows panel={[menuItemLink]} record={item} />, app);
  for (const name of ['Link', 'Information', 'Delivery', 'Returns', 'Back']) await tap(name);
  expect(item).toMatchObject({ linkType: 'information', linkId: '8', title: 'Returns' });
});

test('a shop that can’t be asked for its products says which ones are searched', async () => {
  await show(<LinkTargetPicker item={menuItem.make()} links={linkTypes} />, shop('opencart'));
  await tap('Product');
  await type('Search in the newest products', 'Lamp');
  await eventually(() =>
    expect(document.body.textContent).toContain('Nothing found for “Lamp” in the newest products'),
  );
});
