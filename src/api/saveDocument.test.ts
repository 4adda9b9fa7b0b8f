// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { newBlock } from '../model/block';
import { currentSite } from '../model/currentSite';
import { documentKinds } from '../model/documents/documentKinds';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { type AppPage, pageSummary } from '../model/pages';
import { site } from '../model/site';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { type ResolveConflict, saveDocument } from './saveDocument';

/** The page that the site holds, the answer to a save, and what another window does before that. */
let held: string;
let heldStatus: number;
let answer: { status?: number; body: string; isLost?: boolean };
let hasConflict: boolean;
let meanwhile: () => void;
let saves: number;
/** The site's list of pages. */
let list: { held: object[]; status?: number; meanwhile?: () => void };

const relayed = (body: string, status = 200) =>
  new Response(`${JSON.stringify({ status, reason: 'OK', headers: {}, address: '', saves: 8 })}\n${body}`);

async function hostOfList({ save, body }: { save?: object; body: string }) {
  if (!save) return relayed(JSON.stringify(list.held));
  const { meanwhile, status } = list;
  list.meanwhile = undefined;
  meanwhile?.();
  if (meanwhile) return new Response('{"failure":"overtaken"}', { status: 409 });
  if (!status) list.held = JSON.parse(body).data;
  return relayed('true', status);
}

async function host(path: string, { body }: { body?: string } = {}) {
  if (path === '/api/saves') return new Response('7');
  const asked = JSON.parse(body!);
  if (/-pages$/.test(asked.address) || asked.save?.document.startsWith('qvx_pages')) return hostOfList(asked);
  if (!asked.save) return relayed(held, heldStatus);
  if (hasConflict) {
    hasConflict = false;
    meanwhile();
    return new Response('{"failure":"overtaken"}', { status: 409 });
  }
  saves++;
  if (!answer.isLost) held = JSON.stringify(JSON.parse(asked.body).data);
  return relayed(answer.body, answer.status);
}

let app: App;
let page: SavedDocument<AppPage>;
let told: string[];

beforeEach(async () => {
  vi.stubGlobal('fetch', host);
  held = '{"id":3,"title":"Sale"}';
  heldStatus = 200;
  answer = { body: '{"success":true}' };
  hasConflict = false;
  meanwhile = () => {};
  saves = 0;
  list = { held: [{ id: 3, title: 'Sale' }] };
  told = [];
  currentSite.site = site.make({ url: 'https://shop.example', type: 'woocommerce' });
  app = { model: new AppModel(), api: new ApiClient() } as App;
  app.model.statusSubject.listen(({ kind, text }) => text && kind !== 'work' && told.push(text));
  page = app.model.design.document(documentKinds.page(pageSummary.make({ id: 3 })));
  await loadDocument(app, page);
});

afterEach(() => {
  // Otherwise what was saved would be looked after during the next test.
  app.model.design = new AppModel().design;
});

const save = async (choose: ResolveConflict = async () => expect.fail('a question')) => {
  const isSaved = await saveDocument(app, page, choose);
  return { isSaved, told: told.join() };
};
const title = () => JSON.parse(held).title;

test('a page is a few lines: it knows whether it was changed, and is saved', async () => {
  page.detectChanges();
  expect(page.isDirty).toBe(false);
  page.content.title = 'Summer sale';
  page.detectChanges();
  expect(page.isDirty).toBe(true);
  expect(await save()).toEqual({ isSaved: true, told: 'Saved' });
  expect(title()).toBe('Summer sale');
  expect(page.isDirty).toBe(false);
});

test('what was saved is known again, however the site spells it', async () => {
  page.content.blocks = [newBlock({ title: 'Lamps', childWidth: 120 })];
  await save();
  answer = { body: 'false' };
  expect(await save()).toEqual({ isSaved: true, told: 'Saved,Saved' });
});

test.each([
  ['false', 200, true],
  ['null', 200, true],
  ['[]', 200, true],
  ['{}', 200, true],
  ['{"success":false,"data":"There is no such page."}', 404, true],
  ['<h1>Not Found</h1>', 404, false],
])(
  'a page that was never saved alone begins as the list says: the site answers %s, %i',
  async (body, status, isKnown) => {
    held = body;
    heldStatus = status;
    page = app.model.design.document(documentKinds.page(pageSummary.make({ id: 4, title: 'Lamps' })));
    await loadDocument(app, page).catch(() => {});
    expect(page.isLoaded).toBe(isKnown);
    expect([page.content.id, page.content.title]).toEqual([4, 'Lamps']);
  },
);

test.each([
  ['true', 'WordPress has saved', {}, 'Saved'],
  ['false', 'nothing had to be changed', {}, 'Saved'],
  ['false', 'it was refused', { isLost: true }, 'The site didn’t take the page “Summer sale”.'],
  ['null', 'a plug-in broke off', { isLost: true }, 'The site didn’t take the page “Summer sale”.'],
  ['{"success":false}', 'another way to say so', { isLost: true }, 'The site didn’t take the page “Summer sale”.'],
  ['0', 'nobody is logged in', { isLost: true }, 'Please log in.'],
  ['<form><input name="pwd" type="password"></form>', 'a login page', { isLost: true }, 'Please log in again.'],
  ['0', 'nobody is logged in', { isLost: true, status: 400 }, '(400) OK. Please log in.'],
  ['-1', 'the session is too old', { isLost: true }, 'Unexpected response from server: (200) OK'],
  ['{"code":"no","message":"Not you."}', 'a reason', { isLost: true }, 'Not you.'],
])('the answer %s: %s', async (body, _why, rest, expected) => {
  answer = { body, ...rest };
  page.content.title = 'Summer sale';
  const { isSaved, told } = await save();
  expect(told).toContain(expected);
  expect(isSaved).toBe(expected === 'Saved');
});

test.each([
  ['nothing was changed here', 'Sale', undefined, 'Theirs', 'Theirs'],
  ['the owner prefers theirs', 'Mine', 'site', 'Theirs', 'Theirs'],
  ['the owner keeps their own', 'Mine', 'own', 'Mine', 'Mine'],
  ['the owner goes back', 'Mine', undefined, 'Mine', 'Theirs'],
] as const)('another window has saved, and %s', async (_what, own, choice, shown, onSite) => {
  page.content.title = own;
  held = '{"id":3,"title":"Theirs"}';
  hasConflict = true;
  await save(own === 'Sale' ? undefined : async () => choice);
  expect([page.content.title, title()]).toEqual([shown, onSite]);
});

test('the newest version is taken, also if it came while the owner was deciding', async () => {
  page.content.title = 'Mine';
  held = '{"id":3,"title":"Theirs"}';
  await save(async () => {
    held = '{"id":3,"title":"Newest"}';
    return 'site';
  });
  expect([page.content.title, title()]).toEqual(['Newest', 'Newest']);
});

test.each([
  ['a colleague with a program of their own', false],
  ['another window, in this very moment,', true],
])('%s has saved something else on the page: both stay, and nobody is asked', async (_who, isInBetween) => {
  page.content.title = 'Mine';
  meanwhile = () => {
    held = '{"id":3,"title":"Sale","description":"Theirs"}';
  };
  hasConflict = isInBetween;
  if (!isInBetween) meanwhile();
  expect(await save()).toEqual({ isSaved: true, told: 'Saved' });
  expect(JSON.parse(held)).toMatchObject({ title: 'Mine', description: 'Theirs' });
  expect(page.content.description).toBe('Theirs');
});

test('a host that has forgotten its count asks nobody', async () => {
  page.content.title = 'Mine';
  hasConflict = true;
  expect(await save()).toEqual({ isSaved: true, told: 'Saved' });
});

test('nothing more goes out for a design that was left during a slow save', async () => {
  page.content.title = 'Mine';
  hasConflict = true;
  meanwhile = () => app.model.openDesign('7');
  expect(await save()).toEqual({
    isSaved: false,
    told: 'Another design was opened meanwhile. Your changes are kept.',
  });
  expect([saves, title(), page.content.title]).toEqual([0, 'Sale', 'Mine']);
});

test('an answer from before a save doesn’t bring the older version back', async () => {
  let come = () => {};
  const late = new Promise<void>((done) => (come = done));
  const older = held;
  let isLate = true;
  vi.stubGlobal('fetch', async (path: string, asked: { body: string }) => {
    if (!isLate || path !== '/api/request' || !asked.body.includes('page&id')) return host(path, asked);
    isLate = false;
    await late;
    return relayed(older);
  });
  const load = loadDocument(app, page);
  page.content.title = 'Mine';
  await save();
  come();
  await load;
  expect(page.content.title).toBe('Mine');
});

test('saves go one after the other, each with what is there then', async () => {
  page.content.title = 'Newer';
  const first = save();
  await vi.waitFor(() => expect(saves).toBe(1));
  page.content.title = 'Newest';
  await Promise.all([first, save()]);
  expect([title(), saves]).toEqual(['Newest', 2]);
});

test('“Saved” tells what was changed during the save', async () => {
  page.content.title = 'Sent';
  vi.stubGlobal('fetch', (path: string, asked: { body: string }) => {
    if (asked.body.includes('"save"')) page.content.title = 'Typed meanwhile';
    return host(path, asked);
  });
  expect(await save()).toEqual({ isSaved: true, told: 'Saved. Not on your site yet: page “Typed meanwhile”' });
  expect(title()).toBe('Sent');
});

test.each([
  ['"id":5', 'The shop is closed.'],
  ['"id":0', 'Log in to publish'],
])('the site refuses a save, and tells that the user has %s', async (user, expected) => {
  const { design, shopData } = app.model;
  design.receive(design.homePage, [], 0);
  shopData.user.id = 5;
  app.api.checkedLogin = Promise.resolve('a login that has ended');
  answer = { status: 403, body: '{"code":"forbidden","message":"The shop is closed."}', isLost: true };
  vi.stubGlobal('fetch', async (path: string, asked: { body: string }) =>
    asked.body.includes('design_app_details') ? relayed(`{"user":{${user}}}`) : host(path, asked),
  );
  page.content.title = 'Mine';
  expect((await save()).told).toContain(expected);
});

/** Changes the page as servers do: numbers become texts, blocks get ids, empty values become lists, keys move. */
function spellOtherwise() {
  const { blocks, ...rest } = JSON.parse(held);
  const spelled = blocks.map((block: object, index: number) => ({ ...block, id: 70 + index, padding: [] }));
  held = JSON.stringify({ blocks: spelled, ...Object.fromEntries(Object.entries(rest).reverse()), id: '3' });
}

test('an ordinary day in one window brings no question, and each change arrives', async () => {
  const typeDuringSave = (text: string) => {
    const saved = save();
    page.content.title = text;
    return saved;
  };
  page.content.blocks.push(newBlock({ title: 'Lamps' }));
  expect(await typeDuringSave('Typed during a save')).toEqual({ isSaved: true, told: 'Saved' });
  spellOtherwise();
  await save();
  expect(title()).toBe('Typed during a save');

  spellOtherwise();
  page.content.blocks[0]!.title = 'Chairs';
  answer = { status: 502, body: '<h1>Bad Gateway</h1>' };
  expect((await typeDuringSave('Typed before the answer got lost')).isSaved).toBe(false);
  spellOtherwise();
  answer = { body: '{"success":true}' };
  page.content.description = 'More';
  expect((await save()).isSaved).toBe(true);
  expect(JSON.parse(held)).toMatchObject({
    title: 'Typed before the answer got lost',
    description: 'More',
    blocks: [{ title: 'Chairs' }],
  });
  expect(page.isDirty).toBe(false);
});

/** A list of pages in which the owner has removed, moved and added entries, with a page that the site doesn't know. */
async function changedList() {
  list.held = ['Lamps', 'Sale', 'Rugs'].map((title, index) => ({ id: index + 2, title }));
  const pages = app.model.design.document(documentKinds.pages);
  await loadDocument(app, pages);
  pages.content.splice(0, 3, pages.content[2]!, pages.content[1]!, ...[8, 9].map((id) => pageSummary.make({ id })));
  const [kind] = pages.content.slice(-1).map(documentKinds.page);
  page = app.model.design.document(kind!);
  held = 'null';
  await loadDocument(app, page);
  page.content.title = 'New';
  app.model.design.detectChanges();
  return pages;
}
const titles = (entries: object[]) => entries.map((entry) => (entry as { title: string }).title).join();

test('the first save of a page brings it into the site’s list, and nothing else that was changed there', async () => {
  const pages = await changedList();
  expect(app.model.design.hasChanges(page.kind)).toBe(true);
  list.meanwhile = () => list.held.push({ id: 5, title: 'Theirs' });
  const left = 'page “New page”, list of pages';
  expect(await save()).toEqual({ isSaved: true, told: `Saved. Not on your site yet: ${left}` });
  expect(titles(list.held)).toBe('Lamps,Sale,Rugs,New,Theirs');
  expect(titles(pages.content)).toBe('Rugs,Sale,New page,New,Theirs');
  expect([app.model.design.hasChanges(page.kind), pages.isDirty]).toEqual([false, true]);
});

test('of two new pages the second is saved first, and then the list has no other order to be saved', async () => {
  const pages = app.model.design.document(documentKinds.pages);
  list.held = [{ id: 1, title: 'Sale' }];
  await loadDocument(app, pages);
  const added = [8, 9].map((id) => pageSummary.make({ id, title: String(id) }));
  pages.content.push(...added);
  for (const entry of added.toReversed()) {
    page = app.model.design.document(documentKinds.page(entry));
    held = 'null';
    await loadDocument(app, page);
    expect((await save()).isSaved).toBe(true);
  }
  expect([titles(list.held), pages.isDirty]).toEqual(['Sale,8,9', false]);
});

test('the list tells the title of a page whose newer version was taken, and after “Undo” the owner’s', async () => {
  const pages = app.model.design.document(documentKinds.pages);
  await loadDocument(app, pages);
  page.content.title = 'Mine';
  app.model.design.detectChanges();
  held = '{"id":3,"title":"Theirs"}';
  list.held = [{ id: 3, title: 'Theirs' }];
  let undo = () => {};
  app.model.statusSubject.listen((message) => {
    undo = message.undo ?? undo;
  });
  await save(async () => 'site');
  expect([titles(pages.content), pages.isDirty]).toEqual(['Theirs', false]);
  undo();
  app.model.design.detectChanges();
  expect([titles(pages.content), pages.isDirty]).toEqual(['Mine', true]);
});

test('odd entries in the list of pages stay there, and hold up no save', async () => {
  list.held = [{ id: 3, title: 'Sale' }, 5 as never, { id: '' }];
  page.content.title = 'Mine';
  expect(await save()).toEqual({ isSaved: true, told: 'Saved' });
  expect(list.held).toMatchObject([{ id: 3, title: 'Mine' }, 5, { id: '' }]);
});

test('two people each add a page: both stay in the list, and nothing is left to be saved or asked', async () => {
  const pages = app.model.design.document(documentKinds.pages);
  list.held = [{ id: 1, title: 'Sale' }];
  await loadDocument(app, pages);
  const entry = pageSummary.make({ id: 8, title: 'Mine' });
  pages.content.push(entry);
  page = app.model.design.document(documentKinds.page(entry));
  held = 'null';
  await loadDocument(app, page);
  list.held = [...list.held, { id: 9, title: 'Theirs' }];
  expect(await save()).toEqual({ isSaved: true, told: 'Saved' });
  expect([titles(list.held), titles(pages.content), pages.isDirty]).toEqual([
    'Sale,Theirs,Mine',
    'Sale,Theirs,Mine',
    false,
  ]);
});

test('a page that didn’t reach the list isn’t called saved, and the next save brings it there', async () => {
  await changedList();
  list.status = 500;
  const { isSaved, told } = await save();
  expect([isSaved, told]).toEqual([false, expect.stringContaining('Saving the list of pages failed.')]);
  expect(app.model.design.hasChanges(page.kind)).toBe(true);
  list.status = undefined;
  expect((await save()).isSaved).toBe(true);
  expect(titles(list.held)).toBe('Lamps,Sale,Rugs,New');
});

test('the list tells the new title of a page, and has a page again that somebody took off it meanwhile', async () => {
  const pages = app.model.design.document(documentKinds.pages);
  await loadDocument(app, pages);
  for (const [title, before] of [
    ['Summer sale', [{ id: 3, title: 'Sale', blocks: [{ blockType: 'bannerList' }] }]],
    ['Winter sale', [{ id: 4, title: 'Lamps' }]],
  ] as const) {
    list.held = [...before];
    page.content.title = title;
    await save();
    expect(titles(list.held)).toContain(title);
    expect([titles(pages.content), pages.isDirty]).toEqual([titles(list.held), false]);
    expect(list.held.at(-1)).not.toHaveProperty('blocks');
  }
});
