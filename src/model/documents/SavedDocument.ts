import { makeObservable, observable, observableRef, runInAction } from 'mobx';
import { inIdleTime } from '../../platform/inIdleTime';
import { type Field, isBlankValue, isStoredMap } from '../fields';
import { isSameJson, type Json, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import { mergeVersions, type Outline, outlineOf, type Preference } from './mergeVersions';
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
  /** Where a part is edited outside the record, as a theme is in its store: brings it there, and back. */
  show?(content: Content): void;
  gather?(content: Content): void;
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

/** The site's versions that changes go on from. */
interface Beginning {
  /** The one with which they began, and what was sent since. */
  bases: string[];
  /** What the first of them held. Lists, as the home page is one, and changes of earlier programs have none. */
  outline?: Outline;
}

/** Changes that outlive their window. */
export interface Changes extends Beginning {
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
  /** Always the same object, and so are its parts as far as they can: whatever version comes, open editors go on with it. */
  readonly content: Content;
  isLoaded = false;
  /** Whether there is something to save, as of the last look. */
  isChanged = false;
  /** Changes of this time are back, and the owner hasn't said yet what becomes of them. */
  restoredFrom: number | null = null;
  /** How many saves are under way or wait for their turn. */
  saves = 0;
  /** The host's count of saves since which the site's version holds. None does while a save is under way. */
  since = 0;

  private site = new Version(null, null);
  /** Of the owner's changes, where that may be another version than the site holds now. */
  private beginning: Beginning | null = null;
  /** What may have reached the site since, though no answer has said so. */
  private sent: Version[] = [];
  /** What the site last sent along for the blocks to show. */
  private goods: unknown;
  /** What would have been saved before the first change. */
  private untouched: Json = null;
  /** What would have been saved at the last look that found something new, and when that was. */
  private seen: Json = null;
  private seenAt = 0;

  constructor(readonly kind: DocumentKind<Content>) {
    const { type } = kind;
    const content = type.read(undefined);
    this.content = type.watch?.(content) ?? content;
    makeObservable<this, 'site'>(this, {
      isLoaded: observable,
      isChanged: observable,
      restoredFrom: observable,
      saves: observable,
      site: observableRef,
    });
  }

  get name(): string {
    return nameOf(this.kind, this.content);
  }

  /** What the owner calls the parts that were changed, each as often as there are changes in it. */
  get changedParts(): string[] {
    const { parts } = this.kind;
    if (!parts || !this.isChanged) return [this.name];
    const [before, now] = [membersOf(this.untouched), membersOf(this.seen)];
    const places = Object.keys({ ...before, ...now }).filter((place) => before[place] !== now[place]);
    const nameOf = (place: string) =>
      Object.keys(parts).find((name) => parts[name]!.some((part) => `${place}.`.startsWith(`${part}.`)));
    return places.map((place) => nameOf(place) ?? this.name);
  }

  /** Somebody has saved another version since the owner's changes began. */
  get isOvertaken(): boolean {
    return this.beginning !== null && !this.beginning.bases.includes(this.site.name);
  }

  get changes(): Changes | null {
    if (!this.isChanged) return null;
    const { bases, outline } = this.beginning ?? this.beginningAt(this.site);
    const sent = this.sent.map(({ name }) => name);
    return { text: jsonText(this.seen), bases: [...bases, ...sent], outline, at: this.seenAt };
  }

  private beginningAt({ name }: Version): Beginning {
    return { bases: [name], outline: Array.isArray(this.untouched) ? undefined : outlineOf(this.untouched) };
  }

  /** What the site holds, as far as it is known here. */
  get onSite(): Json {
    return this.site.written;
  }

  /** What would be saved now. */
  write(): Json {
    this.kind.gather?.(this.content);
    return this.kind.type.write(this.content) ?? null;
  }

  /** Finds out whether there is something to save. Gives whether that is something new. */
  look(): boolean {
    const now = this.isLoaded ? this.write() : null;
    if (isSameJson(now, this.seen)) return false;
    this.seen = now;
    this.seenAt = Date.now();
    // What begins now isn't from an earlier time.
    if (!this.isChanged) this.restoredFrom = null;
    this.isChanged = !isSameJson(now, this.untouched);
    return true;
  }

  /** The site's version has come, for the first time or again. Changes stay. Gives whether the owner sees something new. */
  receive(answer: unknown, since: number): boolean {
    // Somebody asked for it before the last save.
    if (since < this.since) return false;
    const { type, show } = this.kind;
    const stored = wasNeverSaved(answer) ? undefined : answer;
    const content = type.read(stored);
    const before = this.site;
    this.goods = stored;
    this.hold(new Version(type.write(content) ?? null, stored ?? {}));
    this.since = since;
    this.look();
    const isNew = !this.hasArrived() && (!this.isLoaded || this.site.name !== before.name);
    if (this.isChanged) {
      if (isNew) this.beginning ??= this.beginningAt(before);
      this.merge();
      return false;
    }
    this.sent = [];
    // What is edited outside stays as it is, with all that the site doesn't keep.
    if (isNew || !show) this.showSite(content);
    return isNew;
  }

  /** Whether the site holds what was sent or what is here, though no answer has said so. */
  private hasArrived(stored: unknown = this.seen): boolean {
    const own = this.isChanged ? [...this.sent, new Version(this.seen, stored)] : this.sent;
    const arrived = own.find(({ name }) => name === this.site.name);
    if (arrived) this.takenBySite(arrived);
    return arrived !== undefined;
  }

  private readWritten(written: unknown): Content {
    return this.kind.type.read(withGoods(written, this.goods));
  }

  /** Lays changes of an earlier time over what the site holds, unless there are newer ones. */
  restore({ text, bases, outline, at }: Changes): void {
    if (this.isChanged) return;
    const written = parseDesign(text);
    this.show(this.readWritten(written));
    this.look();
    // Their window may have closed during a save. To compare a thousand blocks takes longer than a frame.
    const wereSent = bases.length > 1;
    if (!this.isChanged || (wereSent && this.hasArrived(written))) return;
    this.beginning = { bases, outline };
    this.restoredFrom = at;
    this.merge();
    this.seenAt = at;
  }

  /**
   * Where somebody has saved another version since the owner's changes began, these go on from that one. Nothing happens
   * where both have changed the same, unless it is said which version is preferred there.
   */
  merge(preference?: Preference): void {
    // A home page isn't merged by itself, and to look whether it was overtaken takes longer than a frame.
    const canMerge = preference || this.beginning?.outline || this.kind.entryOption;
    if (!canMerge || !this.isOvertaken) return;
    this.look();
    const { outline } = this.beginning!;
    const { written } = this.site;
    const added = preference ? undefined : this.withAdded(written);
    const merged = added ?? ((outline || preference) && mergeVersions(outline, this.seen, written, preference));
    if (merged === undefined) return;
    if (!isSameJson(merged, this.seen)) this.show(this.readWritten(parseDesign(jsonText(merged))));
    this.look();
    this.goOnFrom(written);
  }

  /** What the site holds of a list of documents and the owner's new entries, unless they have changed it otherwise, too. */
  private withAdded(site: Json): Json | undefined {
    if (!this.kind.entryOption) return undefined;
    const [before, own] = [this.untouched, this.seen] as JsonMap[][];
    const known = new Set(before!.map(({ id }) => id));
    const others = own!.filter(({ id }) => known.has(id));
    if (!isSameJson(others, before!)) return undefined;
    const added = own!.filter(({ id }) => !known.has(id));
    return added.reduce((list, entry) => withEntry(list, entry, own), site as JsonMap[]);
  }

  private goOnFrom(written: Json) {
    this.beginning = null;
    this.untouched = written;
    this.isChanged = !isSameJson(this.seen, written);
  }

  /** What is there now is on its way to the site. */
  send(now = this.write()): Version {
    const again = this.sent.find(({ written }) => isSameJson(written, now));
    if (again) return again;
    const sent = new Version(now);
    this.sent.push(sent);
    return sent;
  }

  /** The site holds this now. More may have been changed since. */
  takenBySite(saved: Version): void {
    this.hold(saved);
    this.sent = [];
    this.restoredFrom = null;
    this.goOnFrom(saved.written);
  }

  /**
   * Of a list: an entry was saved, and is on its way into the list that the site holds. All else that was changed in the
   * list waits for its own save. Null where the site tells the same of the entry already.
   */
  sendEntry(entry: JsonMap): Version | null {
    this.look();
    const own = this.seen as JsonMap[];
    // Who has deleted it meanwhile keeps it so.
    if (!this.isChanged || own.some(({ id }) => id === entry.id)) {
      this.show(this.readWritten(parseDesign(jsonText(withEntry(own, entry)))));
      this.look();
    }
    const next = withEntry(this.site.written as JsonMap[], entry, this.seen as JsonMap[]);
    return isSameJson(next, this.site.written) ? null : this.send(next);
  }

  /** The owner's other changes go on from there, or from where they began if somebody else has changed the list, too. */
  entryTakenBySite(saved: Version): void {
    const { isOvertaken, beginning, restoredFrom } = this;
    this.takenBySite(saved);
    if (!this.isChanged) return;
    if (isOvertaken) this.beginning = beginning;
    this.restoredFrom = restoredFrom;
  }

  /** In place of the owner's changes. */
  showSite(content = this.readWritten(parseDesign(jsonText(this.site.written)))): void {
    this.show(content);
    this.beginning = null;
    this.untouched = this.write();
    this.seen = this.untouched;
    this.isLoaded = true;
    this.isChanged = false;
    this.restoredFrom = null;
  }

  /** Its name will be needed with the first change. */
  private hold(site: Version) {
    this.site = site;
    inIdleTime(site.prepare());
  }

  private show(next: Content) {
    const { type, show } = this.kind;
    runInAction(() => {
      type.renew!(this.content, next);
      show?.(this.content);
    });
  }
}

/** A new one comes last, or before those that follow it in the owner's list: then that has no other order to be saved. */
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
