import { makeObservable, observable, observableRef, runInAction } from 'mobx';
import { inIdleTime } from '../../platform/inIdleTime';
import { type Field, isBlankValue, isStoredMap } from '../fields';
import { blocksIn, takeGoods } from '../goods';
import { isSameJson, type Json, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import { isSameVersion, mergePageLists, mergeVersions, type Resolution, type Versions } from './mergeVersions';
import { withGoods } from './withGoods';

/**
 * Requests that load a document from its site. While a vendor's app is designed, they return the vendor's documents.
 */
export interface DocumentSource {
  ask(operation: string): Promise<unknown>;
  /** Like `ask`, but null if the site has nothing under this operation. */
  find(operation: string): Promise<unknown>;
  option(option: string): Promise<unknown>;
}

/** Describes one document: where the site stores it, what messages call it, and how it is read and written. */
export interface DocumentKind<Content> {
  /** The key under which the site stores the document. */
  option: string;
  /** What messages call the document: "home page". */
  name: string;
  /** The title that tells documents with the same name apart: "Sale" in "page “Sale”". */
  titleOf?(content: Content): string;
  /** The message after a successful save, if not "Saved". */
  savedMessage?: string;
  /** Reads and writes the document's stored JSON. */
  type: Field<Content>;
  /** Loads the document from the site. A document without this function comes with the design. */
  load?(site: DocumentSource): Promise<unknown>;
  /** The document's key in the site's answer with the whole design, if that isn't `option`. */
  keyInDesign?: string;
  /** For a part that is edited outside the record, such as a theme: `toEditor` copies it there, `fromEditor` back. */
  toEditor?(content: Content): void;
  fromEditor?(content: Content): void;
  /** For a document with passwords or keys: its unsaved changes are never stored in this browser. */
  isSecret?: boolean;
  /**
   * The owner's names for parts of the document, with the keys of each: "appBarStyle", or "appBarStyle.drawer" inside
   * it.
   */
  parts?: Readonly<Record<string, readonly string[]>>;
  /** For a list of pages, which are documents themselves: what their options begin with, before the id. */
  entryOption?: string;
  entryKind?(entry: unknown): DocumentKind<unknown>;
  /** What the entry repeats of a page. */
  entryOf?(page: JsonMap): JsonMap;
  /** For a page: the list that it belongs to. */
  list?: DocumentKind<unknown>;
}

/** What messages call a document: "home page", "page “Sale”". */
export function nameOf<Content>({ name, titleOf, type }: DocumentKind<Content>, content?: Content): string {
  return titleOf ? `${name} “${titleOf(content ?? type.read(undefined))}”` : name;
}

/** Unsaved changes as `DraftStore` keeps them. Browsers hold drafts with these keys, so don't rename them. */
export interface Draft {
  text: string;
  /** What the site may hold, as `textBeside` writes it. Drafts of earlier versions of this application don't tell. */
  expected?: string[];
  /** What messages call the changes. */
  names?: string[];
  /** When the last change was made, in milliseconds since 1970. */
  at: number;
}

/**
 * Something that the owner edits and the site stores, such as the home page, the theme or a menu. Screens edit
 * `content` in place. Only what was loaded from the site counts as saved: each load brings the owner's changes and
 * those of others together, and what then differs from the site is unsaved.
 */
export class SavedDocument<Content = unknown> {
  /**
   * Always the same object, and so are its parts where possible, so that open editors keep working when a new version
   * arrives.
   */
  readonly content: Content;
  isLoaded = false;
  /** Whether there are unsaved changes, as of the last `detectChanges`. */
  isDirty = false;
  /** The time of a restored draft that the owner has neither kept nor discarded yet; null without one. */
  restoredFrom: number | null = null;
  /** How many saves are under way or wait for their turn. */
  pendingSaves = 0;
  /** The host's revision at which the site's version was loaded. With it the host notices later saves. */
  revision = 0;
  /** The owner and somebody else have changed the same. `merge` needs a resolution. */
  hasConflict = false;
  /** Why the newest version couldn't be loaded, in words for the owner. */
  loadProblem = '';
  /** The site's version, as it was last loaded. */
  site: Json = null;
  /** The content as it would have been saved when `detectChanges` last found something new. */
  own: Json = null;

  /** The content before the owner's unsaved changes. Editors may have added the shop's theme to what the site holds. */
  private base: Json = null;
  /** What the site may hold without anybody else's doing: the version that was loaded, and each that was sent since. */
  private expected: Json[] = [];
  /** The site's last answer, with the products, posts and stores that blocks show. */
  private goods: unknown;
  /** When the site was asked for that answer. Infinite during a save, since answers may then be older than it. */
  private askedAt = 0;
  private changedAt = 0;

  constructor(public kind: DocumentKind<Content>) {
    const { type } = kind;
    const content = type.read(undefined);
    this.content = type.watch?.(content) ?? content;
    makeObservable(this, {
      isLoaded: observable,
      isDirty: observable,
      restoredFrom: observable,
      pendingSaves: observable,
      loadProblem: observable,
      site: observableRef,
      own: observableRef,
    });
  }

  /** From now on, a part of the content is edited outside the record, as `kind` says. */
  editAs(kind: DocumentKind<Content>): void {
    this.detectChanges();
    this.kind = kind;
    if (this.isDirty) kind.toEditor?.(this.content);
    else if (this.isLoaded) this.resetToSite();
  }

  get name(): string {
    return nameOf(this.kind, this.content);
  }

  /** The owner's names for the changed parts, one for each changed setting, so a name may come twice. */
  get changedParts(): string[] {
    return this.isDirty ? this.partsThatDiffer(this.base, this.own) : [this.name];
  }

  /** The owner's names for the parts that somebody else has changed, too. */
  get contestedParts(): string[] {
    const theirs = new Set(this.partsThatDiffer(this.base, this.site));
    const both = new Set(this.changedParts.filter((name) => theirs.has(name)));
    return both.size > 0 ? [...both] : [this.name];
  }

  private partsThatDiffer(one: Json, other: Json): string[] {
    const { parts } = this.kind;
    // Most documents have no named parts, and comparing a long page would slow down typing.
    if (!parts) return [this.name];
    const [before, now] = [membersOf(one), membersOf(other)];
    const places = Object.keys({ ...before, ...now }).filter((place) => before[place] !== now[place]);
    const nameOf = (place: string) =>
      Object.keys(parts).find((name) => parts[name]!.some((part) => `${place}.`.startsWith(`${part}.`)));
    return places.length > 0 ? places.map((place) => nameOf(place) ?? this.name) : [this.name];
  }

  get draft(): Draft | null {
    if (!this.isDirty) return null;
    const { own, changedAt: at } = this;
    return { text: jsonText(own), expected: this.expected.map((version) => textBeside(own, version)), at };
  }

  /** The content as a save would send it now. */
  write(): Json {
    this.kind.fromEditor?.(this.content);
    return this.kind.type.write(this.content) ?? null;
  }

  /** Updates `isDirty`. Returns whether anything has changed since the last call. */
  detectChanges(): boolean {
    const now = this.isLoaded ? this.write() : null;
    if (isSameJson(now, this.own)) return false;
    this.changedAt = Date.now();
    this.own = now;
    this.compare();
    return true;
  }

  private compare() {
    this.isDirty = this.expected.length > 1 || !isSameVersion(this.own, this.base);
    if (!this.isDirty) this.restoredFrom = null;
  }

  /**
   * Takes over the site's answer, and applies the owner's unsaved changes to it. Returns whether the site's version was
   * new and is now shown.
   */
  receive(answer: unknown, askedAt: number): boolean {
    if (askedAt < this.askedAt) return false;
    const { type, toEditor } = this.kind;
    const stored = wasNeverSaved(answer) ? undefined : answer;
    const content = type.read(stored);
    const site = type.write(content) ?? null;
    this.detectChanges();
    const isNew = !this.isLoaded || !isSameVersion(site, this.site);
    this.site = site;
    this.goods = stored;
    this.askedAt = askedAt;
    // Writes the texts in idle time, because the first draft needs them.
    inIdleTime(writeEntries(site));
    if (this.isDirty) {
      this.merge();
      // After a save the site sends the products that it has chosen for the new blocks.
      takeGoods(blocksIn(this.content), blocksIn(content));
      return false;
    }
    // If nothing is new, a theme in its store stays untouched: it has settings that the site doesn't store.
    if (isNew || !toEditor) this.resetToSite(content);
    return isNew;
  }

  /** Brings back a stored draft, unless the document already has unsaved changes. */
  restoreDraft({ text, expected = [], at }: Draft): void {
    if (this.isDirty) return;
    this.show(this.readText(text));
    this.own = this.write();
    this.expected = expected.map((version) => readBeside(this.own, version));
    this.base = this.expected[0] ?? null;
    this.isDirty = true;
    this.restoredFrom = at;
    this.merge();
    this.changedAt = at;
  }

  /** Brings the owner's changes and the site's version together. */
  merge(resolution?: Resolution): void {
    this.detectChanges();
    const { own, site, base, expected } = this;
    const merged = this.mergeLike({ own, site, bases: expected.length > 0 ? [base, ...expected] : [], resolution });
    this.hasConflict = merged === undefined;
    if (merged === undefined) return;
    if (!isSameJson(merged, own)) this.replace(merged);
    this.own = this.write();
    this.base = site;
    this.expected = [site];
    this.compare();
  }

  private mergeLike(versions: Versions): Json | undefined {
    return (this.kind.entryOption ? mergePageLists : mergeVersions)(versions);
  }

  /**
   * Returns a function that gives what the site should hold from now on: the content as it is now, with what others
   * change meanwhile.
   */
  wanted(): () => Json {
    const [own, before] = [this.write(), this.site];
    return () => this.mergeLike({ own, site: this.site, bases: [before], resolution: 'site' })!;
  }

  /** Call this before a version is sent. The document counts as unsaved until the site is loaded again. */
  beginSave(sent: Json): void {
    this.expected = [...this.expected, sent];
    this.changedAt ||= Date.now();
    this.askedAt = Number.POSITIVE_INFINITY;
    this.compare();
  }

  /** Call this when a save has ended. If the site says that it has taken the version, later changes begin there. */
  endSave(isTaken: boolean): void {
    this.askedAt = performance.now();
    if (isTaken) this.base = this.expected.at(-1)!;
  }

  /** Replaces the content with the site's version. Unsaved changes are dropped. */
  resetToSite(content = this.readText(jsonText(this.site))): void {
    this.show(content);
    this.own = this.write();
    this.base = this.own;
    this.expected = [this.site];
    this.isLoaded = true;
    this.hasConflict = false;
    this.compare();
  }

  private readText(text: string): Content {
    return this.kind.type.read(withGoods(parseDesign(text), this.goods));
  }

  /** Replaces the content with this version of it. */
  replace(version: Json): void {
    this.show(this.readText(jsonText(version)));
  }

  private show(next: Content) {
    const { type, toEditor } = this.kind;
    runInAction(() => {
      type.reconcile!(this.content, next);
      toEditor?.(this.content);
    });
  }
}

/**
 * Writes a version that is stored beside the owner's. A block that is the same in both is written as its place there,
 * since two texts of 1,000 blocks would take twice as long to store.
 */
function textBeside(own: Json, version: Json): string {
  if (!Array.isArray(own) || !Array.isArray(version)) return jsonText(version);
  const places = new Map(own.map((entry, place) => [jsonText(entry), place]));
  return jsonText(version.map((entry) => places.get(jsonText(entry)) ?? entry));
}

function readBeside(own: Json, text: string): Json {
  const version = parseDesign(text) as Json;
  if (!Array.isArray(own) || !Array.isArray(version)) return version;
  return version.map((entry) => (typeof entry === 'number' ? (own[entry] ?? entry) : entry));
}

/** Writes a long list entry by entry. */
function* writeEntries(version: Json) {
  if (Array.isArray(version)) for (const entry of version) yield jsonText(entry);
}

/** The values in a record and in the records inside it, by their keys: "appBarStyle.drawer". */
function membersOf(written: Json): Record<string, string> {
  const members: Record<string, string> = {};
  for (const [key, value] of Object.entries(JSON.parse(jsonText(written)))) {
    if (isStoredMap(value)) for (const inner in value) members[`${key}.${inner}`] = JSON.stringify(value[inner]);
    else members[key] = JSON.stringify(value);
  }
  return members;
}

/** For a document that was never saved, sites answer with false or with an empty text, list or object. */
const wasNeverSaved = (stored: unknown) =>
  isBlankValue(stored) || (typeof stored === 'object' && Object.keys(stored!).length === 0);
