import 'fake-indexeddb/auto';
import { deleteDB } from 'idb';
import { expect, test, vi } from 'vitest';
import { windowId } from '../../platform/openWindows';
import { newBlock } from '../block';
import { type Json, jsonText } from '../json';
import { pageSummary } from '../pages';
import { parseDesign } from '../parseDesign';
import { saved } from '../statusMessage';
import { Design } from './Design';
import { type DocumentKey, DraftStore } from './DraftStore';
import { documentKinds } from './documentKinds';
import type { Resolution } from './mergeVersions';
import { SavedDocument } from './SavedDocument';
import { isSameVersion } from './sameVersion';

const banner = (id: number, title: string, rest = {}) => ({ id, blockType: 'bannerList', title, ...rest });

function homePage(...stored: object[]) {
  const page = new SavedDocument(documentKinds.homePage);
  page.receive(stored, 0);
  return page;
}

/** Sends the document to a site that stores it as `change` leaves it, and loads it again. */
function save(document: Pick<SavedDocument, 'write' | 'beginSave' | 'receive'>, change = (_stored: Stored) => {}) {
  const sent = document.write();
  const endSave = document.beginSave(sent);
  const stored = JSON.parse(JSON.stringify(sent));
  change(stored);
  endSave(true);
  document.receive(stored, performance.now());
  return stored;
}
type Stored = Record<string | number, Record<string, unknown>>;

test('what an editor holds is still the page’s when a newer version has come', () => {
  const page = homePage(banner(1, 'A', { children: [{ title: 'Hats' }, { title: 'Coats' }] }), banner(2, 'B'));
  const [held] = page.content;
  const [hats, coats] = held!.children;
  const children = [{ title: 'Coats' }, { title: 'Hats', linkId: '5' }];
  page.receive([banner(2, 'B'), banner(1, 'New', { children })], 1);
  expect(page.content[1]).toBe(held);
  expect(held!.title).toBe('New');
  expect(held!.children.map((child) => [coats, hats].indexOf(child))).toEqual([0, 1]);
  expect(hats!.linkId).toBe('5');
  // Somebody has deleted this entry and added another one.
  page.receive([banner(1, 'New', { children: [{ title: 'Coats' }, { title: 'Caps', linkId: '5' }] })], 2);
  expect([held!.children[1] === hats, hats!.title]).toEqual([false, 'Hats']);
  held!.title = 'Mine';
  page.detectChanges();
  expect(page.isDirty).toBe(true);
});

test.each([
  ['goes on with a renamed block that has entries', [{ title: 'Hats' }], true],
  ['is done with a block that another one has replaced', [], false],
])('an editor %s, where blocks have no ids', (_what, children, isSame) => {
  const page = homePage(banner(0, 'A', { children }));
  const [held] = page.content;
  page.receive([banner(0, 'B', { children })], 1);
  expect([page.content[0] === held, page.content[0]!.title]).toEqual([isSame, 'B']);
});

test('a change is noticed wherever it is made, also by who has held a part since before the last time', () => {
  const page = homePage(banner(1, 'A', { children: [{ title: 'Hats' }], textStyle: { backgroundColor: 'ff0000' } }));
  const [{ children, textStyle }] = page.content as [(typeof page.content)[0]];
  const isNoticed = (change: () => void) => {
    page.detectChanges();
    change();
    return page.detectChanges();
  };
  expect(isNoticed(() => {})).toBe(false);
  expect(isNoticed(() => (children[0]!.title = 'Caps'))).toBe(true);
  expect(isNoticed(() => (textStyle!.fontSize = 30))).toBe(true);
  expect(isNoticed(() => children.reverse())).toBe(false);
  expect(isNoticed(() => children.pop())).toBe(true);
});

test('a change deep inside comes back as a change', () => {
  const stored = banner(1, 'A', { children: [{ title: 'Hats' }] });
  const page = homePage(stored);
  page.content[0]!.children[0]!.title = 'Caps';
  page.detectChanges();
  const next = homePage(stored);
  next.restoreDraft(page.draft!);
  expect(next.isDirty).toBe(true);
  expect(next.draft!.text).toContain('Caps');
  next.resetToSite();
  expect(next.content[0]!.children[0]!.title).toBe('Hats');
});

test('an id that the site gives to a new block makes no other version', () => {
  const page = homePage(banner(1, 'A'));
  page.content.push(newBlock({ title: 'B' }));
  page.detectChanges();
  const { draft } = page;
  const stored = save(page, (blocks) => (blocks[1]!.id = 77));
  const next = homePage(...stored);
  next.restoreDraft(draft!);
  expect([next.isDirty, next.isRestored]).toEqual([false, false]);
  page.content[0]!.title = 'C';
  page.detectChanges();
  page.receive(stored, performance.now());
  expect([page.isDirty, page.hasConflict]).toEqual([true, false]);
});

test('a block that is added while another one is being saved brings no question', () => {
  const page = homePage(banner(1, 'A'));
  page.content.push(newBlock({ title: 'B' }));
  const sent = page.write();
  const endSave = page.beginSave(sent);
  page.content.push(newBlock({ title: 'C' }));
  endSave(true);
  page.receive(parseDesign(jsonText(sent)), Number.POSITIVE_INFINITY);
  expect([page.hasConflict, page.isDirty, page.content.length]).toEqual([false, true, 3]);
});

test('what the site answers during a save brings no question, because the save replaces it', () => {
  const page = homePage(banner(1, 'A'));
  page.content[0]!.title = 'Mine';
  const endSave = page.beginSave(page.write());
  page.receive([banner(1, 'Theirs')], performance.now());
  endSave(true);
  expect(page.hasConflict).toBe(false);
});

test('a save that was answered by nobody is known again, in this window and in the next one', () => {
  const page = homePage(banner(1, 'A'));
  page.content[0]!.title = 'Sent';
  const sent = JSON.parse(JSON.stringify(page.write()));
  page.beginSave(sent);
  page.content[0]!.title = 'Refused';
  page.beginSave(page.write())(false);
  page.content[0]!.title = 'Newer';
  page.detectChanges();
  const next = new SavedDocument(documentKinds.homePage);
  next.receive(sent, 1);
  next.restoreDraft(page.draft!);
  page.receive(sent, performance.now());
  for (const { content, isDirty, hasConflict } of [page, next])
    expect([content[0]!.title, isDirty, hasConflict]).toEqual(['Newer', true, false]);
  next.receive([banner(1, 'Theirs')], 2);
  expect(next.hasConflict).toBe(true);
});

test('a new block comes once, though nobody has answered its save and a colleague has changed it since', () => {
  const page = homePage(banner(1, 'A'));
  page.content.push(newBlock({ title: 'B' }));
  const sent = page.write();
  page.beginSave(sent)(false);
  page.content[1]!.description = 'Mine';
  const [first, second] = JSON.parse(jsonText(sent));
  page.receive([first, { ...second, id: 2, description: 'Theirs' }], performance.now());
  expect([page.content.length, page.contested]).toEqual([2, ['“B”']]);
});

test('of two answers the one that was asked for later counts, whichever comes first', () => {
  const page = homePage(banner(1, 'Before'));
  page.receive([banner(1, 'Newer')], 2);
  page.receive([banner(1, 'Older')], 1);
  expect(page.content[0]!.title).toBe('Newer');
});

test('changes that an earlier version of this application has kept come back, and ask before they replace anything', () => {
  const kept = { bases: ['2 -30 41'], outline: { title: 'x' }, added: {}, at: 1 };
  const page = homePage(banner(1, 'Theirs'));
  page.restoreDraft({ ...kept, text: JSON.stringify([banner(1, 'Mine')]) });
  expect([page.content[0]!.title, page.isDirty, page.hasConflict]).toEqual(['Mine', true, true]);
  page.resolve('own');
  expect([page.content[0]!.title, page.isDirty, page.hasConflict]).toEqual(['Mine', true, false]);
  const pages = new SavedDocument(documentKinds.pages);
  pages.receive([{ id: 1 }, { id: 2 }], 0);
  pages.restoreDraft({ ...kept, text: '[{"id":1},{"id":3}]' });
  expect(pages.content.map(({ id }) => id)).toEqual([1, 2, 3]);
});

test('a block of a newer app stays as it was written, but for what is changed here', () => {
  const text =
    '[{"blockType":"hologram","title":"A","children":[{"title":"1.0, \\"2.0\\"","glow":{"cm":2.0}}],"childWidth":"wide","depth":1.0}]';
  expect(jsonText(parseDesign(`{"blocks":${text}}`) as Json)).toContain('"depth":1.0');
  const page = new SavedDocument(documentKinds.homePage);
  page.receive(parseDesign(text), 0);
  const written = () => JSON.stringify(page.write());
  expect(page.draft).toBeNull();
  page.content[0]!.title = 'B';
  page.detectChanges();
  expect(page.draft!.text).toBe(text.replace('"title":"A"', '"title":"B"'));
  expect(written()).toContain('"glow":{"cm":2}');
});

const sale = { id: 3, title: 'Sale', blocks: [banner(1, 'A')] };
const button = { title: 'Help', linkType: 'page', linkId: '5' };

test.each<[what: string, theirs: object, own: object, resolution: Resolution | undefined, both: object | null]>([
  ['other settings', { title: 'Theirs' }, { description: 'Mine' }, undefined, { title: 'Theirs', description: 'Mine' }],
  ['one setting alike', { title: 'Both' }, { title: 'Both' }, undefined, { title: 'Both' }],
  ['the blocks, and the title', { blocks: [] }, { title: 'Mine' }, undefined, { blocks: [], title: 'Mine' }],
  [
    'settings within one',
    { customAppBarModel: { pin: true } },
    { customAppBarModel: { snap: true } },
    undefined,
    { customAppBarModel: { pin: true, snap: true } },
  ],
  ['where a button leads', { floatingAction: { ...button, linkId: '6' } }, { floatingAction: button }, undefined, null],
  ['the blocks', { blocks: [banner(1, 'Theirs')] }, { blocks: [banner(1, 'Mine')] }, undefined, null],
  [
    'one setting and another, and the newer version is preferred',
    { title: 'Theirs' },
    { title: 'Mine', description: 'Mine' },
    'site',
    { title: 'Theirs', description: 'Mine' },
  ],
  [
    'one setting and another, and the owner’s version is preferred',
    { title: 'Theirs', description: 'Theirs' },
    { title: 'Mine' },
    'own',
    { title: 'Mine', description: 'Theirs' },
  ],
])('a colleague and the owner have changed %s, in a window that is open and in one that comes back', (...merge) => {
  const [, theirs, own, resolution, both] = merge;
  const kind = documentKinds.page(pageSummary.make({ id: 3 }));
  const open = (changed: object) => {
    const page = new SavedDocument(kind);
    page.receive({ ...sale, ...changed }, 0);
    return page;
  };
  const page = open({});
  Object.assign(page.content, kind.type.read({ ...sale, ...own }));
  page.detectChanges();
  const next = open(theirs);
  next.restoreDraft(structuredClone(page.draft!));
  page.receive({ ...sale, ...theirs }, 1);
  for (const merged of [page, next]) {
    if (resolution) merged.resolve(resolution);
    expect(merged.hasConflict).toBe(!both);
    expect(isSameVersion(merged.write(), open(both ?? own).write())).toBe(true);
  }
});

type Blocks = { title: string; description: string }[];
const move = (blocks: Blocks, from: number, to: number) => blocks.splice(to, 0, ...blocks.splice(from, 1));

test.each<[what: string, theirs: (blocks: Blocks) => void, own: (blocks: Blocks) => void, both: string]>([
  ['renames a block, the other moves it', (it) => move(it, 0, 2), (it) => (it[0]!.title = 'A2'), 'B,C,A2'],
  [
    'adds a block, and so does the other',
    (it) => it.push(newBlock({ title: 'D' })),
    (it) => it.push(newBlock({ title: 'E' })),
    'A,B,C,D,E',
  ],
  ['deletes a block, the other describes the next', (it) => it.shift(), (it) => (it[1]!.description = 'x'), 'B x,C'],
  ['deletes a block that the other describes', (it) => it.shift(), (it) => (it[0]!.description = 'x'), 'A x,B,C'],
  [
    'describes a block that the other renames',
    (it) => (it[1]!.description = 'x'),
    (it) => (it[1]!.title = 'B2'),
    'A,B2 x,C',
  ],
])('one of two people %s: both have their way', (_what, theirs, own, both) => {
  // Only the home page's blocks get ids.
  for (const ids of [[1, 2, 3], []]) {
    const stored = ['A', 'B', 'C'].map((title, index) => banner(ids[index]!, title));
    const [page, other] = [homePage(...stored), homePage(...stored)];
    own(page.content);
    theirs(other.content);
    page.receive(parseDesign(jsonText(other.write())), 1);
    expect(page.hasConflict).toBe(false);
    expect(page.content.map(({ title, description }) => `${title} ${description}`.trim()).join()).toBe(both);
  }
});

test.each([
  ['renames it and changes another entry', 'Store Theirs 2 3', ['Store Theirs Mine 3']],
  ['puts another in its place', 'Info 1 9', ['Info 1 9', 'Shop 1 Mine 3']],
])('a menu group in which an entry is changed stays itself when a colleague %s', (_what, theirs, expected) => {
  const stored = (group: string) => {
    const [title, ...links] = group.split(' ');
    return { menuGroup: [{ title, menuItems: links.map((linkId, index) => ({ title: `Entry ${index}`, linkId })) }] };
  };
  const settings = new SavedDocument(documentKinds.appSettings);
  settings.receive(stored('Shop 1 2 3'), 0);
  const { menuGroup } = settings.content;
  const [held] = menuGroup;
  held!.menuItems[1]!.linkId = 'Mine';
  settings.receive(stored(theirs), 1);
  expect(menuGroup).toContain(held);
  expect(menuGroup.map(({ title, menuItems }) => [title, ...menuItems.map((it) => it.linkId)].join(' '))).toEqual(
    expected,
  );
});

test('a flash sale in a block that had no end date brings no question', () => {
  const sale = { flashSale: true, saleEndDate: '2027-02-01T00:00:00.000' };
  try {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-01') });
    const page = homePage(banner(1, 'A'));
    Object.assign(page.content[0]!, sale);
    vi.setSystemTime(new Date('2027-01-02'));
    page.receive([banner(1, 'A')], 1);
    expect(page.hasConflict).toBe(false);
    expect(page.content[0]).toMatchObject(sale);
  } finally {
    vi.useRealTimers();
  }
});

test('a question names what both have changed, and what was dropped can be brought back', () => {
  const children = [{ title: 'Hats' }, { title: 'Coats' }];
  for (const [resolution, taken, dropped, title, named] of [
    ['own', 'Mine', 'Theirs', 'A', '“A”'],
    ['site', 'Theirs', 'Mine', 'New', '“Coats”'],
  ] as const) {
    const page = homePage(banner(1, title, { children }), banner(2, 'B'));
    const titles = () => [page.content[0]!.children[1]!.linkId, page.content[1]!.title, page.content[0]!.title];
    page.content[0]!.children[1]!.linkId = 'Mine';
    page.content[1]!.title = 'Also mine';
    page.receive(
      [banner(1, title, { children: [children[0], { title: 'Coats', linkId: 'Theirs' }] }), banner(2, 'B')],
      1,
    );
    expect(page.contested).toEqual([named]);
    const undo = page.resolve(resolution);
    expect(titles()).toEqual([taken, 'Also mine', title]);
    page.content[0]!.title = 'Newer';
    undo();
    expect(titles()).toEqual([dropped, 'Also mine', 'Newer']);
  }
});

test('of two templates that were applied in place of everything, only one stays', () => {
  const page = homePage(banner(1, 'A'));
  page.content.splice(0, 1, newBlock({ title: 'Mine' }));
  page.receive([banner(2, 'Theirs')], 1);
  expect(page.contested).toEqual(['the home page']);
  page.resolve('site');
  expect(page.content.map(({ title }) => title)).toEqual(['Theirs']);
});

test('a newer app and a plug-in keep their own settings there', () => {
  const unknown = '"miniCart":{"height":2.0,"at":[1,2.0],"above":{"blockType":"bannerList"}}';
  const account = '"account":17841405793187219,"shares":[0.30000000000000004,"at 12345678901234567890"]';
  const text = `{"multiVendor":false,${unknown},"appBarStyle":{"glow":1.0},"phoneNumber":{"of":"us"},${account}}`;
  const open = () => {
    const settings = new SavedDocument(documentKinds.appSettings);
    settings.receive(parseDesign(text), 0);
    settings.detectChanges();
    return settings;
  };
  const settings = open();
  expect(settings.isDirty).toBe(false);
  settings.content.multiVendor = true;
  settings.detectChanges();
  const next = open();
  next.restoreDraft(settings.draft!);
  expect(next.draft!.text).toBe(settings.draft!.text);
  for (const part of ['"multiVendor":true', unknown, account, '"glow":1.0', '"phoneNumber":{"of":"us"}'])
    expect(next.draft!.text).toContain(part);
  save(next);
  expect([next.isDirty, next.hasConflict]).toEqual([false, false]);
});

test('changes in a page go with it when it is deleted, and come back with it', async () => {
  const store = await DraftStore.open('pages');
  const design = new Design(store, 'shop');
  const entry = pageSummary.make({ id: 3 });
  const [pages, page] = [design.document(documentKinds.pages), design.document(documentKinds.page(entry))];
  await design.draftsLoaded;
  design.receive(pages, [{ id: 3 }, { id: 4 }], 0);
  design.receive(page, { id: 3 }, 0);
  const state = async () => {
    design.detectChanges();
    return [design.dirtyDocuments.includes(page), (await store.all()).some(([key]) => key.includes(page.kind.option))];
  };
  page.content.title = 'Sale';
  expect(await state()).toEqual([true, true]);
  const [deleted] = pages.content.splice(0, 1);
  expect(await state()).toEqual([false, false]);
  pages.content.unshift(deleted!);
  expect(await state()).toEqual([true, true]);
});

test('a new page is called by its name, also before its list is opened again', async () => {
  const store = await DraftStore.open('new pages');
  const open = async () => {
    const design = new Design(store, 'shop');
    await design.draftsLoaded;
    return { design, pages: design.document(documentKinds.pages) };
  };
  const { design, pages } = await open();
  design.receive(pages, [{ id: 3 }], 0);
  pages.content.push(pageSummary.make({ id: 8, title: 'Sale' }));
  design.detectChanges();
  await store.all();
  const next = await open();
  const missing = [design.unsavedNames, next.design.unsavedNames];
  next.design.receive(next.pages, [{ id: 3 }], 0);
  expect([...missing, next.design.unsavedNames]).toEqual(Array(3).fill(['page “Sale”']));
});

test('a window goes on with its own changes, and leaves newer ones of closed windows for later', async () => {
  const store = await DraftStore.open('two windows');
  const page: DocumentKey = ['shop', '', 'lumeno_blocks'];
  store.put(page, { text: '[1]', expected: [], at: 1 });
  await store.putAll([[[...page, 'closed'], { text: '[2]', expected: [], at: 2 }]]);
  const claimed = async () => (await store.claim('shop', '')).get('lumeno_blocks')?.text;
  expect(await claimed()).toBe('[1]');
  store.put(page, null);
  expect(await claimed()).toBe('[2]');
});

test.each([
  ['stays asleep', 1, ['[2]']],
  ['goes on with it', 3, ['[3]', '[2]']],
])('a draft that was found is replaced once it is changed here, unless its window %s', async (_what, at, left) => {
  const store = await DraftStore.open(`found ${at}`);
  const page: DocumentKey = ['shop', '', 'lumeno_blocks'];
  const putAsleep = (at: number) => store.putAll([[[...page, 'asleep'], { text: `[${at}]`, expected: [], at }]]);
  const texts = async () => (await store.all()).map(([, { text }]) => text);
  await putAsleep(1);
  const found = (await store.claim('shop', '')).get('lumeno_blocks')!;
  store.put(page, found);
  await putAsleep(at);
  store.put(page, { ...found, text: '[2]', at: 2 });
  const expectLeft = async () => expect((await texts()).sort()).toEqual(left.sort());
  await vi.waitFor(expectLeft);
  // What was replaced is deleted only after that.
  await expectLeft();
});

test('what was replaced in a window that closed at once doesn’t come back after the next one has published', async () => {
  const store = await DraftStore.open('closed at once');
  const page: DocumentKey = ['shop', '', 'lumeno_blocks'];
  await store.putAll([
    [[...page, 'first'], { text: '[1]', at: 1 }],
    [[...page, 'second'], { text: '[2]', at: 2, replaces: ['first', 1] }],
  ]);
  expect((await store.claim('shop', '')).get('lumeno_blocks')!.text).toBe('[2]');
  await store.put(page, null);
  expect(await store.all()).toEqual([]);
});

test.each([
  ['this', windowId],
  ['a closed', 'closed'],
])('a full storage keeps what %s window has left until it is published', async (_whose, window) => {
  const store = await DraftStore.open(`full ${window}`);
  const key: DocumentKey = ['shop', '', 'lumeno_blocks'];
  await store.putAll([[[...key, window], { text: '[]', at: 1 }]]);
  await store.claim('shop', '');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const full = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  store.put(key, { text: '[5]', at: 2 });
  await vi.waitFor(() => expect(store.isPersistent).toBe(false));
  full.mockRestore();
  expect((await store.claim('shop', '')).size).toBe(1);
  await store.put(key, null);
  expect([await store.all(), store.isPersistent]).toEqual([[], false]);
  store.put(key, { text: '[]', at: 3 });
  await vi.waitFor(() => expect(store.isPersistent).toBe(true));
});

test('the program starts although the browser’s storage doesn’t answer', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const silent = vi.spyOn(indexedDB, 'open').mockReturnValue(new EventTarget() as IDBOpenDBRequest);
  const opening = DraftStore.open('silent');
  await vi.runAllTimersAsync();
  expect((await opening).isPersistent).toBe(false);
  silent.mockRestore();
  vi.useRealTimers();
});

test('changes are kept although the browser has closed the storage meanwhile, and cleared it', async () => {
  const opening = vi.spyOn(indexedDB, 'open');
  const store = await DraftStore.open('cleared');
  store.put(['shop', '', 'lumeno_blocks'], { text: '[1]', at: 1 });
  await store.all();
  opening.mock.results[0]!.value.result.close();
  await deleteDB('cleared');
  store.put(['shop', '', 'lumeno_theme'], { text: '{}', at: 2 });
  expect((await store.all()).map(([, { text }]) => text)).toEqual(['[1]', '{}']);
});

test('a draft whose first write has failed doesn’t come back after the publishing', async () => {
  const store = await DraftStore.open('failed once');
  const page: DocumentKey = ['shop', '', 'lumeno_blocks'];
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new DOMException('lost', 'UnknownError');
  });
  await Promise.all([store.put(page, { text: '[1]', at: 1 }), store.put(page, null)]);
  expect(await store.all()).toEqual([]);
});

test('changes of two windows that have closed come back one after the other, with the goods of today', async () => {
  const goods = (name: string) => ({ blockType: 'productList', products: [{ id: 5, name }] });
  const open = async () => {
    // Importing the module again gives this simulated window its own id.
    vi.resetModules();
    const store: DraftStore = await (await import('./DraftStore')).DraftStore.open();
    const design = new Design(store, 'shop');
    await design.draftsLoaded;
    design.receive(design.homePage, [banner(1, 'Site', goods('Lamp')), banner(2, 'Rest')], 0);
    return { design, page: design.homePage, titles: () => design.homePage.content.map(({ title }) => title).join() };
  };
  const change = ({ design, page }: Awaited<ReturnType<typeof open>>, title: string) => {
    page.content[0]!.title = title;
    design.detectChanges();
  };
  const [first, second] = [await open(), await open()];
  change(first, 'Older');
  await vi.waitFor(() => expect(Date.now()).toBeGreaterThan(first.page.draft!.at));
  change(second, 'Newer');

  const next = await open();
  expect(next.titles()).toBe('Newer,Rest');
  expect(next.page.content[0]!.products[0]!.name).toBe('Lamp');
  const undo = await next.design.discardAll([next.page]);
  expect([next.titles(), next.design.restoredDocuments.length]).toEqual(['Older,Rest', 1]);
  change(next, 'Newest');
  undo();
  expect([next.titles(), next.design.restoredDocuments.length]).toEqual(['Newer,Rest', 1]);
  await next.design.discardAll([next.page]);
  expect([next.titles(), next.design.restoredDocuments.length]).toEqual(['Newest,Rest', 1]);
  await next.design.discardAll([next.page]);
  expect([next.titles(), next.design.restoredDocuments.length]).toEqual(['Site,Rest', 0]);
  expect((await open()).titles()).toBe('Site,Rest');
});

test('a save says in the owner’s words what else the app lacks, and shortens a long list', () => {
  const design = new Design(new DraftStore(), 'shop');
  const { appSettings, homePage } = design;
  for (const document of [appSettings, homePage]) design.receive(document, null, 0);
  const { content: settings } = appSettings;
  const told = [];
  for (const change of [
    () => (settings.appBarStyle.drawer = true),
    () => (settings.relatedProductHeight = 400),
    () => (settings.appBarStyle.appBarType = 'STYLE3'),
    () => (settings.customAccount = true),
    () => homePage.content.push(newBlock({ title: 'Lamps' })),
  ]) {
    change();
    design.detectChanges();
    told.push(saved('Saved', design.unsavedNames).text.replace('Saved. Not on your site yet: ', ''));
  }
  expect(told).toEqual([
    'side menu',
    'side menu, settings',
    'app bar, side menu, settings',
    'app bar, side menu, account page, settings',
    'app bar, side menu, account page and 2 more',
  ]);
});

test('a page isn’t marked for the changes of another one whose id begins alike', () => {
  const design = new Design(new DraftStore(), 'shop');
  const { pages, page } = documentKinds;
  const list = design.document(pages);
  design.receive(list, [{ id: 1, title: 'Sale' }], 0);
  list.content.push(pageSummary.make({ id: 12, title: 'New' }));
  design.detectChanges();
  const marked = [...list.content.map((entry) => page(entry)), pages].map((kind) => design.hasChangesWithin(kind));
  expect(marked).toEqual([false, true, true]);
});
