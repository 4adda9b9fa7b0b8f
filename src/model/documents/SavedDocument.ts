import { makeObservable, observable, observableRef } from 'mobx';
import { type Field, isBlankValue, isStoredMap } from '../fields';
import { isSameJson, type Json, jsonText, Real } from '../json';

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
}

/** Changes that outlive their window. */
export interface Changes {
  text: string;
  /** The site's version with which they began. */
  base: string;
}

/**
 * Something that an owner edits and the site keeps, as the home page, the theme or a menu. Its content is edited in place.
 * What becomes of the changes is decided here, in `Design` and in `saveDocument`, never by a screen.
 */
export class SavedDocument<Content = unknown> {
  content: Content;
  isLoaded = false;
  /** Whether there is something to save, as of the last look. */
  isChanged = false;
  /** Changes of an earlier time are back, and the owner hasn't said yet what becomes of them. */
  isRestored = false;
  /** How many saves are under way or wait for their turn. */
  saves = 0;
  /** The host's count of saves when the site's version came. */
  since = 0;

  /** What the site held last, and what tells this version from others. */
  private stored: unknown;
  private version = '';
  /** The version with which the content began. */
  private base = '';
  /** What would have been saved right then. Sites spell the same in many ways. */
  private untouched: Json = null;
  /** What would have been saved at the last look. */
  private seen: Json = null;

  constructor(readonly kind: DocumentKind<Content>) {
    this.content = kind.type.read(undefined);
    makeObservable(this, {
      content: observableRef,
      isLoaded: observable,
      isChanged: observable,
      isRestored: observable,
      saves: observable,
    });
  }

  /** Somebody has saved another version since the owner's changes began. */
  get isOvertaken(): boolean {
    return this.base !== this.version;
  }

  get changes(): Changes | null {
    return this.isChanged ? { text: jsonText(this.seen), base: this.base } : null;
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
    this.isChanged = !isSameJson(now, this.untouched);
    return true;
  }

  /**
   * The site's version has come, for the first time or again. Changes stay, and so do records that are the same: one may be
   * open in an editor. Gives whether the owner sees something new.
   */
  receive(stored: unknown, since: number, kept?: Changes): boolean {
    const { type } = this.kind;
    const content = this.read(stored);
    const version = versionOf(type.write(content), stored);
    const isNew = !this.isLoaded || version !== this.version;
    this.look();
    this.stored = stored;
    this.version = version;
    this.since = since;
    if (isNew && this.isChanged) {
      // A save may have arrived though no answer said so.
      const own = this.write();
      if (version === versionOf(own, own)) this.takenBySite(own);
      return false;
    }
    if (isNew) this.showSite(content);
    if (kept && kept.text !== jsonText(this.untouched)) this.restore(kept);
    return isNew;
  }

  private restore({ text, base }: Changes) {
    this.show(this.kind.type.read(JSON.parse(text)));
    this.base = base;
    this.isRestored = true;
    this.look();
  }

  /** The site holds this now. More may have been changed since. */
  takenBySite(written: Json): void {
    this.stored = written;
    this.version = versionOf(written, written);
    this.base = this.version;
    this.untouched = written;
    this.isChanged = !isSameJson(this.seen, written);
    this.isRestored = false;
  }

  /** In place of the owner's changes. */
  showSite(content = this.read(this.stored)): void {
    this.show(content);
    this.base = this.version;
    this.untouched = this.write();
    this.seen = this.untouched;
    this.isLoaded = true;
    this.isChanged = false;
    this.isRestored = false;
  }

  /** The owner's changes shall replace what the site holds, though they began with another version. */
  insist(): void {
    this.base = this.version;
  }

  private read(stored: unknown): Content {
    return this.kind.type.read(wasNeverSaved(stored) ? undefined : stored);
  }

  private show(next: Content) {
    const { type, show } = this.kind;
    const content = withSameEntries(type, this.content, next);
    this.content = type.watch?.(content) ?? content;
    show?.(this.content);
  }
}

/** Sites say so with false, an empty text, list or object. */
const wasNeverSaved = (stored: unknown) =>
  isBlankValue(stored) || (typeof stored === 'object' && Object.keys(stored!).length === 0);

/** What is stored, without the defaults for the rest: they may differ each time, as the present day does. */
function storedPart(written: Json | undefined, stored: unknown): string {
  let text = '';
  if (Array.isArray(written) && Array.isArray(stored)) {
    for (const [index, item] of written.entries()) text += `${storedPart(item, stored[index])},`;
    return `[${text}]`;
  }
  if (written instanceof Real || !isStoredMap(written) || !isStoredMap(stored)) return jsonText(written ?? null);
  for (const key in written) {
    if (!isBlankValue(stored[key])) text += `${key}:${storedPart(written[key] as Json, stored[key])},`;
  }
  return `{${text}}`;
}

/** Short, since it is kept with all changes. */
function versionOf(written: Json | undefined, stored: unknown): string {
  const text = storedPart(written, stored);
  let [one, other] = [1, 1];
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    one = Math.imul(one ^ code, 0x01000193);
    other = Math.imul(other + code, 0x9e3779b1) ^ (other >>> 15);
  }
  return [text.length, one, other].join(' ');
}

/** In a list, entries that stay as they are stay the same records. Only these know what the site sent along to be shown. */
function withSameEntries<Content>({ write }: Field<Content>, before: Content, next: Content): Content {
  if (!Array.isArray(before) || !Array.isArray(next) || before.length === 0) return next;
  const textOf = (entry: unknown) => jsonText(write([entry] as Content) ?? null);
  const known = new Map(before.map((entry) => [textOf(entry), entry]));
  return next.map((entry) => {
    const text = textOf(entry);
    const same = known.get(text) ?? entry;
    known.delete(text);
    return same;
  }) as Content;
}
