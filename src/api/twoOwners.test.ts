// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { beforeEach, expect, test, vi } from 'vitest';
import { newBlock } from '../model/block';
import { currentSite } from '../model/currentSite';
import { menuGroup, newMenuItem } from '../model/menuItem';
import type { PageSummary } from '../model/pages';
import { site } from '../model/site';
import { blockTemplate } from '../model/templates';
import { saveDocument } from './saveDocument';
import {
  type AnyDocument,
  type Anything,
  Browser,
  host,
  type Person,
  Program,
  passTime,
  Shop,
  Window,
} from './testShop';

beforeEach(() => {
  vi.stubGlobal('fetch', async () => new Response(String(host.revision)));
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance', 'Date'] });
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  currentSite.site = site.make({ url: 'https://shop.example', type: 'woocommerce' });
});

/** Two owners, each with a program of their own, and a shop whose app has one page. */
async function twoOwners() {
  const shop = new Shop();
  const [ada, ben] = [new Window('Ada', new Program(shop)), new Window('Ben', new Program(shop))];
  await ada.open();
  ada.addPage(ada.pages, 1);
  await ada.save(ada.pages);
  await ben.open();
  const titles = () => shop.list('qvx_pages').map(({ title }) => title);
  return { shop, ada, ben, titles };
}

test('a switch that is on, because only its key is missing on the site, can be turned off', async () => {
  const { shop, ada } = await twoOwners();
  await ada.save(ada.settings);
  delete shop.options.get('lumeno_settings').productRatings;
  await ada.load(ada.settings);
  ada.settings.content.productRatings = false;
  await ada.load(ada.settings);
  await ada.reopen();
  expect(ada.settings.content.productRatings).toBe(false);
  await ada.saveAll();
  expect(shop.options.get('lumeno_settings').productRatings).toBe(false);
});

test('a setting that was taken back after a save without an answer doesn’t stay on the site', async () => {
  const { shop, ada } = await twoOwners();
  ada.settings.content.wallet = true;
  shop.faultOf = (_option, isSave) => (isSave ? 'unanswered' : undefined);
  await ada.save(ada.settings);
  ada.settings.content.wallet = false;
  shop.faultOf = () => undefined;
  await ada.reopen();
  await ada.saveAll();
  expect(shop.options.get('lumeno_settings').wallet).toBe(false);
});

test.each([
  ['catalogueMode', 'listingAddToCart'],
  ['googleMapLocation', 'customLocation'],
] as const)('%s and %s never come together from two owners', async (one, other) => {
  const { shop, ada, ben } = await twoOwners();
  ada.settings.content[one] = true;
  ben.settings.content[other] = true;
  for (const { save, settings } of [ada, ben]) await save(settings);
  expect(shop.options.get('lumeno_settings')).toMatchObject({ [one]: false, [other]: true });
  expect([...ben.program.questions]).toEqual([' lumeno_settings']);
});

test('a failed load and a failed save leave the changes of an earlier visit alone', async () => {
  const { shop, ada } = await twoOwners();
  ada.settings.content.wallet = true;
  shop.faultOf = () => 'lost';
  await ada.reopen();
  await ada.save(ada.settings);
  shop.faultOf = () => undefined;
  await ada.reopen();
  expect(ada.settings.content.wallet).toBe(true);
});

test.each([
  ['each window goes on with its own changes, whichever is first', ['one', 'one again'], [0, 1]],
  ['one of two new windows goes on with what was left, here the second', ['yet another'], [0, 1]],
  ['one of two new windows goes on with what was left, here the first', ['another'], [1, 0]],
])('after a restart of the browser, %s', async (_what, ids, expected) => {
  const browser = new Browser();
  const before = await browser.open(['one']);
  before.put(['shop', '', 'lumeno_theme'], { text: '{}', at: 1 });
  await before.all();
  browser.drafts.clear();
  const [other, own] = [await browser.open(['other']), await browser.open(ids)];
  const claimed = await Promise.all([other.claim('shop', ''), own.claim('shop', '')]);
  expect(claimed.map(({ size }) => size)).toEqual(expected);
});

test('a title that was typed and taken back leaves nothing to be saved, neither in the page nor in its list', async () => {
  const { ada } = await twoOwners();
  for (const title of ['Sale', 'New']) {
    await ada.namePage(ada.pages, 1, title);
    ada.design.detectChanges();
  }
  expect([ada.pages.content[0]!.title, ada.design.unsavedNames]).toEqual(['New', []]);
});

test('of two orders of the pages, the one that is saved last counts', async () => {
  const { ada, ben, titles } = await twoOwners();
  for (const id of [2, 3]) ada.addPage(ada.pages, id).content.title = `Page ${id}`;
  await ada.save(ada.pages);
  await ben.load(ben.pages);
  ben.pages.content.reverse();
  await ben.save(ben.pages);
  ada.pages.content.push(ada.pages.content.shift()!);
  await ada.save(ada.pages);
  expect(titles()).toEqual(['Page 2', 'Page 3', 'New']);
});

test('a new page that was deleted before it was saved doesn’t come back', async () => {
  const { ada } = await twoOwners();
  ada.addPage(ada.pages, 2).content.title = 'Sale';
  await ada.reopen();
  expect(ada.design.unsavedNames).toEqual(['page “Sale”']);
  ada.deletePage(ada.pages, 2);
  await ada.reopen();
  expect([await ada.app.model.draftStore.all(), ada.pages.content.length]).toEqual([[], 1]);
});

test.each(['the next start', 'a site that has forgotten it'])(
  'a page that comes back after its deletion was saved still has its blocks, after %s',
  async (after) => {
    const { shop, ada, titles } = await twoOwners();
    const page = await ada.namePage(ada.pages, 1, 'Sale');
    page.content.blocks.push(newBlock({ title: 'Lamps' }));
    await ada.save(page);
    const [entry] = ada.pages.content;
    ada.deletePage(ada.pages, 1);
    await ada.save(ada.pages);
    ada.pages.content.push(entry!);
    ada.design.detectChanges();
    if (after === 'the next start') await ada.reopen();
    else shop.options.delete('QVXPAGE1');
    await ada.saveAll();
    expect([titles(), shop.options.get('QVXPAGE1').blocks]).toMatchObject([['Sale'], [{ title: 'Lamps' }]]);
  },
);

test('a new button on a page leaves nothing to be saved', async () => {
  const { ada } = await twoOwners();
  const page = await ada.namePage(ada.pages, 1, 'Sale');
  page.content.actions.push(newMenuItem());
  await ada.save(page);
  ada.design.detectChanges();
  expect(ada.design.unsavedNames).toEqual([]);
});

test.each([
  ['own', ['Mine', 'Newer']],
  ['site', ['Newer']],
] as const)('a list that is suddenly empty on the site stays here until the owner prefers %s', async (choice, left) => {
  const { shop, ada } = await twoOwners();
  const add = (name: string) => ada.templates.content.push(blockTemplate.make({ name }));
  add('Mine');
  await ada.save(ada.templates);
  shop.options.set('qvx_my_blocks', []);
  await ada.load(ada.templates);
  await ada.reopen();
  expect([ada.templates.content.length, ada.design.unsavedNames]).toEqual([1, ['templates']]);
  add('Newer');
  await saveDocument(ada.app, ada.templates, async () => choice);
  expect(shop.list('qvx_my_blocks').map(({ name }) => name)).toEqual(left);
});

test('a page whose newer version is taken doesn’t keep the next one from being saved', async () => {
  const { shop, ada, ben } = await twoOwners();
  ada.addPage(ada.pages, 2);
  const blocksOf = async (window: Window, id: number): Promise<Anything[]> =>
    (await window.namePage(window.pages, id, 'New')).content.blocks;
  for (const id of [1, 2]) (await blocksOf(ada, id)).push(newBlock({ title: 'Old' }));
  await ada.save(ada.pages);
  await ben.load(ben.pages);
  (await blocksOf(ben, 1))[0].title = 'Theirs';
  await ben.save(ben.pages);
  for (const id of [1, 2]) (await blocksOf(ada, id))[0].title = 'Mine';
  await saveDocument(ada.app, ada.pages, async () => 'site');
  expect([1, 2].map((id) => shop.options.get(`QVXPAGE${id}`).blocks[0].title)).toEqual(['Theirs', 'Mine']);
});

test.each([
  ['own', 'no page', 'before', ['New', 'Other']],
  ['own', 'the first page', 'with', ['New', 'Other']],
  ['site', 'no page', 'before', []],
  ['site', 'the first page', 'before', ['New']],
  ['site', 'the first page', 'with', ['New']],
] as const)(
  'pages whose list is suddenly empty on the site stay or go together, as the owner prefers %s, but for %s that was changed, also if that is seen %s the save',
  async (choice, changed, seen, left) => {
    const { shop, ada, titles } = await twoOwners();
    ada.addPage(ada.pages, 2).content.title = 'Other';
    await ada.save(ada.pages);
    await ada.reopen();
    shop.options.set('qvx_pages', []);
    if (changed === 'the first page')
      (await ada.namePage(ada.pages, 1, 'New')).content.blocks.push(newBlock({ title: 'Lamps' }));
    if (seen === 'before') await ada.load(ada.pages);
    await saveDocument(ada.app, ada.pages, async () => choice);
    await passTime();
    expect([titles(), ada.pages.content.length, ada.design.unsavedNames]).toEqual([left, left.length, []]);
  },
);

test('several parts of a design are saved after one look at it, and a save says “Saved” once all are there', async () => {
  const { shop, ada } = await twoOwners();
  ada.settings.content.wallet = true;
  ada.app.themeStore.blendLevel = 33;
  ada.design.homePage.content.push(newBlock({ title: 'Lamps' }));
  const [before, { length }] = [shop.designRequests, shop.log];
  shop.rest = () => {};
  await Promise.all([ada.settings, ada.theme, ada.design.homePage].map(ada.save));
  expect(shop.designRequests - before).toBe(1);
  expect(shop.log.slice(length).filter((line) => line.includes('reads'))).toEqual(['    Ada reads: Published']);
});

test('a title keeps the space after its last word when a site that trims texts is looked at again', async () => {
  const { shop, ada } = await twoOwners();
  const { homePage } = ada.design;
  homePage.content.push(newBlock({ title: 'Summer' }));
  shop.rest = () => {};
  await ada.save(homePage);
  homePage.content[0]!.title = 'Summer ';
  await passTime();
  expect(homePage.content[0]!.title).toBe('Summer ');
});

test('a change that comes to the site a second time, after other saves, replaces nothing that came meanwhile', async () => {
  const { shop, ada, ben } = await twoOwners();
  const publish = ({ name, design, save }: Window, title = name) => {
    design.homePage.content.push(newBlock({ title }));
    return save(design.homePage);
  };
  shop.rest = () => {};
  shop.delay = () => 3;
  await Promise.all([publish(ada), publish(ben)]);
  let endOtherSave = () => {};
  const otherSave = new Promise<void>((done) => (endOtherSave = done));
  const saving = ada.design.enqueueSave(ada.settings, () => otherSave);
  await passTime();
  await publish(ben, 'Later');
  await passTime();
  endOtherSave();
  await saving;
  await passTime();
  const titles = shop.list('lumeno_blocks').map(({ title }) => title);
  expect(titles.sort()).toEqual(['Ada', 'Ben', 'Later']);
});

test.each(['has slept', 'was offline'])(
  'what a colleague deletes doesn’t come back from a phone that %s',
  async (why) => {
    const { shop, ada, ben } = await twoOwners();
    const titles = () => shop.list('lumeno_blocks').map(({ title }) => title);
    const [home, other] = [ada.design.homePage, ben.design.homePage];
    home.content.push(newBlock({ title: 'Old' }), newBlock({ title: 'New' }));
    shop.rest = () => {};
    await ada.save(home);
    await ben.load(other);
    other.content.pop();
    await ben.save(other);
    if (why === 'was offline') shop.faultOf = () => 'lost';
    else vi.setSystemTime(Date.now() + 3_600_000);
    await passTime();
    shop.faultOf = () => undefined;
    expect(titles()).toEqual(['Old']);
    await ada.load(home);
    await ada.saveAll();
    expect([titles(), home.content.length]).toEqual([['Old'], 1]);
  },
);

test('what a colleague takes back stays away, also where the site had forgotten all for hours', async () => {
  const { shop, ada, ben } = await twoOwners();
  await ada.save(ada.settings);
  await passTime(3_600_000);
  shop.options.delete('lumeno_settings');
  ada.settings.content.wallet = true;
  await ada.save(ada.settings);
  await ben.load(ben.settings);
  ben.settings.content.wallet = false;
  await ben.save(ben.settings);
  ada.settings.content.blog = !ada.settings.content.blog;
  await ada.save(ada.settings);
  expect(shop.options.get('lumeno_settings').wallet).toBe(false);
});

test('what two owners publish in the same moment comes to a slow site, too', async () => {
  const { shop, ada, ben } = await twoOwners();
  shop.rest = () => {};
  shop.delay = () => 3;
  shop.faultOf = () => void vi.advanceTimersByTime(2500);
  const publish = ({ name, design, save }: Window) => {
    design.homePage.content.push(newBlock({ title: name }));
    return save(design.homePage);
  };
  await Promise.all([publish(ada), publish(ben)]);
  for (let second = 0; second < 60; second++) await passTime(1000);
  const titles = shop.list('lumeno_blocks').map(({ title }) => title);
  expect(titles.sort()).toEqual(['Ada', 'Ben']);
});

test('what a colleague deletes doesn’t come back after two saves in a row', async () => {
  const { shop, ada, ben } = await twoOwners();
  const [home, other] = [ada.design.homePage, ben.design.homePage];
  home.content.push(newBlock({ title: 'Old' }), newBlock({ title: 'New' }));
  await ada.save(home);
  shop.rest = () => {};
  for (const description of ['Half', 'Whole']) {
    home.content[1]!.description = description;
    await ada.save(home);
  }
  await ben.load(other);
  other.content.pop();
  await ben.save(other);
  await passTime();
  expect([shop.list('lumeno_blocks').length, home.content.length]).toEqual([1, 1]);
});

test('the list of pages brings its new pages to the site with it', async () => {
  const { shop, ada, titles } = await twoOwners();
  ada.addPage(ada.pages, 2).content.title = 'Sale';
  await ada.save(ada.pages);
  expect([titles(), shop.options.get('QVXPAGE2').title, ada.design.unsavedNames]).toEqual([
    ['New', 'Sale'],
    'Sale',
    [],
  ]);
});

test('a page stays unsaved until the site’s list has its entry, also after a restart', async () => {
  const { shop, ada, titles } = await twoOwners();
  shop.faultOf = (option, isSave) => (isSave && option === 'qvx_pages' ? 'lost' : undefined);
  await ada.save(await ada.namePage(ada.pages, 1, 'Sale'));
  shop.faultOf = () => undefined;
  await ada.reopen();
  expect([shop.options.get('QVXPAGE1').title, titles(), ada.design.unsavedNames]).toEqual([
    'Sale',
    ['New'],
    ['page “Sale”'],
  ]);
  await ada.saveAll();
  expect([titles(), ada.design.unsavedNames]).toEqual([['Sale'], []]);
});

test('a page with the shop’s theme is saved once its site, which had it already, says that nothing is new', async () => {
  const { shop, ada } = await twoOwners();
  const { kind } = ada.addPage(ada.pages, 2);
  for (const fault of ['unanswered', 'refused'] as const) {
    shop.faultOf = (option, isSave) => (isSave && option === kind.option ? fault : undefined);
    await ada.save(ada.pages);
  }
  expect(ada.design.unsavedNames).toEqual([]);
});

test('changed pages are saved although one of them can’t be, and then their list, once', async () => {
  const { shop, ada, titles } = await twoOwners();
  for (const id of [2, 3]) ada.addPage(ada.pages, id).content.title = `Page ${id}`;
  await ada.namePage(ada.pages, 1, 'Page 1');
  shop.faultOf = (option, isSave) => (isSave && option === 'QVXPAGE2' ? 'refused' : undefined);
  const { length } = shop.log;
  await ada.save(ada.pages);
  expect(shop.log.slice(length).filter((line) => line.includes('qvx_pages') || line.includes('reads'))).toEqual([
    '    Ada sends qvx_pages Page 1, Page 3 ',
    '    Ada reads: The site didn’t take the page “Page 2”.',
  ]);
  expect(ada.design.unsavedNames).toEqual(['page “Page 2”']);
  shop.faultOf = () => undefined;
  await ada.saveAll();
  expect([titles(), ada.design.unsavedNames]).toEqual([['Page 1', 'Page 2', 'Page 3'], []]);
});

test('after an interrupted save, “Discard” takes back what the site lacks, and not the title of a saved page', async () => {
  const { shop, ada, titles } = await twoOwners();
  ada.addPage(ada.pages, 2);
  await ada.namePage(ada.pages, 1, 'Sale');
  shop.faultOf = (option, isSave) => (isSave && option === 'qvx_pages' ? 'lost' : undefined);
  await ada.save(ada.pages);
  shop.faultOf = () => undefined;
  await ada.reopen();
  const shown = () => ada.pages.content.map(({ title }) => title);
  const undo = await ada.design.discardAll(ada.design.restoredDocuments);
  expect([shown(), ada.design.unsavedNames]).toEqual([['Sale'], ['page “Sale”']]);
  undo();
  expect(shown()).toEqual(['Sale', 'New']);
  await ada.saveAll();
  expect([titles(), shop.options.get('QVXPAGE1').title]).toEqual([['Sale', 'New'], 'Sale']);
});

test('after an interrupted save, “Discard” leaves no changes that come back at the next start', async () => {
  const { shop, ada } = await twoOwners();
  shop.faultOf = (option, isSave) => (isSave && option === 'qvx_pages' ? 'lost' : undefined);
  await ada.save(await ada.namePage(ada.pages, 1, 'Sale'));
  shop.faultOf = () => undefined;
  await ada.reopen();
  await ada.design.discardAll(ada.design.restoredDocuments);
  await ada.reopen();
  expect([ada.design.unsavedNames, ada.design.restoredDocuments]).toEqual([['page “Sale”'], []]);
});

test('what was changed a moment before “Discard” comes back with “Undo”, and stays the owner’s elsewhere', async () => {
  const { ada } = await twoOwners();
  ada.addPage(ada.pages, 2);
  await ada.save(ada.pages);
  ada.settings.content.wallet = true;
  (await ada.namePage(ada.pages, 1, 'New')).content.blocks.push(newBlock({ title: 'Mine' }));
  await ada.reopen();
  await ada.load(ada.pageOf(ada.pages, ada.pages.content[0]!));
  ada.settings.content.blog = true;
  ada.pages.content.reverse();
  const undo = await ada.design.discardAll(ada.design.restoredDocuments);
  undo();
  await ada.reopen();
  const { wallet, blog } = ada.settings.content;
  expect([wallet, blog, ada.pages.isRestored]).toEqual([true, true, true]);
});

test.each(['lost', 'unanswered'] as const)(
  '“Discard” after a save that was %s leaves nothing behind once it is undone',
  async (fault) => {
    const { shop, ada } = await twoOwners();
    const names = () => shop.list('qvx_my_blocks').map(({ name }) => name);
    ada.templates.content.push(blockTemplate.make({ name: 'Mine' }));
    await ada.reopen();
    shop.faultOf = (_option, isSave) => (isSave ? fault : undefined);
    await ada.save(ada.templates);
    shop.faultOf = () => undefined;
    const undo = await ada.design.discardAll(ada.design.restoredDocuments);
    expect(ada.design.restoredDocuments.length).toBe(0);
    if (fault === 'unanswered') await ada.load(ada.templates);
    undo();
    await ada.save(ada.templates);
    await ada.reopen();
    expect([names(), ada.design.unsavedNames]).toEqual([['Mine'], []]);
  },
);

test.each(['an open window', 'one that comes back', 'an editor that was left open'])(
  'a colleague deletes a page whose blocks are changed here, in %s: it stays, and can be saved',
  async (where) => {
    const { shop, ada, ben, titles } = await twoOwners();
    ada.addPage(ada.pages, 2).content.title = 'Other';
    await ada.save(ada.pages);
    await ben.load(ben.pages);
    const page = await ben.namePage(ben.pages, 1, 'New');
    const change = () => {
      page.content.blocks.push(newBlock({ title: 'Mine' }));
      ben.design.detectChanges();
    };
    if (where !== 'an editor that was left open') change();
    ada.deletePage(ada.pages, 1);
    await ada.save(ada.pages);
    expect(titles()).toEqual(['Other']);
    await (where === 'one that comes back' ? ben.reopen() : ben.load(ben.pages));
    if (where === 'an editor that was left open') change();
    expect(ben.design.unsavedNames).toEqual(['page “New”']);
    await ben.saveAll();
    await ben.save(ben.pages);
    await ada.load(ada.pages);
    expect([titles(), ben.design.unsavedNames, ada.pages.content.length]).toEqual([['Other', 'New'], [], 2]);
    expect(shop.options.get('QVXPAGE1').blocks).toMatchObject([{ title: 'Mine' }]);
  },
);

/** Random numbers that are the same in every run. */
function dice(seed: number) {
  let state = (seed + 1) * 2654435761;
  const next = () => {
    state = Math.imul(state ^ (state >>> 15), state | 1);
    state ^= state + Math.imul(state ^ (state >>> 7), state | 61);
    return ((state ^ (state >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    chance: (part: number) => next() < part,
    oneOf: <T>(all: readonly T[]) => all[Math.floor(next() * all.length)]!,
  };
}
type Dice = ReturnType<typeof dice>;

const switches = ['wallet', 'blog', 'productRatings', 'homePageProducts'] as const;

/** Notes what something in a document becomes, just before it does. Undefined if it is deleted. */
type Note = (document: AnyDocument, thing: string, value: unknown) => void;

/**
 * Changes something at random, in one of the documents with these places in `window.documents`. `number` is used in no
 * other change.
 */
async function change(
  window: Window,
  { oneOf, chance }: Dice,
  number: number,
  places: number[],
  note: Note,
): Promise<void> {
  const { settings, theme, templates, app, design } = window;
  const { homePage } = design;
  const document = window.documents[oneOf(places)]!;
  if (!document.isLoaded) return;
  const text = `Text ${number}`;
  /** Adds an entry to a list, or describes one that is there and may move it, or deletes it. */
  const changeEntry = <Entry extends { title: string }>(
    entries: Entry[],
    added: Entry,
    describe: (it: Entry) => void,
  ) => {
    const entry = entries.length === 0 || chance(0.3) ? added : oneOf(entries);
    const isDeleted = entry !== added && !entry.title.endsWith(' 0') && chance(0.4);
    note(document, entry.title, isDeleted ? undefined : text);
    describe(entry);
    if (entry !== added && (isDeleted || chance(0.3))) entries.splice(entries.indexOf(entry), 1);
    if (!isDeleted && !entries.includes(entry)) entries.splice(oneOf([0, entries.length]), 0, entry);
  };
  if (document === settings && chance(0.5)) {
    changeEntry(settings.content.menuGroup, menuGroup.make({ title: `Group ${number}` }), (group) => {
      group.subTitle = text;
    });
  } else if (document === settings) {
    const name = oneOf(switches);
    note(document, name, !settings.content[name]);
    settings.content[name] = !settings.content[name];
  } else if (document === theme) {
    note(document, 'blendLevel', number);
    app.themeStore.blendLevel = number;
  } else if (document === homePage) {
    changeEntry(homePage.content, newBlock({ title: `Block ${number}` }), (block) => {
      block.description = text;
    });
  } else if (document === templates) {
    const name = `Template ${number}`;
    note(document, name, name);
    templates.content.push(blockTemplate.make({ name }));
  } else if (document.content.length === 0 || chance(0.3)) {
    note(document, document.kind.entryOption! + number, 'New');
    window.addPage(document, number);
  } else {
    const entry: PageSummary = oneOf(document.content);
    const page = window.pageOf(document, entry);
    if (!page.isLoaded) await window.load(page);
    const isDeleted = !page.isLoaded || chance(0.2);
    note(isDeleted ? document : page, page.kind.option, isDeleted ? undefined : `Page ${number}`);
    if (isDeleted) window.deletePage(document, entry.id);
    else page.content.title = `Page ${number} `;
  }
}

/** What a window shows of a thing that somebody has changed. */
function shownBy({ settings, templates, lists, app, design }: Window, thing: string): unknown {
  if (thing in settings.content) return settings.content[thing as 'wallet'];
  if (thing === 'blendLevel') return app.themeStore.blendLevel;
  const texts = [
    ...design.homePage.content.map(({ title, description }) => [title, description]),
    ...settings.content.menuGroup.map(({ title, subTitle }) => [title, subTitle]),
    ...templates.content.map(({ name }) => [name, name]),
    ...lists.flatMap(({ kind, content }) => content.map(({ id, title }) => [kind.entryOption! + id, title.trim()])),
  ];
  return texts.flatMap(([name, text]) => (name === thing ? text : [])).join(' and ') || undefined;
}

/** Something that was changed in a design. */
interface Changed {
  designed: string;
  thing: string;
  /** The document's option. */
  option: string;
  /** What may come to the site in the end: several values if somebody has changed it without knowing the last one. */
  values: unknown[];
  /** What comes back with a deleted thing if somebody else has changed it, too. */
  dropped: unknown[];
  /** Who has changed it last. */
  window: Window;
}

const isWithin = ({ option, entryOption }: AnyDocument['kind'], changed: Changed) =>
  [changed.option, changed.thing].includes(option) || (!!entryOption && changed.thing.startsWith(entryOption));

/**
 * Plays a week in three windows, two of them in the same program, and in some weeks in the same browser. Returns what
 * happened and what went wrong.
 */
async function play(seed: number, steps: number): Promise<{ log: string[]; problems: string[] }> {
  const random = dice(seed);
  const shop = new Shop();
  const { log } = shop;
  const programs = [new Program(shop), new Program(shop)] as const;
  const ada = new Window('Ada', programs[0]);
  const isOneBrowser = seed % 3 === 0;
  const windows = [
    ada,
    isOneBrowser
      ? new Window('Ada’s second window', programs[0], ada.browser)
      : new Window('Ada’s tablet', programs[0]),
    new Window('Ben', programs[1]),
  ];
  // Somebody who replaces all blocks has applied a template, of which none is mixed with another one.
  for (const options of Object.values(shop.apps)) {
    options.set('lumeno_blocks', [{ id: 100, blockType: 'bannerList', title: 'Block 0' }]);
    options.get('lumeno_settings').menuGroup = [{ title: 'Group 0' }];
  }
  for (const window of windows) await window.open();
  shop.rest = () => {};
  const areTwoAtOnce = seed % 4 > 1;
  if (areTwoAtOnce) shop.delay = () => random.oneOf([0, 1, 2, 5, 10]);
  const isBadLine = seed % 2 === 1;
  if (isBadLine)
    shop.faultOf = () => (random.chance(0.2) ? random.oneOf(['lost', 'unanswered', 'refused']) : undefined);

  const everywhere = [...ada.documents.keys()];
  // The less is changed, the more often two windows change the same.
  const places = random.chance(0.3) ? everywhere : [random.oneOf(everywhere), random.oneOf(everywhere)];
  const turns = ['change', 'change', 'change', 'save', 'save', 'save during a change', 'reopen'];
  if (random.chance(0.5)) turns.push('turn');
  const changes = new Map<string, Changed>();
  const changedBy = new Map<string, Set<Window>>();
  function note(window: Window, { kind: { option } }: AnyDocument, thing: string, value: unknown) {
    const { designed, name } = window;
    log.push(`${name}: ${thing} of “${designed}” becomes ${value}`);
    const document = `${designed} ${option}`;
    changedBy.set(document, new Set(changedBy.get(document)).add(window));
    const key = `${designed} ${thing}`;
    const last = changes.get(key);
    // Until a save has settled, what comes after it may be from somebody who didn't know of it.
    const isSettled = !isBadLine && performance.now() - shop.savedAt > SETTLED;
    const before = shownBy(window, thing);
    const knowsLast = isSettled && typeof value !== 'boolean' && before === last?.values[0];
    // After both have reloaded, another window of the browser may go on with the last change.
    const isContinued = windows.some(
      (other) =>
        other !== window &&
        other.browser === window.browser &&
        [option, thing].some((option) => other.app?.model.design.hasChanges({ option })) &&
        shownBy(other, thing) === last?.values[0],
    );
    const isAlone = !last || (last.values.length === 1 && !isContinued && (last.window === window || knowsLast));
    const values = isAlone ? [value] : [...last.values, ...last.dropped, value];
    changes.set(key, { designed, thing, option, values, dropped: value === undefined ? [before] : [], window });
  }

  /** Takes back what has come back after a restart, as the owner may, and perhaps that, too. */
  async function discard(window: Window) {
    const { name, design, designed, load } = window;
    for (const document of design.dirtyDocuments) if (!document.isLoaded) await load(document);
    const documents = design.restoredDocuments;
    if (documents.length === 0) return;
    log.push(`${name} discards ${documents.map((document) => document.name)}`);
    const undo = await design.discardAll(documents);
    for (const change of changes.values())
      if (change.designed === designed && documents.some(({ kind }) => isWithin(kind, change)))
        change.values.push(shownBy(window, change.thing));
    if (random.chance(0.3)) undo();
  }

  async function act(window: Window, step: number) {
    if (!window.app) await window.open();
    const turn = random.oneOf(turns);
    // Only while a design is open does its window notice that somebody has saved over it in the same moment.
    if (turn === 'reopen' || turn === 'turn') await passTime();
    if (turn === 'reopen' && isOneBrowser && random.chance(0.5)) {
      log.push(`${window.name} closes for good`);
      await window.close();
      windows[windows.indexOf(window)] = new Window(window.name, window.program, window.browser);
      return;
    }
    if (turn === 'reopen') {
      log.push(`${window.name} closes the program and opens it again`);
      await window.reopen();
      if (random.chance(0.3)) await discard(window);
    }
    if (turn === 'turn') {
      log.push(`${window.name} turns from the app “${window.designed}” to the other one`);
      await window.turnTo(window.designed ? '' : '8');
    }
    const unsaved = window.design.kindsToSave.map(window.document, window).filter(({ isLoaded }) => isLoaded);
    // All windows of a program share one login, which ends or becomes somebody else's at times.
    if (turn === 'save' && random.chance(0.2))
      window.program.user = random.oneOf<Person | null>(['manager', 'vendor', null]);
    const saved =
      turn.startsWith('save') && window.save(random.oneOf([random.oneOf(window.documents), ...unsaved, ...unsaved]));
    if (turn.endsWith('change')) {
      await change(window, random, step, places, (...changed) => note(window, ...changed));
      window.design.detectChanges();
    }
    if (saved && isBadLine && random.chance(0.2)) {
      let isSaving = true;
      void saved.then(() => {
        isSaving = false;
      });
      for (let ticks = random.oneOf([5, 10, 20, 40]); isSaving && ticks > 0; ticks--) await new Promise(setImmediate);
      if (!isSaving) await passTime();
      log.push(`${window.name} closes the program ${isSaving ? 'during' : 'after'} the save, and opens it again`);
      await window.reopen();
    } else await saved;
    window.program.user = 'owner';
  }

  for (let step = 1; step <= steps; step++) {
    const window = random.oneOf(windows);
    const other = random.oneOf(windows);
    await Promise.all([act(window, step), areTwoAtOnce && other !== window && act(other, step + STEPS)]);
    await passTime(random.oneOf([0, 1000, 3000, 60_000, 60_000]));
  }

  await passTime();
  log.push('All save everything.');
  shop.rest = passTime;
  shop.faultOf = () => undefined;
  const problems: string[] = [];
  for (const designed of ['', '8']) {
    for (const window of [...windows, ...windows]) {
      await window.reopen();
      await window.turnTo(designed);
      await window.saveAll();
    }
    const reader = await (await new Window('', programs[0]).open()).turnTo(designed);
    for (const { thing, option, values } of [...changes.values()].filter((it) => it.designed === designed)) {
      const shown = shownBy(reader, thing);
      const list = reader.lists.find(({ kind }) => option.startsWith(kind.entryOption!))?.kind.option ?? option;
      const isGivenUp = programs.some(({ emptied }) => emptied.has(`${designed} ${list}`));
      if (!values.includes(shown) && !isGivenUp)
        problems.push(`${thing} should be ${values.join(' or ')}, and is ${shown}`);
    }
    for (const { kind, content } of reader.lists)
      for (const { id, title } of content) {
        const option = kind.entryOption! + id;
        const page = shop.apps[designed]!.get(option);
        // Of several titles that were chosen in the same moment, the list may tell another one than the page.
        const isContested = changes.get(`${designed} ${option}`)!.values.length > 1;
        if (page?.title !== title && !(page && isContested))
          problems.push(`${option} is ${page?.title}, in the list ${title}`);
      }
    for (const { name, design } of windows)
      for (const unsaved of design.unsavedNames) problems.push(`${name} can’t save the ${unsaved}`);
  }
  for (const option of programs.flatMap(({ questions }) => [...questions]))
    if ((changedBy.get(option)?.size ?? 0) < 2)
      problems.push(`Somebody was asked about ${option}, which nobody else has changed`);
  return { log, problems };
}

const FIRST_SEED = Number(process.env.SEED ?? 0);
const WEEKS = Number(process.env.WEEKS ?? 15);
const STEPS = 30;
/** Milliseconds after which nobody corrects a save any more. */
const SETTLED = 20_000;

test('whatever two owners do in three windows, and on a bad line, reaches the site', async () => {
  const failed: number[] = [];
  for (let seed = FIRST_SEED; seed < FIRST_SEED + WEEKS; seed++)
    if ((await play(seed, STEPS)).problems.length > 0) failed.push(seed);
  // Tells the shortest week in which something goes wrong.
  for (let steps = 1; failed.length > 0 && steps <= STEPS; steps++)
    for (const seed of failed) {
      const { log, problems } = await play(seed, steps);
      const told = [`${failed.length} of ${WEEKS} weeks fail: ${failed}. Week ${seed}:`, ...log, ...problems];
      if (problems.length > 0) expect.fail(told.join('\n'));
    }
  expect(failed).toEqual([]);
}, 3_600_000);
