// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { beforeEach, expect, test, vi } from 'vitest';
import { newBlock } from '../model/block';
import { currentSite } from '../model/currentSite';
import { site } from '../model/site';
import { loadDesign } from './loadDesign';
import { logIn } from './logIn';
import { logOut, logOutEverywhere } from './logOut';
import { host, type Person, Program, people, Shop, Window } from './testShop';
import { lastApp, openDesign } from './whoseApp';

beforeEach(() => {
  localStorage.clear();
  vi.stubGlobal('fetch', async () => new Response(String(host.revision)));
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance', 'Date'] });
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  currentSite.site = site.make({ url: 'https://shop.example', type: 'woocommerce' });
});

/** Starts the program as `startApp` does. */
async function start(window: Window) {
  await window.reopen();
  openDesign(window.app, lastApp());
  await load(window);
}

async function load({ app }: Window) {
  await loadDesign(app);
  // A vendor's own design is loaded after the first answer.
  await vi.waitFor(() => expect(app.model.designProblem || app.model.design.homePage.isLoaded).toBeTruthy());
}

const nobody = null;

test.each<[designer: Person, app: string, other: Person | typeof nobody, told: string]>([
  ['owner', '', nobody, 'Log in to publish'],
  ['owner', '', 'manager', 'Published'],
  ['owner', '', 'vendor', 'Log in to publish'],
  ['manager', '', nobody, 'Log in to publish'],
  ['manager', '', 'owner', 'Published'],
  ['manager', '', 'vendor', 'Log in to publish'],
  ['vendor', '8', nobody, 'Log in to publish'],
  ['vendor', '8', 'owner', 'Log in to publish'],
  ['vendor', '8', 'other vendor', 'Log in to publish'],
  ['owner', '8', nobody, 'Log in to publish'],
  ['owner', '8', 'vendor', 'Published'],
  ['owner', '8', 'other vendor', 'Log in to publish'],
])('the %s designs the app “%s”, and then %s is logged in: “%s”', async (designer, app, other, told) => {
  for (const isRestarted of [false, true]) {
    const shop = new Shop();
    const program = new Program(shop);
    program.user = designer;
    const window = await new Window('Ada', program).open();
    if (designer === 'owner') await window.turnTo(app);
    await load(window);
    window.design.homePage.content.push(newBlock({ title: 'Mine' }));
    window.design.detectChanges();
    program.user = other;
    if (isRestarted) await start(window);
    await window.save(window.design.homePage);
    if (!isRestarted) expect(shop.log.at(-1)).toContain(told);

    await logIn(window.app, { username: designer, password: 'demo' });
    await vi.waitFor(() => expect(window.design.homePage.isLoaded).toBe(true));
    await window.save(window.design.homePage);
    const titles = Object.keys(shop.apps).map((it) => shop.list('lumeno_blocks', it).map(({ title }) => title));
    expect(titles).toEqual(Object.keys(shop.apps).map((it) => (it === app ? ['Mine'] : [])));
  }
});

test.each<[designer: Person, app: string]>([
  ['owner', ''],
  ['manager', ''],
  ['vendor', '8'],
  ['other vendor', '9'],
])(
  'after the %s’s logout, only a vendor’s design is closed, and each finds their own after the next login',
  async (designer, app) => {
    const logins: [next: Person, app: string][] = [
      ['owner', ''],
      ['manager', ''],
      ['vendor', '8'],
      ['other vendor', '9'],
    ];
    for (const [next, nextApp] of logins) {
      const program = new Program(new Shop());
      program.user = designer;
      const window = await new Window('Ada', program).open();
      await load(window);
      window.design.homePage.content.push(newBlock({ title: 'Mine' }));
      await logOut(window.app);
      expect(window.design.homePage.isLoaded).toBe(app === '');

      program.user = next;
      await logIn(window.app, { username: next, password: 'demo' });
      await vi.waitFor(() => expect(window.design.homePage.isLoaded && window.app.model.shopData.user.id).toBeTruthy());
      expect(window.design.vendor).toBe(nextApp);
      expect(window.design.homePage.content.map(({ title }) => title)).toEqual(nextApp === app ? ['Mine'] : []);
    }
  },
);

test('a vendor whose login has ended doesn’t see the shop’s design in place of their own', async () => {
  const program = new Program(new Shop());
  program.user = 'vendor';
  const window = await new Window('Vera', program).open();
  await load(window);
  program.user = nobody;
  await start(window);
  expect([window.design.vendor, window.design.homePage.isLoaded]).toEqual([String(people.vendor.id), false]);
});

test('a vendor who logs out before their design has come leaves nothing of it in the shop’s', async () => {
  const shop = new Shop();
  shop.apps['8']!.set('lumeno_blocks', [{ title: 'The vendor’s' }]);
  const program = new Program(shop);
  program.user = 'vendor';
  const { app, design } = await new Window('Vera', program).open();
  const loading = loadDesign(app);
  await logOutEverywhere(app);
  program.user = nobody;
  await loading;
  await vi.waitFor(() => expect(design.homePage.isLoaded).toBe(true));
  expect([app.model.design === design, app.model.shopData.user.id, design.homePage.content]).toEqual([true, 0, []]);
});

test('a guest who opens a page while the design loads needn’t wait for it twice', async () => {
  const shop = new Shop();
  const program = new Program(shop);
  program.user = nobody;
  const window = await new Window('Ada', program).open();
  const { shopData } = window.app.model;
  const delays = [99];
  shop.delay = () => delays.pop() ?? 0;
  const loading = loadDesign(window.app);
  await window.load(window.pages);
  await loading;
  // It came with the design.
  expect(window.app.model.shopData).not.toBe(shopData);
});

test('a vendor who logs in elsewhere brings no pages of theirs into the shop’s design', async () => {
  const shop = new Shop();
  shop.apps['8']!.set('qvx_pages', [{ id: 3, title: 'The vendor’s' }]);
  const program = new Program(shop);
  const ada = await new Window('Ada', program).open();
  program.user = 'vendor';
  // That vendor's design may be open in between.
  for (const way of [[], ['8', '']]) {
    for (const designed of way) await ada.turnTo(designed);
    await ada.load(ada.pages);
    expect([ada.pages.content.length, ada.pages.loadProblem?.message]).toEqual([0, 'Please log in again.']);
  }
  program.user = 'manager';
  await ada.load(ada.pages);
  expect(ada.pages.loadProblem).toBe(null);
});

test('a theme that was made before the first shop was connected is there, and to be saved', async () => {
  const shop = new Shop();
  shop.options.set('lumeno_theme', null);
  const window = new Window('Ada', new Program(shop));
  const { site: connected } = currentSite;
  currentSite.site = site.make({});
  await window.open();
  window.app.themeStore.blendLevel = 33;
  currentSite.site = connected;
  await load(window);
  expect([window.app.themeStore.blendLevel, window.design.unsavedNames]).toEqual([33, ['theme']]);
});

test.each([[null], [false], [''], [[]], [{}]])(
  'a site that answers once with %j during a save loses nothing',
  async (answer) => {
    const shop = new Shop();
    const ada = await new Window('Ada', new Program(shop)).open();
    const { settings, pages } = ada;
    const { homePage } = ada.design;
    const page = ada.addPage(pages, 1);
    settings.content.whatsapp = 'Kept';
    for (const blocks of [homePage.content, page.content.blocks]) blocks.push(newBlock({ title: 'Kept' }));
    page.content.title = 'Kept';
    for (const document of [settings, homePage, pages]) await ada.save(document);

    settings.content.wallet = true;
    homePage.content.push(newBlock({}));
    page.content.description = 'New';
    ada.addPage(pages, 2);
    for (const document of [settings, homePage, page, pages]) {
      const { option } = document.kind;
      shop.slip = { option, answer };
      await ada.save(document);
      expect(JSON.stringify(shop.options.get(option))).toContain('Kept');
    }
    expect(ada.design.unsavedNames).toEqual([]);
  },
);
