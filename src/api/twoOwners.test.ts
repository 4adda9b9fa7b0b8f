// @vitest-environment happy-dom
import 'fake-indexeddb/auto';
import { beforeEach, expect, test, vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import { newBlock } from '../model/block';
import { currentSite } from '../model/currentSite';
import { DraftStore } from '../model/documents/DraftStore';
import { documentKinds } from '../model/documents/documentKinds';
import type { DocumentKind, SavedDocument } from '../model/documents/SavedDocument';
import { newMenuItem } from '../model/menuItem';
import type { PageSummary } from '../model/pages';
import { site } from '../model/site';
import { type BlockTemplate, blockTemplate } from '../model/templates';
import { SiteError } from '../platform/SiteError';
import type { SiteRequest, SiteResponse } from '../platform/siteRequest';
import { type Themed, withOwnTheme } from '../theme_store/ownTheme';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { themeDocument } from '../theme_store/themeDocument';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { openDesign } from './openDesign';
import { saveDocument } from './saveDocument';

// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
type Anything = any;
type AnyDocument = SavedDocument<Anything>;
type PageList = SavedDocument<PageSummary[]>;

/** What goes wrong with a request: it doesn't arrive, its answer doesn't, or the site refuses to save. */
type Fault = 'lost' | 'unanswered' | 'refused' | undefined;

/** Stores JSON as some servers do: texts are trimmed, empty ones become null, and empty objects become lists. */
function asStored(data: unknown): unknown {
  if (typeof data === 'string') return data.trim() || null;
  if (Array.isArray(data)) return data.map(asStored);
  if (typeof data !== 'object' || data === null) return data;
  const entries = Object.entries(data).map(([key, value]) => [key, asStored(value)]);
  return entries.length > 0 ? Object.fromEntries(entries) : [];
}

/** Whose app a window designs. */
type Designed = 'shop' | 'vendor';

class Shop {
  /** At first the settings lack nearly all keys, so that their defaults count. */
  readonly options = new Map<string, Anything>([['lumeno_settings', { email: 'shop@shop.example' }]]);
  /** What the site stores for the shop's own app, and for that of a vendor. */
  readonly designs = { shop: this.options, vendor: new Map<string, Anything>() };
  readonly log: string[] = [];
  faultOf = (_option: string, _isSave: boolean): Fault => undefined;
  private lastBlock = 0;

  list = (option: string, app: Designed = 'shop'): PageSummary[] => this.designs[app].get(option) ?? [];

  async answer(window: string, { address, body, save }: SiteRequest): Promise<SiteResponse> {
    const options = this.designs[/vendor_app/.test(address + body) ? 'vendor' : 'shop'];
    const [, operation, id] = /tarnwick-(\w+)(?:&id=(\d+))?/.exec(address)!;
    const { option, data } = save ? JSON.parse(body!) : { option: optionAskedBy(operation!, id) };
    const fault = this.faultOf(option, !!save);
    if (fault === 'lost') throw new SiteError('timedOut');
    let answer: unknown = option ? (options.get(option) ?? null) : Object.fromEntries(options);
    if (save) {
      answer = fault !== 'refused';
      if (option === 'lumeno_blocks') for (const block of data) block.id ||= ++this.lastBlock;
      if (answer) options.set(option, asStored(data));
      const entries = Array.isArray(data) && data.map(({ title }) => title).join(', ');
      this.log.push(`    ${window} sends ${option} ${entries || data.title || ''} ${fault ? `(${fault})` : ''}`);
    }
    const bytes = new TextEncoder().encode(JSON.stringify(answer)) as Uint8Array<ArrayBuffer>;
    await new Promise(setImmediate);
    if (fault === 'unanswered') throw new SiteError('timedOut');
    return { status: 200, reason: '', headers: {}, body: bytes, address };
  }
}

const optionAskedBy = (operation: string, id?: string) =>
  ({
    pages: 'qvx_pages',
    groups: 'qvx_groups',
    myblocks: 'qvx_my_blocks',
    page: `QVXPAGE${id}`,
    group: `QVXGROUP${id}`,
  })[operation];

/** The hosts' revision, which grows with each save. One count for all programs does no harm. */
let revision = 7;

/** An owner's program. Like its host, it refuses to save over what another of its windows has saved. */
class Program {
  private readonly lastSaves = new Map<string, { revision: number; window: string }>();

  constructor(readonly shop: Shop) {}

  async send(window: string, request: SiteRequest): Promise<SiteResponse> {
    const { document = '', since = 0 } = request.save ?? {};
    const last = this.lastSaves.get(document);
    if (last && last.window !== window && last.revision > since) throw new SiteError('overtaken');
    return this.shop.answer(window, request).finally(() => {
      if (request.save) this.lastSaves.set(document, { revision: ++revision, window });
    });
  }
}

let databases = 0;

/** A window in which an owner designs the shop's app. */
class Window {
  app!: App;
  designed: Designed = 'shop';
  /** The documents about which the owner was asked. Their own version stays each time. */
  readonly questions = new Set<string>();
  private readonly database = `window ${++databases}`;

  constructor(
    readonly name: string,
    private readonly program: Program,
  ) {}

  async open() {
    const { name, program } = this;
    const { log } = program.shop;
    const api = new ApiClient((request) => program.send(name, request));
    const model = new AppModel(await DraftStore.open(this.database));
    this.app = { model, api, themeStore: new ThemeSettingsStore() } as App;
    model.statusSubject.listen(({ visible, busy, text }) => visible && !busy && log.push(`    ${name} reads: ${text}`));
    return this.turnTo(this.designed);
  }

  async turnTo(designed: Designed) {
    this.designed = designed;
    const { defaultParameters } = this.app.api;
    if (designed === 'vendor') defaultParameters.set('vendor_app', '8');
    else defaultParameters.delete('vendor_app');
    openDesign(this.app);
    for (const document of this.documents) await this.load(document);
    return this;
  }

  async reopen() {
    this.design.detectChanges();
    // Waits until all drafts are stored.
    await this.app.model.draftStore.all();
    await this.open();
  }

  get design() {
    return this.app.model.design;
  }

  get settings() {
    return this.design.appSettings;
  }

  get theme(): AnyDocument {
    return this.document(themeDocument(this.app.themeStore));
  }

  get pages(): PageList {
    return this.document(documentKinds.pages);
  }

  get lists(): PageList[] {
    return [this.pages, this.document(documentKinds.menuGroupPages)];
  }

  get templates(): SavedDocument<BlockTemplate[]> {
    return this.document(documentKinds.myTemplates);
  }

  get documents(): AnyDocument[] {
    return [this.settings, this.design.homePage, this.theme, this.templates, ...this.lists];
  }

  /** Pages have a theme of their own, as in their editors. */
  document(kind: DocumentKind<Anything>): AnyDocument {
    return this.design.document(kind.list ? withOwnTheme<Themed>(kind, this.app.themeStore) : kind);
  }

  pageOf = ({ kind }: PageList, entry: PageSummary) => this.document(kind.entryKind!(entry));

  addPage(list: PageList, id: number) {
    const [entry] = list.kind.type.read([{ id, title: 'New' }]);
    this.design.receive(this.pageOf(list, entry!), null, 0);
    list.content.push(entry!);
    return this.pageOf(list, entry!);
  }

  /** Changes the title of the page with this id, if that page loads. */
  async namePage(list: PageList, id: number, title: string) {
    const page = this.pageOf(list, list.content.find((entry) => entry.id === id)!);
    if (!page.isLoaded) await this.load(page);
    if (page.isLoaded) page.content.title = title;
    return page;
  }

  deletePage(list: PageList, id: number) {
    list.content.splice(
      list.content.findIndex((entry) => entry.id === id),
      1,
    );
  }

  load = (document: AnyDocument) => loadDocument(this.app, document).catch(() => {});

  save = (document: AnyDocument) =>
    saveDocument(this.app, document, async ({ kind }) => {
      this.program.shop.log.push(`    ${this.name} is asked about ${kind.option}`);
      this.questions.add(`${this.designed} ${kind.option}`);
      return 'own';
    });

  async saveAll() {
    for (const kind of this.design.kindsToSave) {
      const document = this.document(kind);
      if (!document.isLoaded) await this.load(document);
      await this.save(document);
    }
  }
}

beforeEach(() => {
  vi.stubGlobal('fetch', async () => new Response(String(revision)));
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
  expect([...ben.questions]).toEqual(['shop lumeno_settings']);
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

test('a new page that was deleted before it was saved doesn’t come back', async () => {
  const { ada } = await twoOwners();
  ada.addPage(ada.pages, 2).content.title = 'Sale';
  await ada.reopen();
  expect(ada.design.unsavedNames).toEqual(['page “Sale”']);
  ada.deletePage(ada.pages, 2);
  await ada.reopen();
  expect([await ada.app.model.draftStore.all(), ada.pages.content.length]).toEqual([[], 1]);
});

test('a page that comes back after its deletion was saved still has its blocks', async () => {
  const { shop, ada, titles } = await twoOwners();
  const page = await ada.namePage(ada.pages, 1, 'Sale');
  page.content.blocks.push(newBlock({ title: 'Lamps' }));
  await ada.save(page);
  await ada.reopen();
  const [entry] = ada.pages.content;
  ada.deletePage(ada.pages, 1);
  await ada.save(ada.pages);
  ada.pages.content.push(entry!);
  await ada.reopen();
  await ada.saveAll();
  expect([titles(), shop.options.get('QVXPAGE1').blocks]).toMatchObject([['Sale'], [{ title: 'Lamps' }]]);
});

test('a new button on a page leaves nothing to be saved', async () => {
  const { ada } = await twoOwners();
  const page = await ada.namePage(ada.pages, 1, 'Sale');
  page.content.actions.push(newMenuItem());
  await ada.save(page);
  ada.design.detectChanges();
  expect(ada.design.unsavedNames).toEqual([]);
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
  shop.faultOf = (option) => (option === 'qvx_pages' ? 'lost' : undefined);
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

test.each(['an open window', 'one that comes back', 'an editor that was left open'])(
  'a colleague deletes a page that is changed here, in %s: it stays, and can be saved',
  async (where) => {
    const { ada, ben, titles } = await twoOwners();
    const page = await ben.namePage(ben.pages, 1, 'New');
    const change = () => {
      page.content.title = 'Mine';
      ben.design.detectChanges();
    };
    if (where !== 'an editor that was left open') change();
    ada.deletePage(ada.pages, 1);
    await ada.save(ada.pages);
    expect(titles()).toEqual([]);
    await (where === 'one that comes back' ? ben.reopen() : ben.load(ben.pages));
    if (where === 'an editor that was left open') change();
    expect(ben.design.unsavedNames).toEqual(['page “Mine”']);
    await ben.saveAll();
    await ben.save(ben.pages);
    await ada.load(ada.pages);
    expect([titles(), ben.design.unsavedNames, ada.pages.content.length]).toEqual([['Mine'], [], 1]);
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

/** Notes that something in a document was changed, and what it is now. */
type Note = (document: AnyDocument, thing: string, value: unknown) => void;

/** Changes something at random. `number` is used in no other change. */
async function change(window: Window, { oneOf, chance }: Dice, number: number, note: Note): Promise<void> {
  const { settings, theme, templates, lists, app } = window;
  const { homePage } = window.design;
  const document = oneOf([settings, theme, homePage, templates, ...lists, ...lists]);
  if (!document.isLoaded) return;
  if (document === settings) {
    const name = oneOf(switches);
    settings.content[name] = !settings.content[name];
    note(document, name, settings.content[name]);
  } else if (document === theme) {
    app.themeStore.blendLevel = number;
    note(document, 'blendLevel', number);
  } else if (document === homePage) {
    homePage.content.push(newBlock({ title: `Block ${number}` }));
    note(document, `Block ${number}`, 1);
  } else if (document === templates) {
    templates.content.push(blockTemplate.make({ name: `Template ${number}` }));
    note(document, `Template ${number}`, 1);
  } else if (document.content.length === 0 || chance(0.3)) {
    note(document, window.addPage(document, number).kind.option, 'New');
  } else {
    const { id }: PageSummary = oneOf(document.content);
    const page = await window.namePage(document, id, `Page ${number} `);
    if (page.isLoaded && chance(0.8)) return note(page, page.kind.option, `Page ${number}`);
    window.deletePage(document, id);
    note(document, page.kind.option, undefined);
  }
}

/** What the site holds of a thing that somebody has changed, as a new window shows it. */
function heldBy(shop: Shop, { settings, templates, app, designed }: Window, thing: string): unknown {
  if (thing.startsWith('Template')) return templates.content.filter(({ name }) => name === thing).length;
  if (thing.startsWith('Block'))
    return shop.list('lumeno_blocks', designed).filter(({ title }) => title === thing).length;
  const [, option, id] = /^(QVXPAGE|QVXGROUP)(\d+)$/.exec(thing) ?? [];
  if (!option) return thing === 'blendLevel' ? app.themeStore.blendLevel : settings.content[thing as 'wallet'];
  const entries = shop.list(option === 'QVXPAGE' ? 'qvx_pages' : 'qvx_groups', designed);
  const entry = entries.find((page) => page.id === Number(id));
  const page = shop.designs[designed].get(thing);
  return entry && entry.title !== page?.title ? `${entry.title} in the list, ${page?.title} on the page` : entry?.title;
}

/** Plays a week in three windows, two of them in the same program. Returns what happened and what went wrong. */
async function play(seed: number, steps: number): Promise<{ log: string[]; problems: string[] }> {
  const random = dice(seed);
  const shop = new Shop();
  const { log } = shop;
  const program = new Program(shop);
  const windows = [
    new Window('Ada', program),
    new Window('Ada’s tablet', program),
    new Window('Ben', new Program(shop)),
  ];
  for (const window of windows) await window.open();
  if (seed % 2 === 1)
    shop.faultOf = () => (random.chance(0.2) ? random.oneOf(['lost', 'unanswered', 'refused']) : undefined);

  /** Who has changed each thing and each document in each design, and what was done last to each thing. */
  const changedBy = new Map<string, Set<Window>>();
  const lastValues = new Map<string, { designed: Designed; thing: string; value: unknown }>();
  for (let step = 1; step <= steps; step++) {
    const window = random.oneOf(windows);
    const turn = random.oneOf(['change', 'change', 'change', 'save', 'save', 'save during a change', 'reopen', 'turn']);
    if (turn === 'reopen') {
      log.push(`${window.name} closes the program and opens it again`);
      await window.reopen();
    }
    if (turn === 'turn') {
      log.push(`${window.name} turns from the app of the ${window.designed} to the other one`);
      await window.turnTo(window.designed === 'shop' ? 'vendor' : 'shop');
    }
    const unsaved = window.design.kindsToSave.map(window.document, window).filter(({ isLoaded }) => isLoaded);
    const saved = turn.startsWith('save') && window.save(random.oneOf([...window.documents, ...unsaved, ...unsaved]));
    if (turn.endsWith('change'))
      await change(window, random, step, (document, thing, value) => {
        const { designed, design, name } = window;
        design.detectChanges();
        log.push(`${name}: ${thing} of the ${designed} is ${value}`);
        for (const changed of [thing, document.kind.option].map((it) => `${designed} ${it}`))
          changedBy.set(changed, new Set(changedBy.get(changed)).add(window));
        lastValues.set(`${designed} ${thing}`, { designed, thing, value });
      });
    await saved;
  }

  log.push('All save everything.');
  shop.faultOf = () => undefined;
  const problems: string[] = [];
  for (const designed of ['shop', 'vendor'] as const) {
    const isShared = (name: string) => changedBy.get(`${designed} ${name}`)!.size > 1;
    for (const window of [...windows, ...windows]) {
      await window.reopen();
      await window.turnTo(designed);
      await window.saveAll();
    }
    const reader = await (await new Window('', program).open()).turnTo(designed);
    for (const { thing, value } of [...lastValues.values()].filter((it) => it.designed === designed)) {
      // Of two home pages that were both changed, only one stays, and so of two lists of templates.
      const whole = { Block: 'lumeno_blocks', Template: 'qvx_my_blocks' }[thing.split(' ')[0]!];
      const held = heldBy(shop, reader, thing);
      if (held !== value && !isShared(whole ?? thing)) problems.push(`${thing} should be ${value}, and is ${held}`);
    }
    for (const { name, design } of windows)
      for (const unsaved of design.unsavedNames) problems.push(`${name} can’t save the ${unsaved}`);
  }
  for (const { name, questions } of windows)
    for (const option of questions)
      if ((changedBy.get(option)?.size ?? 0) < 2)
        problems.push(`${name} was asked about ${option}, which nobody else has changed`);
  return { log, problems };
}

const FIRST_SEED = Number(process.env.SEED ?? 0);
const WEEKS = Number(process.env.WEEKS ?? 25);
const STEPS = 30;

test('whatever two owners do in three windows, and on a bad line, reaches the site', async () => {
  const failed: number[] = [];
  for (let seed = FIRST_SEED; seed < FIRST_SEED + WEEKS; seed++)
    if ((await play(seed, STEPS)).problems.length > 0) failed.push(seed);
  // Tells the shortest week in which something goes wrong.
  for (let steps = 1; failed.length > 0; steps++)
    for (const seed of failed) {
      const { log, problems } = await play(seed, steps);
      const told = [`${failed.length} of ${WEEKS} weeks fail. Week ${seed}:`, ...log, ...problems];
      if (problems.length > 0) expect.fail(told.join('\n'));
    }
}, 3_600_000);
