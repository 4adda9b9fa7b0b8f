import { makeObservable, observable, observableRef, runInAction } from 'mobx';
import { inIdleTime } from '../../platform/inIdleTime';
import { isBlankValue } from '../fields';
import { addGoods, blocksIn, takeGoods } from '../goods';
import { isSameJson, type Json, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import { changedParts, partAt } from './changedParts';
import { type DocumentKind, nameOf, type SaveStage } from './DocumentKind';
import { type Draft, readBeside, textBeside } from './draft';
import { mergeVersions, newerTitle, type Place, type Resolution } from './mergeVersions';
import { isSameVersion } from './sameVersion';

// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
export type AnyDocument = SavedDocument<any>;

/**
 * Something that the owner edits and the site stores, such as the home page, the theme or a menu. Screens edit
 * `content` in place.
 *
 * Three versions tell whose work is whose: the owner's, the site's, and the one that is expected on the site as long as
 * nobody else saves. Where the owner's differs from the expected one, the owner has changed something; where the site's
 * does, somebody else has. Each load keeps both, and only what was loaded counts as saved.
 */
export class SavedDocument<Content = unknown> {
  /**
   * Always the same object, and so are its parts where possible, so that open editors keep working when a new version
   * arrives.
   */
  readonly content: Content;
  /** The content as it would have been saved when `detectChanges` last found something new. */
  own: Json = null;
  /** The site's version, as it was last loaded. */
  site: Json = null;
  /** What the owner's changes begin with. Other versions follow which the site may hold in its place. */
  private expected: readonly Json[] = [];
  /** What was sent since the last load, and may or may not have reached the site. */
  private sent: readonly Json[] = [];
  /**
   * What the site held before the last saves. A colleague who had loaded the document then may save over them without
   * knowing it, since sites store whatever comes last. Whoever saves forgets this after some seconds, because what the
   * site holds from then on is meant.
   */
  replaced: readonly Json[] = [];

  isLoaded = false;
  /** Whether there are unsaved changes, as of the last `detectChanges` or in a draft that waits. */
  isDirty = false;
  /** Whether these are changes from an earlier visit that the owner has neither kept nor discarded yet. */
  isRestored = false;
  /** What messages call the things that the owner and somebody else have both changed. `resolve` ends this conflict. */
  contested: string[] = [];
  /** How many saves are under way or wait for their turn. */
  pendingSaves = 0;
  /** Why the newest version couldn't be loaded. */
  loadProblem: Error | null = null;

  /** The site's last answer, with the products, posts and stores that blocks show. Undefined if it had nothing. */
  private answer: unknown;
  /**
   * When the site was asked for that answer, or has answered the last save: what was asked earlier is out of date.
   * Infinite during a save.
   */
  askedAt = 0;
  /** The host's revision at that time. With it the host notices later saves. */
  revision = 0;
  /** When the owner has made the last change. 0 if there is none since the site's version was shown. */
  changedAt = 0;
  /** A draft from an earlier visit. It is restored once the site's version is loaded. */
  private waiting: Draft | null = null;

  constructor(readonly kind: DocumentKind<Content>) {
    const { type } = kind;
    const content = type.read(undefined);
    this.content = type.watch?.(content) ?? content;
    makeObservable(this, {
      isLoaded: observable,
      isDirty: observable,
      isRestored: observable,
      pendingSaves: observable,
      loadProblem: observableRef,
      site: observableRef,
      own: observableRef,
    });
  }

  get name(): string {
    return nameOf(this.kind, this.content);
  }

  /** The owner's names for the changed parts, one for each changed setting, so a name may come twice. */
  get changedParts(): string[] {
    if (this.waiting?.names) return this.waiting.names;
    const parts = this.isDirty ? changedParts(this.kind, this.expected[0] ?? {}, this.own) : [];
    return parts.length > 0 ? parts.map((part) => part ?? this.name) : [this.name];
  }

  // What the owner does

  /** The content as JSON. What is sent may have more, such as the theme that a page has only followed so far. */
  write(stage: SaveStage = 'unsaved'): Json {
    this.kind.fromEditor?.(this.content, stage);
    return this.kind.type.write(this.content) ?? null;
  }

  /** Updates `isDirty`. Returns whether anything has changed since the last call. */
  detectChanges(changedAt = Date.now()): boolean {
    if (!this.isLoaded) return false;
    const now = this.write();
    if (isSameJson(now, this.own)) return false;
    this.changedAt = changedAt;
    this.own = now;
    this.compare();
    return true;
  }

  private get isChanged(): boolean {
    return !isSameVersion(this.own, this.expected[0]);
  }

  private compare() {
    this.isDirty = this.sent.length > 0 || this.hasConflict || this.isChanged;
    this.isRestored &&= this.isDirty;
  }

  get draft(): Draft | null {
    if (!this.isDirty || this.waiting) return this.waiting;
    const { own, expected, sent, changedAt: at } = this;
    return { text: jsonText(own), expected: [...expected, ...sent].map((version) => textBeside(own, version)), at };
  }

  /** Brings back a stored draft, unless the document already has unsaved changes. */
  restoreDraft(draft: Draft): void {
    const { text, expected = [], at } = draft;
    if (!this.isLoaded) {
      this.waiting = draft;
      this.own = parseDesign(text) as Json;
      this.isDirty = true;
      return;
    }
    if (this.isChanged) return;
    this.show(this.read(text));
    this.own = this.write();
    this.expected = expected.map((version) => readBeside(this.own, version));
    this.merge();
    // What the site has lost meanwhile is the owner's to decide, even if they haven't changed it.
    this.isRestored = this.isDirty && (at > 0 || this.hasConflict);
    this.changedAt = at;
  }

  /**
   * Replaces the content with the site's version. Unsaved changes are dropped. If the site may have taken them, the
   * content still counts as unsaved.
   */
  resetToSite(content = this.read(jsonText(this.site))): void {
    this.show(content);
    this.own = this.write();
    this.expected = [this.own, this.site];
    this.isLoaded = true;
    this.isRestored = false;
    this.changedAt = 0;
    this.contested = [];
    this.compare();
  }

  // What the site says

  /**
   * Takes over the site's answer, and applies the owner's unsaved changes to it. Returns whether the site's version was
   * new and is now shown.
   */
  receive(answer: unknown, askedAt: number): boolean {
    if (askedAt < this.askedAt) return false;
    this.detectChanges();
    this.askedAt = askedAt;
    // A page that somebody has deleted is missing in the list of pages. Only a list can have been emptied.
    if (this.isEmptiedBy(answer) && !Array.isArray(this.site)) return false;
    const { type, toEditor } = this.kind;
    const stored = isNothing(answer) ? undefined : answer;
    const content = type.read(stored);
    const site = type.write(content) ?? null;
    const isNew = !this.isLoaded || !isSameVersion(site, this.site);
    this.site = site;
    this.answer = stored;
    this.expected = [...this.expected, ...this.sent];
    this.sent = [];
    // Writes the texts in idle time, because the first draft needs them.
    inIdleTime(writeEntries(site));
    if (this.isLoaded && (this.isDirty || this.isEmptied || this.replaced.length > 0)) {
      this.merge();
      // After a save the site sends the products that it has chosen for the new blocks.
      takeGoods(blocksIn(this.content), blocksIn(content));
      return false;
    }
    // If nothing is new, a theme in its store stays untouched: it has settings that the site doesn't store.
    if (isNew || !toEditor) this.resetToSite(content);
    const { waiting } = this;
    this.waiting = null;
    if (waiting) this.restoreDraft(waiting);
    return isNew;
  }

  /** Whether the site says that a list is empty, although nobody has emptied it here. The owner decides what counts. */
  get isEmptied(): boolean {
    return isNothing(this.site) && this.expected.length > 0 && ![this.own, ...this.ownDoing].some(isNothing);
  }

  /** Whether the site holds anything of the document, as far as it is known. */
  get isStored(): boolean {
    return this.answer !== undefined;
  }

  /** Whether the site answers with nothing although it has held something, and the owner hasn't emptied it. */
  isEmptiedBy(answer: unknown): boolean {
    return isNothing(answer) && this.isStored && !isNothing(this.own);
  }

  /** What the site may hold without another person's doing. */
  private get ownDoing(): readonly Json[] {
    return [...this.expected, ...this.sent, ...this.replaced];
  }

  /** Applies the owner's changes to the site's version, unless both have changed the same. */
  private merge() {
    this.contested = [];
    const merged = this.merged('own', this.contested);
    if (this.hasConflict) this.compare();
    else this.take(merged);
  }

  /** Both versions in one. Where both have changed the same, `preferred` stays, and its name is added to `contested`. */
  private merged(preferred: Resolution, contested: string[] = []): Json {
    const { own, site, kind, ownDoing: expected } = this;
    const decide = ({ keys, title, newer }: Place) => {
      const name = title ? `“${title}”` : `the ${partAt(kind, keys) ?? this.name}`;
      const other = title ? newer : newerTitle({ own, site, expected });
      contested.push(other ? `${name} (newer: “${other}”)` : name);
      return preferred;
    };
    if (this.isEmptied && decide({ keys: '' }) === 'own') return own;
    // What a list says of a page is settled with the page itself. Only the order is the list's own.
    const decideInList = ({ keys }: Place) => (keys ? 'site' : preferred);
    return mergeVersions({ own, site, expected }, kind.entryOption ? decideInList : decide)!;
  }

  private take(merged: Json) {
    if (!isSameJson(merged, this.own)) this.replace(merged);
    this.own = this.write();
    this.expected = [this.site];
    this.compare();
  }

  /** The owner and somebody else have changed the same. */
  get hasConflict(): boolean {
    return this.contested.length > 0;
  }

  /** Ends a conflict. Returns a function that brings back, as unsaved changes, what was dropped. */
  resolve(resolution: Resolution): () => void {
    this.detectChanges();
    const versions = { own: this.merged('own'), site: this.merged('site') };
    this.contested = [];
    this.take(versions[resolution]);
    const { own: taken } = this;
    const dropped = versions[resolution === 'own' ? 'site' : 'own'];
    // Brings back what was dropped, and keeps what was changed since.
    return () => this.replace(mergeVersions({ own: this.write(), site: dropped, expected: [taken] }, () => 'site')!);
  }

  // Saving

  /** Returns a function that gives what the site should hold from now on: `own`, with what others change meanwhile. */
  wanted(own = this.write('sent')): () => Json {
    // A colleague who saves late may replace several saves at once.
    const expected = [this.site, ...this.replaced];
    return () => mergeVersions({ own, site: this.site, expected }, () => 'site')!;
  }

  /** Call this before a version is sent, and the returned function when the answer has come or won't come any more. */
  beginSave(sent: Json): (isTaken: boolean) => void {
    this.sent = [...this.sent, sent];
    this.askedAt = Number.POSITIVE_INFINITY;
    this.compare();
    return (isTaken) => {
      this.askedAt = performance.now();
      if (!isTaken) return;
      this.kind.fromEditor?.(this.content, 'saved');
      this.site = sent;
      this.answer = isNothing(sent) ? undefined : (this.answer ?? sent);
      this.replaced = this.ownDoing;
      this.expected = [sent];
      this.sent = [];
      this.compare();
    };
  }

  // Showing a version

  /** Replaces the content with this version of it. */
  replace(version: Json): void {
    this.show(this.read(jsonText(version)));
  }

  private read(text: string): Content {
    const stored = parseDesign(text);
    addGoods(stored, this.answer);
    return this.kind.type.read(stored);
  }

  private show(next: Content) {
    const { type, toEditor } = this.kind;
    runInAction(() => {
      type.reconcile!(this.content, next);
      toEditor?.(this.content);
    });
  }
}

/** Writes a long list entry by entry. */
function* writeEntries(version: Json) {
  if (Array.isArray(version)) for (const entry of version) yield jsonText(entry);
}

/** For a document that was never saved, sites answer with false or with an empty text, list or object. */
const isNothing = (answer: unknown) =>
  isBlankValue(answer) || (typeof answer === 'object' && Object.keys(answer!).length === 0);
