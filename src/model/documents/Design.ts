import { observable, runInAction } from 'mobx';
import type { Json, JsonMap } from '../json';
import { parseDesign } from '../parseDesign';
import { isUnread } from '../record';
import type { DocumentKey, DraftStore } from './DraftStore';
import { documentKinds, kindOf } from './documentKinds';
import { isSameVersion, withEntry } from './mergeVersions';
import { type DocumentKind, type Draft, nameOf, SavedDocument } from './SavedDocument';

// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
type AnyDocument = SavedDocument<any>;

/** Finds the page with this option among the entries of its list. */
const isEntryOf =
  (option: string, { kind }: AnyDocument) =>
  ({ id }: { id?: unknown }) =>
    kind.entryOption! + id === option;

/** The design of a shop's app or of one vendor's app, with all its documents that were opened so far. */
export class Design {
  private readonly documents = new Map<string, AnyDocument>();
  /** Observed by views. `documents` can't be, because views add documents to it while they render. */
  private readonly loaded = observable.set<AnyDocument>([], { deep: false });
  readonly homePage = this.document(documentKinds.homePage);
  readonly appSettings = this.document(documentKinds.appSettings);
  /** Await this before calling `receive`, which restores the document's draft. */
  readonly draftsLoaded: Promise<void>;
  /** Stored drafts of documents that haven't been loaded since this design was opened. */
  private readonly earlierDrafts = observable.map<string, Draft>([], { deep: false });
  private saveQueue: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly draftStore: DraftStore,
    readonly site = '',
    /** The parameters that name the vendor in each request, such as "vendor=7". Empty for the shop's own app. */
    readonly vendor = '',
  ) {
    this.draftsLoaded = draftStore.claim(site, vendor).then((earlier) => {
      this.earlierDrafts.replace(earlier);
    });
  }

  /** Returns the document with this option. It is created once, so unsaved changes stay in it. */
  document<Content>(kind: DocumentKind<Content>): SavedDocument<Content> {
    const known = this.documents.get(kind.option) ?? new SavedDocument(kind);
    // A page may have been needed before, without its theme.
    if (kind.toEditor && !known.kind.toEditor) known.editAs(kind);
    this.documents.set(kind.option, known);
    return known;
  }

  /** The document whose `content` is this very object. */
  documentOf(content: object): AnyDocument | undefined {
    return [...this.documents.values()].find((document) => document.content === content);
  }

  has(document: AnyDocument): boolean {
    return this.documents.get(document.kind.option) === document;
  }

  /**
   * Takes over the version that the site sent, and restores a stored draft on top of it. Returns whether that version
   * was new and is now shown.
   */
  receive(document: AnyDocument, stored: unknown, askedAt: number): boolean {
    const { option } = document.kind;
    const edited = this.editedPagesOf(document).filter((page) => this.isListed(page));
    const isNew = document.receive(stored, askedAt);
    const earlier = this.earlierDrafts.get(option);
    if (earlier) document.restoreDraft(earlier);
    this.earlierDrafts.delete(option);
    this.loaded.add(document);
    // Another person may have deleted or renamed pages that are edited here.
    for (const page of edited) this.updateEntry(page);
    this.storeDraft(document);
    return isNew;
  }

  /** Looks for unsaved changes in all documents, and stores them in this browser. */
  detectChanges(): void {
    const changed = [...this.documents.values()].filter((document) => document.detectChanges());
    for (const document of changed) {
      const { kind, isDirty } = document;
      // An editor may still be open for a page that another person has deleted, but the owner may also have deleted it.
      const isDeleted = !this.isListed(kind.option) && changed.includes(this.listOf(kind.option)!);
      if (isDirty && !isDeleted) this.updateEntry(kind.option);
      this.storeDraft(document);
    }
  }

  storeDrafts(): void {
    for (const document of this.dirtyDocuments) this.storeDraft(document);
  }

  /** Stores the document's unsaved changes in this browser, or deletes its draft if there are none. */
  storeDraft(document: AnyDocument): void {
    const { kind, isLoaded } = document;
    // Until a document is loaded, its draft from an earlier visit waits. Passwords are never stored.
    if (!isLoaded || kind.isSecret) return;
    // The changes in a page go with it when the owner deletes it, and come back with it.
    for (const option of [kind.option, ...this.editedPagesOf(document)])
      this.draftStore.put(this.keyOf(option), this.isListed(option) ? this.draftOf(option) : null);
  }

  private keyOf(option: string): DocumentKey {
    return [this.site, this.vendor, option];
  }

  private draftOf(option: string): Draft | null {
    const document = this.documents.get(option);
    const draft = document?.draft;
    return draft ? { ...draft, names: this.namesOf(document!.kind) } : (this.earlierDrafts.get(option) ?? null);
  }

  /** The options of a list's pages that are unsaved or being saved, even if the list doesn't have them any more. */
  private editedPagesOf({ kind: { entryOption } }: AnyDocument): string[] {
    if (!entryOption) return [];
    const edited = [...this.loaded].filter(({ isDirty, pendingSaves }) => isDirty || pendingSaves > 0);
    const dirty = edited.map(({ kind }) => kind.option);
    return [...dirty, ...this.earlierDrafts.keys()].filter((option) => option.startsWith(entryOption));
  }

  /** The pages in a list whose entries the site's list lacks, or has otherwise. They aren't saved yet. */
  private unlistedPagesIn(list: AnyDocument): DocumentKind<unknown>[] {
    const { entryKind, type } = list.kind;
    if (!entryKind || !list.isLoaded) return [];
    const { own, site } = list;
    const isListed = (entry: Json) => (site as Json[]).some((other) => isSameVersion(entry, other));
    const entries: object[] = type.read((own as Json[]).filter((entry) => !isListed(entry)));
    return entries.filter((entry) => !isUnread(entry)).map((entry) => entryKind(entry));
  }

  private get unlistedPages(): DocumentKind<unknown>[] {
    return this.loadedDocuments.flatMap((document) => this.unlistedPagesIn(document));
  }

  /** The loaded list to which a page belongs. */
  private listOf(option: string): AnyDocument | undefined {
    return [...this.loaded].find(({ kind }) => kind.entryOption && option.startsWith(kind.entryOption));
  }

  /** False for a page that isn't in its list any more. */
  isListed(option: string): boolean {
    const list = this.listOf(option);
    return !list || list.content.some(isEntryOf(option, list));
  }

  /** Repeats a page's title and buttons in the owner's list, and adds the page there if it is missing. */
  updateEntry(option: string): void {
    const list = this.listOf(option);
    if (!list) return;
    const page = this.documents.get(option);
    const written = page?.isLoaded ? page.write() : (parseDesign(this.earlierDrafts.get(option)!.text) as Json);
    list.replace(withEntry(list.write(), list.kind.entryOf!(written as JsonMap)));
    if (list.detectChanges()) this.storeDraft(list);
  }

  /** The page's entry in the site's list. Undefined for a new page. */
  private entryOnSite(option: string): JsonMap | undefined {
    const list = this.listOf(option)!;
    return (list.site as JsonMap[]).find(isEntryOf(option, list));
  }

  /** The pages that the site's lists don't have at all. */
  get newPages(): DocumentKind<unknown>[] {
    return this.unlistedPages.filter(({ option }) => !this.entryOnSite(option));
  }

  /**
   * Goes back to the site's version, or to the next older draft if another window has left one. The returned function
   * restores the discarded changes.
   */
  async discardChanges(document: AnyDocument): Promise<() => void> {
    const { option } = document.kind;
    const { draft, restoredFrom } = document;
    document.resetToSite();
    this.resetEntry(option);
    this.storeDraft(document);
    if (restoredFrom !== null) {
      const left = (await this.draftStore.claim(this.site, this.vendor, option)).get(option);
      this.detectChanges();
      if (left) document.restoreDraft(left);
      this.storeDraft(document);
    }
    return () => draft && this.undoDiscard(document, draft);
  }

  /**
   * Restores a discarded draft. Newer changes are stored as if by another window, and come back once this draft is
   * discarded.
   */
  private undoDiscard(document: AnyDocument, draft: Draft) {
    document.detectChanges();
    if (document.draft) this.draftStore.put(this.keyOf(document.kind.option), document.draft, String(Math.random()));
    runInAction(() => {
      document.resetToSite();
      document.restoreDraft(draft);
    });
    this.updateEntry(document.kind.option);
    this.storeDraft(document);
  }

  /** Lets the owner's list say of a page what the site's does. A new page is dropped. */
  private resetEntry(option: string) {
    const list = this.listOf(option);
    if (!list) return;
    const entry = this.entryOnSite(option);
    const own = list.write() as JsonMap[];
    const isMeant = isEntryOf(option, list);
    list.replace(entry ? withEntry(own, entry) : own.filter((other) => !isMeant(other)));
    if (list.detectChanges()) this.storeDraft(list);
  }

  /** Runs saves one after the other: `save` is called once all earlier ones have ended. */
  enqueueSave<Result>(document: AnyDocument, save: () => Promise<Result>): Promise<Result> {
    document.pendingSaves++;
    const result = this.saveQueue.then(save).finally(() => {
      document.pendingSaves--;
    });
    this.saveQueue = result.catch(() => {});
    return result;
  }

  /** Whether the document has changes that aren't on the site yet. */
  hasChanges({ option }: { option: string }): boolean {
    return this.unsaved.has(option);
  }

  /** Like `hasChanges`, but for a list also true if one of its entries has changes. */
  hasChangesWithin({ option, entryOption }: { option: string; entryOption?: string }): boolean {
    return this.hasChanges({ option }) || (!!entryOption && [...this.unsaved].some((it) => it.startsWith(entryOption)));
  }

  /**
   * The options of all documents with changes that aren't on the site yet, including stored drafts that weren't opened
   * yet.
   */
  private get unsaved(): Set<string> {
    const kinds = [...this.dirtyDocuments.map(({ kind }) => kind), ...this.unlistedPages];
    const earlier = [...this.earlierDrafts.keys()].filter((option) => this.isListed(option));
    return new Set([...kinds.map(({ option }) => option), ...earlier]);
  }

  /**
   * The documents to save until the site has all changes, except those being saved now. Pages come before their list,
   * because saving a new page adds it there.
   */
  get kindsToSave(): DocumentKind<unknown>[] {
    const unlisted = new Map(this.unlistedPages.map((kind) => [kind.option, kind]));
    const needed = [...this.unsaved].flatMap((option) => {
      const { kind = unlisted.get(option), pendingSaves } = this.documents.get(option) ?? {};
      if (pendingSaves) return [];
      return kind ?? kindOf(option, parseDesign(this.earlierDrafts.get(option)!.text)) ?? [];
    });
    return needed.sort((one, other) => Number('entryOption' in one) - Number('entryOption' in other));
  }

  /** Names, for the owner, of everything that is neither saved nor being saved. */
  get unsavedNames(): string[] {
    return [...new Set(this.kindsToSave.flatMap((kind) => this.namesOf(kind)))];
  }

  /** What messages call a document's changes. A list in which only pages are new or renamed goes by their names. */
  namesOf(kind: DocumentKind<unknown>): string[] {
    const document = this.documents.get(kind.option);
    if (!document?.isLoaded) return this.earlierDrafts.get(kind.option)?.names ?? [nameOf(kind)];
    const unlisted = this.unlistedPagesIn(document);
    if (unlisted.length === 0) return document.changedParts;
    const options = unlisted.map(({ option }) => option);
    const others = (pages: Json) => (pages as JsonMap[]).filter(({ id }) => !options.includes(kind.entryOption! + id));
    const names = unlisted.flatMap((page) => this.namesOf(page));
    return isSameVersion(others(document.own), others(document.site)) ? names : [...names, document.name];
  }

  /** All loaded documents except those that the owner has deleted from their list. */
  get loadedDocuments() {
    return [...this.loaded].filter(({ kind }) => this.isListed(kind.option));
  }

  get dirtyDocuments() {
    return this.loadedDocuments.filter(({ isDirty }) => isDirty);
  }

  get restoredDocuments() {
    return this.dirtyDocuments.filter(({ restoredFrom }) => restoredFrom !== null);
  }

  /** Documents whose unsaved changes can't be kept on this device. */
  get lostOnClose() {
    return this.dirtyDocuments.filter(({ kind }) => kind.isSecret || !this.draftStore.isPersistent);
  }
}
