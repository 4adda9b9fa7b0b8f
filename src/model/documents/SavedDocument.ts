import { makeObservable, observable, observableRef, runInAction } from 'mobx';
import { inIdleTime } from '../../platform/inIdleTime';
import { type Field, isBlankValue, isStoredMap } from '../fields';
import { isSameJson, type Json, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import { mergeVersions, type Outline, outlineOf, type Resolution } from './mergeVersions';
import { Version } from './Version';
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
  /**
   * For a list whose entries are documents themselves: what the options of these documents begin with, before the id.
   */
  entryOption?: string;
  entryKind?(entry: unknown): DocumentKind<unknown>;
  /** For a document with an entry in a list, such as a page: that list, and the keys that the entry repeats. */
  listed?: { in: DocumentKind<unknown>; keys: readonly string[] };
}

/** What messages call a document: "home page", "page “Sale”". */
export function nameOf<Content>({ name, titleOf, type }: DocumentKind<Content>, content?: Content): string {
  return titleOf ? `${name} “${titleOf(content ?? type.read(undefined))}”` : name;
}

/** The site's versions from which unsaved changes began: the common ancestor in a three-way merge. */
interface MergeBase {
  /** Hashes of the site's version that the owner began to change, and of every version sent since. */
  bases: string[];
  /** The outline of the version that the owner began to change. Lists, such as the home page, have none. */
  outline?: Outline;
}

/** Unsaved changes as `DraftStore` keeps them. Browsers hold drafts with these keys, so don't rename them. */
export interface Draft extends MergeBase {
  text: string;
  /** When the last change was made, in milliseconds since 1970. */
  at: number;
  /** For a list with new entries and no other changes: the new entries by their options. */
  added?: Readonly<Record<string, string>>;
}

/**
 * Something that the owner edits and the site stores, such as the home page, the theme or a menu. Screens edit
 * `content` in place; drafts, conflicts and saves are handled here, in `Design` and in `saveDocument`.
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
  /**
   * The host's revision at which the site's version was loaded. Infinite during a save, so that answers to earlier
   * requests are ignored.
   */
  revision = 0;

  private site = new Version(null, null);
  /** Where the unsaved changes began. Null while the site is known to hold that very version. */
  private mergeBase: MergeBase | null = null;
  /** Versions that were sent but not confirmed. The site may hold one of them nevertheless. */
  private unconfirmed: Version[] = [];
  /** The site's last answer, with the products, posts and stores that blocks show. */
  private goods: unknown;
  /** The content before the first unsaved change, as it would have been saved. */
  private baseline: Json = null;
  /** The content as it would have been saved when `detectChanges` last found something new. */
  private snapshot: Json = null;
  private changedAt = 0;

  constructor(readonly kind: DocumentKind<Content>) {
    const { type } = kind;
    const content = type.read(undefined);
    this.content = type.watch?.(content) ?? content;
    makeObservable<this, 'site'>(this, {
      isLoaded: observable,
      isDirty: observable,
      restoredFrom: observable,
      pendingSaves: observable,
      site: observableRef,
    });
  }

  get name(): string {
    return nameOf(this.kind, this.content);
  }

  /** The owner's names for the changed parts, one for each changed setting, so a name may come twice. */
  get changedParts(): string[] {
    const { parts } = this.kind;
    if (!parts || !this.isDirty) return [this.name];
    const [before, now] = [membersOf(this.baseline), membersOf(this.snapshot)];
    const places = Object.keys({ ...before, ...now }).filter((place) => before[place] !== now[place]);
    const nameOf = (place: string) =>
      Object.keys(parts).find((name) => parts[name]!.some((part) => `${place}.`.startsWith(`${part}.`)));
    return places.map((place) => nameOf(place) ?? this.name);
  }

  /** Another window, device or person has saved another version since the owner's changes began. */
  get hasConflict(): boolean {
    return this.mergeBase !== null && !this.mergeBase.bases.includes(this.site.hash);
  }

  get draft(): Draft | null {
    if (!this.isDirty) return null;
    const { bases, outline } = this.mergeBase ?? this.mergeBaseAt(this.site);
    const sent = this.unconfirmed.map(({ hash }) => hash);
    return { text: jsonText(this.snapshot), bases: [...bases, ...sent], outline, at: this.changedAt };
  }

  private mergeBaseAt({ hash }: Version): MergeBase {
    return { bases: [hash], outline: Array.isArray(this.baseline) ? undefined : outlineOf(this.baseline) };
  }

  /** The site's version, as it was last loaded or saved. */
  get savedJson(): Json {
    return this.site.written;
  }

  /** The content as a save would send it now. */
  write(): Json {
    this.kind.fromEditor?.(this.content);
    return this.kind.type.write(this.content) ?? null;
  }

  /** Updates `isDirty`. Returns whether anything has changed since the last call. */
  detectChanges(): boolean {
    const now = this.isLoaded ? this.write() : null;
    if (isSameJson(now, this.snapshot)) return false;
    this.snapshot = now;
    this.changedAt = Date.now();
    // The first change to an unchanged document isn't part of a restored draft.
    if (!this.isDirty) this.restoredFrom = null;
    this.isDirty = !isSameJson(now, this.baseline);
    return true;
  }

  /**
   * Takes over the site's answer; unsaved changes stay. Returns whether the site's version was new and is now shown.
   */
  receive(answer: unknown, revision: number): boolean {
    // The site was asked before the last save, so this answer is outdated.
    if (revision < this.revision) return false;
    const { type, toEditor } = this.kind;
    const stored = wasNeverSaved(answer) ? undefined : answer;
    const content = type.read(stored);
    const before = this.site;
    this.goods = stored;
    this.setSiteVersion(new Version(type.write(content) ?? null, stored ?? {}));
    this.revision = revision;
    this.detectChanges();
    const isNew = !this.confirmSaved() && (!this.isLoaded || this.site.hash !== before.hash);
    if (this.isDirty) {
      if (isNew) this.mergeBase ??= this.mergeBaseAt(before);
      this.merge();
      return false;
    }
    this.unconfirmed = [];
    // If nothing is new, a theme in its store stays untouched: it has settings that the site doesn't store.
    if (isNew || !toEditor) this.resetToSite(content);
    return isNew;
  }

  /**
   * Checks whether the site holds a version whose confirmation got lost, or exactly the current content. If so, marks
   * it as saved.
   */
  private confirmSaved(stored: unknown = this.snapshot): boolean {
    const own = this.isDirty ? [...this.unconfirmed, new Version(this.snapshot, stored)] : this.unconfirmed;
    const saved = own.find(({ hash }) => hash === this.site.hash);
    if (saved) this.markSaved(saved);
    return saved !== undefined;
  }

  private readWritten(written: unknown): Content {
    return this.kind.type.read(withGoods(written, this.goods));
  }

  /** Replaces the content with a stored draft, unless the document already has unsaved changes. */
  restoreDraft({ text, bases, outline, at }: Draft): void {
    if (this.isDirty) return;
    const written = parseDesign(text);
    this.replaceContent(this.readWritten(written));
    this.detectChanges();
    // The draft's window may have closed during a save. Only then compare it with the site, which takes long for 1,000
    // blocks.
    const wereSent = bases.length > 1;
    if (!this.isDirty || (wereSent && this.confirmSaved(written))) return;
    this.mergeBase = { bases, outline };
    this.restoredFrom = at;
    this.merge();
    this.changedAt = at;
  }

  /**
   * Resolves a conflict by applying the owner's changes to the version that was saved elsewhere. If both have changed
   * the same setting, nothing happens without a resolution.
   */
  merge(resolution?: Resolution): void {
    // The home page is never merged automatically, and `hasConflict` takes longer than a frame there.
    const canMerge = resolution || this.mergeBase?.outline || this.kind.entryOption;
    if (!canMerge || !this.hasConflict) return;
    this.detectChanges();
    const { outline } = this.mergeBase!;
    const { written } = this.site;
    const added = resolution ? undefined : this.withAdded(written);
    const merged = added ?? ((outline || resolution) && mergeVersions(outline, this.snapshot, written, resolution));
    if (merged === undefined) return;
    if (!isSameJson(merged, this.snapshot)) this.replaceContent(this.readWritten(parseDesign(jsonText(merged))));
    this.detectChanges();
    this.rebaseOnto(written);
  }

  /**
   * The site's list with the owner's new entries added. Undefined if the owner has changed anything else in the list.
   */
  private withAdded(site: Json): Json | undefined {
    if (!this.kind.entryOption) return undefined;
    const [before, own] = [this.baseline, this.snapshot] as JsonMap[][];
    const known = new Set(before!.map(({ id }) => id));
    const others = own!.filter(({ id }) => known.has(id));
    if (!isSameJson(others, before!)) return undefined;
    const added = own!.filter(({ id }) => !known.has(id));
    return added.reduce((list, entry) => withEntry(list, entry, own), site as JsonMap[]);
  }

  /** From now on unsaved changes are found by comparing with this version. */
  private rebaseOnto(written: Json) {
    this.mergeBase = null;
    this.baseline = written;
    this.isDirty = !isSameJson(this.snapshot, written);
  }

  /** Returns the version to send to the site, and remembers it in case no answer comes. */
  beginSave(now = this.write()): Version {
    const again = this.unconfirmed.find(({ written }) => isSameJson(written, now));
    if (again) return again;
    const sent = new Version(now);
    this.unconfirmed.push(sent);
    return sent;
  }

  /** Records that the site holds this version. Changes made after it was sent remain unsaved. */
  markSaved(saved: Version): void {
    this.setSiteVersion(saved);
    this.unconfirmed = [];
    this.restoredFrom = null;
    this.rebaseOnto(saved.written);
  }

  /**
   * Call this on a list after one of its documents was saved. Returns the site's list with only that entry updated, or
   * null if the site has it already.
   */
  beginEntrySave(entry: JsonMap): Version | null {
    this.detectChanges();
    const own = this.snapshot as JsonMap[];
    // An entry that the owner has deleted meanwhile isn't added again.
    if (!this.isDirty || own.some(({ id }) => id === entry.id)) {
      this.replaceContent(this.readWritten(parseDesign(jsonText(withEntry(own, entry)))));
      this.detectChanges();
    }
    const next = withEntry(this.site.written as JsonMap[], entry, this.snapshot as JsonMap[]);
    return isSameJson(next, this.site.written) ? null : this.beginSave(next);
  }

  /** Like `markSaved`, for a version from `beginEntrySave`. A conflict over other changes in the list stays open. */
  markEntrySaved(saved: Version): void {
    const { hasConflict, mergeBase, restoredFrom } = this;
    this.markSaved(saved);
    if (!this.isDirty) return;
    if (hasConflict) this.mergeBase = mergeBase;
    this.restoredFrom = restoredFrom;
  }

  /** Replaces the content with the site's version. Unsaved changes are dropped. */
  resetToSite(content = this.readWritten(parseDesign(jsonText(this.site.written)))): void {
    this.replaceContent(content);
    this.mergeBase = null;
    this.baseline = this.write();
    this.snapshot = this.baseline;
    this.isLoaded = true;
    this.isDirty = false;
    this.restoredFrom = null;
  }

  /** Hashes the site's version in idle time, because the first change needs the hash. */
  private setSiteVersion(site: Version) {
    this.site = site;
    inIdleTime(site.hashInSteps());
  }

  private replaceContent(next: Content) {
    const { type, toEditor } = this.kind;
    runInAction(() => {
      type.reconcile!(this.content, next);
      toEditor?.(this.content);
    });
  }
}

/**
 * Updates an entry in a list or adds it. A new entry goes where the owner's list has it, so that no change of order
 * remains.
 */
function withEntry(list: readonly JsonMap[], entry: JsonMap, own = list): JsonMap[] {
  const isEntry = ({ id }: JsonMap) => id === entry.id;
  if (list.some(isEntry)) return list.map((other) => (isEntry(other) ? { ...other, ...entry } : other));
  const following = own.some(isEntry) ? own.slice(own.findIndex(isEntry)).map(({ id }) => id) : [];
  const next = list.findIndex(({ id }) => following.includes(id));
  return next < 0 ? [...list, entry] : [...list.slice(0, next), entry, ...list.slice(next)];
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
