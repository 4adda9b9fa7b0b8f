import { makeObservable, observable, observableRef, runInAction } from 'mobx';
import { inIdleTime } from '../../platform/inIdleTime';
import { type Field, isBlankValue, isStoredMap } from '../fields';
import { isSameJson, type Json, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import { mergeVersions, type Outline, outlineOf, type Resolution } from './mergeVersions';
import { Version } from './Version';
import { withGoods } from './withGoods';

/** What a document's site can be asked. Where a vendor's app is designed, it tells of that one. */
export interface DocumentSource {
  ask(operation: string): Promise<unknown>;
  /** Null where the site knows no such thing. */
  find(operation: string): Promise<unknown>;
  option(option: string): Promise<unknown>;
}

/** What sets one document apart from the others. */
export interface DocumentKind<Content> {
  /** Its key on the site. */
  option: string;
  /** As it stands in a sentence for the owner: "home page". */
  name: string;
  /** Tells one from others of this name. */
  titleOf?(content: Content): string;
  /** What the owner reads once it is saved. */
  savedMessage?: string;
  /** How the site stores it. */
  type: Field<Content>;
  /** Asks the site for it. Without this it comes with the design. */
  load?(site: DocumentSource): Promise<unknown>;
  /** Where it stands there, if not under its option. */
  keyInDesign?: string;
  /** Where a part is edited outside the record, as a theme is in its store: copies it there, and back into the record. */
  toEditor?(content: Content): void;
  fromEditor?(content: Content): void;
  /** Never kept in this browser. */
  isSecret?: boolean;
  /** What the owner calls parts of it, and where they are: "appBarStyle", or "appBarStyle.drawer" inside that. */
  parts?: Readonly<Record<string, readonly string[]>>;
  /** Of a list whose entries are documents, too: the option of each, but for the id at its end. */
  entryOption?: string;
  entryKind?(entry: unknown): DocumentKind<unknown>;
  /** Of such an entry: the list by which the app finds it, and the keys that this tells of it. */
  listed?: { in: DocumentKind<unknown>; keys: readonly string[] };
}

/** As it stands in a sentence for the owner: "home page", "page “Sale”". */
export function nameOf<Content>({ name, titleOf, type }: DocumentKind<Content>, content?: Content): string {
  return titleOf ? `${name} “${titleOf(content ?? type.read(undefined))}”` : name;
}

/** The site's versions from which unsaved changes began: the common ancestor in a three-way merge. */
interface MergeBase {
  /** The hash of the version that was changed first, and those of all that were sent since. */
  bases: string[];
  /** What the first of them held. Lists, as the home page is one, and changes of earlier programs have none. */
  outline?: Outline;
}

/** Unsaved changes, as `DraftStore` keeps them under these keys for when their window has closed. */
export interface Draft extends MergeBase {
  text: string;
  /** When the last of them was made. */
  at: number;
  /** Of a list in which nothing else was changed: its new entries, by their options. */
  added?: Readonly<Record<string, string>>;
}

/**
 * Something that an owner edits and the site keeps, as the home page, the theme or a menu. Its content is edited in place.
 * What becomes of the changes is decided here, in `Design` and in `saveDocument`, never by a screen.
 */
export class SavedDocument<Content = unknown> {
  /**
   * Always the same object, and so are its parts as far as they can: whatever version comes, open editors go on with
   * it.
   */
  readonly content: Content;
  isLoaded = false;
  /** Whether there are unsaved changes, as of the last `detectChanges`. */
  isDirty = false;
  /** Changes of this time are back, and the owner hasn't said yet what becomes of them. */
  restoredFrom: number | null = null;
  /** How many saves are under way or wait for their turn. */
  pendingSaves = 0;
  /**
   * The host's revision at which the site's version was loaded. Infinite during a save, so that no older answer
   * replaces it.
   */
  revision = 0;

  private site = new Version(null, null);
  /** Where the unsaved changes began, if the site may hold another version by now. */
  private mergeBase: MergeBase | null = null;
  /** Saves that were sent, and may have reached the site though no answer has said so. */
  private unconfirmed: Version[] = [];
  /** What the site last sent along for the blocks to show. */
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

  /** What the owner calls the parts that were changed, each as often as there are changes in it. */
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

  /** Null without unsaved changes. */
  get draft(): Draft | null {
    if (!this.isDirty) return null;
    const { bases, outline } = this.mergeBase ?? this.mergeBaseAt(this.site);
    const sent = this.unconfirmed.map(({ hash }) => hash);
    return { text: jsonText(this.snapshot), bases: [...bases, ...sent], outline, at: this.changedAt };
  }

  private mergeBaseAt({ hash }: Version): MergeBase {
    return { bases: [hash], outline: Array.isArray(this.baseline) ? undefined : outlineOf(this.baseline) };
  }

  /** What the site holds, as far as it is known here. */
  get onSite(): Json {
    return this.site.written;
  }

  /** What would be saved now. */
  write(): Json {
    this.kind.fromEditor?.(this.content);
    return this.kind.type.write(this.content) ?? null;
  }

  /** Finds out whether the document has unsaved changes. Gives whether something was changed since the last time. */
  detectChanges(): boolean {
    const now = this.isLoaded ? this.write() : null;
    if (isSameJson(now, this.snapshot)) return false;
    this.snapshot = now;
    this.changedAt = Date.now();
    // What begins now isn't from an earlier time.
    if (!this.isDirty) this.restoredFrom = null;
    this.isDirty = !isSameJson(now, this.baseline);
    return true;
  }

  /**
   * The site's version has come, for the first time or again. Changes stay. Gives whether the owner sees something new.
   */
  receive(answer: unknown, revision: number): boolean {
    // It was asked for before the last save.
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
    // What is edited outside stays as it is, with all that the site doesn't keep.
    if (isNew || !toEditor) this.resetToSite(content);
    return isNew;
  }

  /** Looks whether the site holds a save whose answer got lost, or just what is here. That one counts as saved then. */
  private confirmSaved(stored: unknown = this.snapshot): boolean {
    const own = this.isDirty ? [...this.unconfirmed, new Version(this.snapshot, stored)] : this.unconfirmed;
    const saved = own.find(({ hash }) => hash === this.site.hash);
    if (saved) this.markSaved(saved);
    return saved !== undefined;
  }

  private readWritten(written: unknown): Content {
    return this.kind.type.read(withGoods(written, this.goods));
  }

  /** Lays a draft over what the site holds, unless there are newer changes. */
  restoreDraft({ text, bases, outline, at }: Draft): void {
    if (this.isDirty) return;
    const written = parseDesign(text);
    this.replaceContent(this.readWritten(written));
    this.detectChanges();
    // Their window may have closed during a save. To compare a thousand blocks takes longer than a frame.
    const wereSent = bases.length > 1;
    if (!this.isDirty || (wereSent && this.confirmSaved(written))) return;
    this.mergeBase = { bases, outline };
    this.restoredFrom = at;
    this.merge();
    this.changedAt = at;
  }

  /**
   * Solves a conflict: the owner's changes go on from the version that was saved elsewhere. Where both have changed the same,
   * nothing happens without a resolution.
   */
  merge(resolution?: Resolution): void {
    // A home page isn't merged by itself, and to find out whether it has a conflict takes longer than a frame.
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
   * What the site holds of a list of documents and the owner's new entries, unless they have changed it otherwise, too.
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

  /** The unsaved changes count from this version on. */
  private rebaseOnto(written: Json) {
    this.mergeBase = null;
    this.baseline = written;
    this.isDirty = !isSameJson(this.snapshot, written);
  }

  /** Gives what is to be sent to the site now, and remembers it in case that no answer comes. */
  beginSave(now = this.write()): Version {
    const again = this.unconfirmed.find(({ written }) => isSameJson(written, now));
    if (again) return again;
    const sent = new Version(now);
    this.unconfirmed.push(sent);
    return sent;
  }

  /** The site holds this now. More may have been changed since. */
  markSaved(saved: Version): void {
    this.setSiteVersion(saved);
    this.unconfirmed = [];
    this.restoredFrom = null;
    this.rebaseOnto(saved.written);
  }

  /**
   * Of a list, one of whose entries was saved as a document: gives the site's list with that entry, to be sent. All else that
   * was changed in the list waits for its own save. Null where the site's list has the entry like this already.
   */
  beginEntrySave(entry: JsonMap): Version | null {
    this.detectChanges();
    const own = this.snapshot as JsonMap[];
    // Who has deleted it meanwhile keeps it so.
    if (!this.isDirty || own.some(({ id }) => id === entry.id)) {
      this.replaceContent(this.readWritten(parseDesign(jsonText(withEntry(own, entry)))));
      this.detectChanges();
    }
    const next = withEntry(this.site.written as JsonMap[], entry, this.snapshot as JsonMap[]);
    return isSameJson(next, this.site.written) ? null : this.beginSave(next);
  }

  /**
   * The owner's other changes go on from there, or from where they began if somebody else has changed the list, too.
   */
  markEntrySaved(saved: Version): void {
    const { hasConflict, mergeBase, restoredFrom } = this;
    this.markSaved(saved);
    if (!this.isDirty) return;
    if (hasConflict) this.mergeBase = mergeBase;
    this.restoredFrom = restoredFrom;
  }

  /** Shows what the site holds. Unsaved changes are dropped. */
  resetToSite(content = this.readWritten(parseDesign(jsonText(this.site.written)))): void {
    this.replaceContent(content);
    this.mergeBase = null;
    this.baseline = this.write();
    this.snapshot = this.baseline;
    this.isLoaded = true;
    this.isDirty = false;
    this.restoredFrom = null;
  }

  /** Its hash will be needed with the first change. */
  private setSiteVersion(site: Version) {
    this.site = site;
    inIdleTime(site.hashInSteps());
  }

  private replaceContent(next: Content) {
    const { type, toEditor } = this.kind;
    runInAction(() => {
      type.renew!(this.content, next);
      toEditor?.(this.content);
    });
  }
}

/**
 * A new one comes last, or before those that follow it in the owner's list: then that has no other order to be saved.
 */
function withEntry(list: readonly JsonMap[], entry: JsonMap, own = list): JsonMap[] {
  const isEntry = ({ id }: JsonMap) => id === entry.id;
  if (list.some(isEntry)) return list.map((other) => (isEntry(other) ? { ...other, ...entry } : other));
  const following = own.some(isEntry) ? own.slice(own.findIndex(isEntry)).map(({ id }) => id) : [];
  const next = list.findIndex(({ id }) => following.includes(id));
  return next < 0 ? [...list, entry] : [...list.slice(0, next), entry, ...list.slice(next)];
}

/** The values in a record and in the records that it holds, by their place: "appBarStyle.drawer". */
function membersOf(written: Json): Record<string, string> {
  const members: Record<string, string> = {};
  for (const [key, value] of Object.entries(JSON.parse(jsonText(written)))) {
    if (isStoredMap(value)) for (const inner in value) members[`${key}.${inner}`] = JSON.stringify(value[inner]);
    else members[key] = JSON.stringify(value);
  }
  return members;
}

/** Sites say so with false, an empty text, list or object. */
const wasNeverSaved = (stored: unknown) =>
  isBlankValue(stored) || (typeof stored === 'object' && Object.keys(stored!).length === 0);
