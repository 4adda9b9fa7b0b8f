import { vi } from 'vitest';
import { AppModel } from '../model/AppModel';
import type { DocumentKind } from '../model/documents/DocumentKind';
import type { DraftStore } from '../model/documents/DraftStore';
import { documentKinds } from '../model/documents/documentKinds';
import type { SavedDocument } from '../model/documents/SavedDocument';
import type { PageSummary } from '../model/pages';
import { store } from '../model/storeData';
import type { BlockTemplate } from '../model/templates';
import { SiteError } from '../platform/SiteError';
import type { SiteRequest, SiteResponse } from '../platform/siteRequest';
import { editedTheme } from '../theme_store/editedTheme';
import { editThemes } from '../theme_store/editThemes';
import { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import { ApiClient } from './ApiClient';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { saveDocument } from './saveDocument';
import { openDesign } from './whoseApp';

/** Lets time pass, and all windows end what they do then. Call `vi.useFakeTimers` before. */
export async function passTime(milliseconds = 60_000) {
  // Requests take none of this time, so it goes on in short steps as long as a save is looked after.
  for (let passed = 0; passed < milliseconds; ) {
    // Real clocks tell fractions, which timers drop.
    const step = Math.min(milliseconds - passed, passed < 8000 ? 1000 : milliseconds) + 0.3;
    await vi.advanceTimersByTimeAsync(step);
    for (let ticks = 0; ticks < 30; ticks++) await new Promise(setImmediate);
    passed += step;
  }
}

// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
export type Anything = any;
export type AnyDocument = SavedDocument<Anything>;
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

const answered = (text: string, address: string, status = 200): SiteResponse => ({
  status,
  reason: '',
  headers: {},
  body: new TextEncoder().encode(text) as Uint8Array<ArrayBuffer>,
  address,
});

export const people = {
  owner: { id: 1, role: 'administrator' },
  manager: { id: 2, role: 'shop_manager' },
  vendor: { id: 8, role: 'wcfm_vendor' },
  'other vendor': { id: 9, role: 'vendor' },
};
export type Person = keyof typeof people;

const optionAskedBy = (operation: string, id?: string) =>
  ({
    pages: 'qvx_pages',
    groups: 'qvx_groups',
    myblocks: 'qvx_my_blocks',
    page: `QVXPAGE${id}`,
    group: `QVXGROUP${id}`,
  })[operation];

/** The options that come together with the design. */
const inDesign = ['lumeno_blocks', 'lumeno_settings', 'lumeno_theme'];

/** The settings lack nearly all keys, so that their defaults count. */
const firstDesign = () =>
  new Map<string, Anything>([
    ['lumeno_settings', { email: 'shop@shop.example' }],
    ['lumeno_theme', editedTheme(new ThemeSettingsStore())],
  ]);

/** A shop's site. It has an app of its own, and one for each vendor. */
export class Shop {
  /** What the site stores for each app, the shop's own and two vendors'. */
  readonly apps: Record<string, Map<string, Anything>> = { '': firstDesign(), 8: firstDesign(), 9: firstDesign() };
  readonly options = this.apps['']!;
  readonly log: string[] = [];
  /** When something was saved last. */
  savedAt = 0;
  /** How often the whole design was asked for. */
  designRequests = 0;
  faultOf = (_option: string, _isSave: boolean): Fault => undefined;
  /** What the site answers in place of an option, once. */
  slip?: { option: string; answer: unknown };
  /** Passes the time after each save. */
  rest: () => unknown = passTime;
  /** How long a request is on its way, and its answer. */
  delay = () => 0;
  private lastBlock = 0;

  list = (option: string, app = ''): Anything[] => this.apps[app]!.get(option) ?? [];

  private async travel() {
    vi.advanceTimersByTime(0.4);
    for (let way = this.delay(); way >= 0; way--) await new Promise(setImmediate);
  }

  private held(options: Map<string, Anything>, option: string) {
    if (this.slip?.option !== option) return options.get(option) ?? null;
    const { answer } = this.slip;
    this.slip = undefined;
    return answer;
  }

  async answer(window: string, user: Person | null, { address, body, save }: SiteRequest): Promise<SiteResponse> {
    if (/rest-nonce$/.test(address)) return answered(user?.replace(' ', '_') ?? '0', address);
    const chosen = /vendor_app\W+(\d+)/.exec(address + body)?.[1] ?? '';
    const options = this.apps[user?.endsWith('vendor') ? people[user].id : chosen]!;
    const [, operation, id] = /tarnwick-(\w+)(?:&id=(\d+))?/.exec(address)!;
    const { option, data } = save ? JSON.parse(body!) : { option: optionAskedBy(operation!, id) };
    const fault = this.faultOf(option, !!save);
    await this.travel();
    if (fault === 'lost') throw new SiteError('timedOut');
    let answer: unknown;
    if (save) {
      answer = user !== null && fault !== 'refused';
      if (option === 'lumeno_blocks') for (const block of data) block.id ||= ++this.lastBlock;
      if (answer) options.set(option, asStored(data));
      this.savedAt = performance.now();
      const entries = Array.isArray(data) && data.map(({ title }) => title).join(', ');
      this.log.push(`    ${window} sends ${option} ${entries || data.title || ''} ${fault ? `(${fault})` : ''}`);
    } else if (operation === 'login') answer = people[user!];
    else if (option) answer = this.held(options, option);
    else {
      this.designRequests++;
      answer = {
        ...Object.fromEntries(inDesign.map((it) => [it, this.held(options, it)])),
        user: user && people[user],
      };
    }
    await this.travel();
    if (fault === 'unanswered') throw new SiteError('timedOut');
    return answered(JSON.stringify(answer), address, save && !user ? 403 : 200);
  }
}

/** The hosts' revision, which grows with each save. One count for all programs does no harm. */
export const host = { revision: 7 };

/** An owner's program. Like its host, it refuses to save over what another of its windows has saved. */
export class Program {
  /** Who is logged in, in all windows. */
  user: Person | null = 'owner';
  /** The documents about which the owner was asked. Their own version stays, unless a list was emptied. */
  readonly questions = new Set<string>();
  /** The lists that the owner has left empty after such a question. */
  readonly emptied = new Set<string>();
  private saves: Promise<unknown> = Promise.resolve();
  private readonly lastSaves = new Map<string, { revision: number; window: string }>();

  constructor(readonly shop: Shop) {}

  async send(window: string, request: SiteRequest): Promise<SiteResponse> {
    const [, name] = /-login$/.test(request.address) ? /username=([^&]+)/.exec(request.body!)! : [];
    if (name) this.user = decodeURIComponent(name.replaceAll('+', ' ')) as Person;
    const answer = () => this.shop.answer(window, this.user, request);
    const { save } = request;
    if (!save) return answer();
    const saving = this.saves.then(() => {
      const last = this.lastSaves.get(save.document);
      if (last && last.window !== window && last.revision > save.since) throw new SiteError('overtaken');
      return answer().finally(() => this.lastSaves.set(save.document, { revision: ++host.revision, window }));
    });
    this.saves = saving.catch(() => {});
    return saving;
  }
}

let browsers = 0;

/** What the windows of a browser share: their storage, and that each knows what the others use. */
export class Browser {
  /** The drafts of its open windows. */
  readonly drafts = new Set<DraftStore>();
  private readonly database = `browser ${++browsers}`;
  private static opening: Promise<unknown> = Promise.resolve();

  /** Opens the drafts for a window that has had these ids, the last of which counts now. */
  open(ids: readonly string[]): Promise<DraftStore> {
    const ownIds = ids.join(' ');
    const opened = Browser.opening.then(async () => {
      // Importing the module again gives each window a copy with its own id.
      vi.resetModules();
      vi.doMock('../platform/openWindows', () => ({
        windowId: ids.at(-1),
        ownIds,
        usedElsewhere: async (names: string[]) => {
          const others = [...this.drafts].filter((other) => other !== drafts);
          const used = names.filter((name) => others.some((other) => other.keeps(name, ownIds)));
          // Other windows that ask meanwhile count, too.
          for (let ticks = 0; ticks < 10; ticks++) await new Promise(setImmediate);
          return used;
        },
      }));
      // The simulated time may pass while the storage works.
      vi.doMock('../platform/inTime', () => ({ inTime: (work: Promise<unknown>) => work }));
      const { DraftStore } = await import('../model/documents/DraftStore');
      const drafts: DraftStore = await DraftStore.open(this.database);
      this.drafts.add(drafts);
      return drafts;
    });
    Browser.opening = opened;
    return opened;
  }
}

/** A window in which an owner designs the shop's app. */
export class Window {
  app!: App;
  /** Whose app is designed: the shop's own, or a vendor's, by its id. */
  designed = '';
  /** How often the window was opened. */
  private visits = 0;
  /** What the browser has called the window at each visit. */
  private readonly ids: string[] = [];

  constructor(
    readonly name: string,
    readonly program: Program,
    readonly browser = new Browser(),
  ) {}

  async open() {
    const { name, program } = this;
    const { log } = program.shop;
    const visit = ++this.visits;
    // After the window was closed, it neither asks anything more nor gets an answer.
    const untilClosed = () => visit === this.visits || new Promise(() => {});
    const api = new ApiClient(async (request) => {
      await untilClosed();
      return program.send(name, request).finally(untilClosed);
    });
    this.ids.push(String(Math.random()));
    const themeStore = new ThemeSettingsStore();
    const model = new AppModel(await this.browser.open(this.ids), editThemes(themeStore));
    this.app = { model, api, themeStore } as App;
    model.statusSubject.listen(({ kind, text }) => text && kind !== 'work' && log.push(`    ${name} reads: ${text}`));
    return this.turnTo(this.designed);
  }

  async turnTo(designed: string) {
    this.designed = designed;
    openDesign(this.app, { store: designed ? store.make({ id: Number(designed) }) : null });
    for (const document of this.documents) await this.load(document);
    return this;
  }

  /** After that, other windows of the browser go on with the unsaved changes, unless this one is opened before. */
  async close() {
    this.design.detectChanges();
    // Waits until all drafts are stored.
    await this.app.model.draftStore.all();
    this.visits++;
    this.browser.drafts.delete(this.app.model.draftStore);
  }

  async reopen() {
    if (this.app) await this.close();
    await this.open();
  }

  get design() {
    return this.app.model.design;
  }

  get settings() {
    return this.design.appSettings;
  }

  get theme(): AnyDocument {
    return this.document(documentKinds.theme);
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

  document(kind: DocumentKind<Anything>): AnyDocument {
    return this.design.document(kind);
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

  save = async (document: AnyDocument) => {
    const { shop, questions, emptied } = this.program;
    const { log, rest, apps } = shop;
    await saveDocument(this.app, document, async ({ kind }) => {
      log.push(`    ${this.name} is asked about ${kind.option}`);
      const isEmptied = apps[this.designed]!.get(kind.option)?.length === 0;
      (isEmptied ? emptied : questions).add(`${this.designed} ${kind.option}`);
      return isEmptied ? 'site' : 'own';
    });
    await rest();
  };

  async saveAll() {
    for (const kind of this.design.kindsToSave) {
      const document = this.document(kind);
      if (!document.isLoaded) await this.load(document);
      await this.save(document);
    }
  }
}
