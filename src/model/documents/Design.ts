import { observable, runInAction } from 'mobx';
import type { Json, JsonMap } from '../json';
import { parseDesign } from '../parseDesign';
import { combineUndos } from '../undo';
import { type DocumentKind, type EditKind, nameOf } from './DocumentKind';
import type { DocumentKey, DraftStore } from './DraftStore';
import { documentKinds, kindOf } from './documentKinds';
import type { Draft } from './draft';
import { PageLists } from './PageLists';
import { type AnyDocument, SavedDocument } from './SavedDocument';
import { isSameVersion } from './sameVersion';

/** The design of a shop's app or of one vendor's app, with all its documents that were opened so far. */
export class Design {
  private readonly documents = new Map<string, AnyDocument>();
  /**
   * The documents that are loaded or have a draft. Observed by views: `documents` can't be, because views add documents
   * to it while they render.
   */
  private readonly held = observable.set<AnyDocument>([], { deep: false });
  readonly lists = new PageLists(this.held, (list) => this.storeDraft(list));
  /** Await this before calling `receive`, which restores the document's draft. */
  readonly draftsLoaded: Promise<void>;
  private saveQueue: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly draftStore: DraftStore,
    readonly site = '',
    /** The id of the vendor whose app this is. Empty for the shop's own app. */
    readonly vendor = '',
    private readonly edit: EditKind = (kind) => kind,
  ) {
    this.draftsLoaded = draftStore.claim(site, vendor).then((drafts) => {
      for (const [option, draft] of drafts) {
        const kind = kindOf(option, parseDesign(draft.text));
        if (!kind) continue;
        const document = this.document(kind);
        document.restoreDraft(draft);
        this.held.add(document);
      }
    });
  }

  /** Returns the document with this option. It is created once, so unsaved changes stay in it. */
  document<Content>(kind: DocumentKind<Content>): SavedDocument<Content> {
    const known = this.documents.get(kind.option) ?? new SavedDocument(this.edit(kind, this));
    this.documents.set(kind.option, known);
    return known;
  }

  get homePage() {
    return this.document(documentKinds.homePage);
  }

  get appSettings() {
    return this.document(documentKinds.appSettings);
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
    const edited = this.lists.editedPagesOf(document).filter(({ kind }) => this.lists.has(kind));
    const isNew = document.receive(stored, askedAt);
    this.held.add(document);
    // Another person may have deleted or renamed pages that are edited here.
    for (const page of edited) this.lists.update(page);
    this.storeDraft(document);
    return isNew;
  }

  // Drafts in this browser

  /** Looks for unsaved changes in all documents, and stores them in this browser. */
  detectChanges(): void {
    const changed = [...this.documents.values()].filter((document) => document.detectChanges());
    for (const document of changed) {
      // An editor may still be open for a page that another person has deleted, but the owner may also have deleted it.
      const isDeleted = changed.includes(this.lists.listOf(document.kind)!);
      if (this.lists.has(document.kind) || (document.isDirty && !isDeleted)) this.lists.update(document);
      this.storeDraft(document);
    }
  }

  /** Stores the document's unsaved changes in this browser, or deletes its draft if there are none. */
  storeDraft(document: AnyDocument): void {
    const { kind, isLoaded } = document;
    // Until a document is loaded, its draft from an earlier visit waits. Passwords are never stored.
    if (!isLoaded || kind.isSecret) return;
    // The changes in a page go with it when the owner deletes it, and come back with it.
    for (const { kind, draft } of [document, ...this.lists.editedPagesOf(document)])
      this.draftStore.put(
        this.keyOf(kind),
        draft && this.lists.has(kind) ? { ...draft, names: this.namesOf(kind) } : null,
      );
  }

  private keyOf({ option }: DocumentKind<unknown>): DocumentKey {
    return [this.site, this.vendor, option];
  }

  // Discarding and saving

  /**
   * Goes back to the site's versions, or to the next older drafts if other windows have left some. The returned function
   * restores the discarded changes.
   */
  async discardAll(documents: readonly AnyDocument[]): Promise<() => void> {
    this.detectChanges();
    // Lists come first, since a discarded page takes its new entry or title out of its list.
    const sorted = documents.toSorted((one, other) => Number(!!one.kind.list) - Number(!!other.kind.list));
    const left = await Promise.all(sorted.map((document) => this.takeNextDraft(document)));
    return combineUndos(sorted.map((document, index) => this.discardChanges(document, left[index])));
  }

  private async takeNextDraft({ kind, isRestored }: AnyDocument): Promise<Draft | undefined> {
    if (!isRestored) return undefined;
    await this.draftStore.put(this.keyOf(kind), null);
    return (await this.draftStore.claim(...this.keyOf(kind))).get(kind.option);
  }

  private discardChanges(document: AnyDocument, older: Draft | undefined): () => void {
    const { draft, own } = document;
    document.resetToSite();
    this.lists.reset(document, own);
    if (older) document.restoreDraft(older);
    this.storeDraft(document);
    return () => draft && this.undoDiscard(document, draft);
  }

  /**
   * Restores a discarded draft. Newer changes are stored as if by another window, and come back once this draft is
   * discarded.
   */
  private undoDiscard(document: AnyDocument, draft: Draft) {
    document.detectChanges();
    const { kind, draft: newer } = document;
    if (newer?.at) this.draftStore.putAll([[[...this.keyOf(kind), `${Math.random()}`], newer]]).catch(console.error);
    runInAction(() => {
      document.resetToSite();
      document.restoreDraft(draft);
    });
    this.lists.update(document);
    this.storeDraft(document);
  }

  /** Runs saves one after the other: `save` is called once all earlier ones have ended. */
  enqueueSave<Result>(document: AnyDocument, save: () => Promise<Result>): Promise<Result> {
    const result = this.whileSaving([document], () => this.saveQueue.then(save));
    this.saveQueue = result.catch(() => {});
    return result;
  }

  /** Lets these documents count as being saved until the work is done. */
  async whileSaving<Result>(documents: readonly AnyDocument[], work: () => Promise<Result>): Promise<Result> {
    for (const document of documents) document.pendingSaves++;
    return work().finally(() => {
      for (const document of documents) document.pendingSaves--;
    });
  }

  get isSaving(): boolean {
    return [...this.held].some(({ pendingSaves }) => pendingSaves > 0);
  }

  // What isn't on the site yet

  /** Whether the document has changes that aren't on the site yet. */
  hasChanges({ option }: { option: string }): boolean {
    return this.unsaved.has(option);
  }

  /** Like `hasChanges`, but for a list also true if one of its pages has changes. */
  hasChangesWithin({ option }: { option: string }): boolean {
    return [...this.unsaved.values()].some((kind) => kind.option === option || kind.list?.option === option);
  }

  /** The documents with changes that aren't on the site yet, by their options. */
  private get unsaved(): Map<string, DocumentKind<unknown>> {
    const kinds = [...this.lists.unlistedPages(), ...this.dirtyDocuments.map(({ kind }) => kind)];
    return new Map(kinds.map((kind) => [kind.option, kind]));
  }

  /**
   * The documents to save until the site has all changes, except those being saved now. Pages come before their list,
   * because saving a new page adds it there.
   */
  get kindsToSave(): DocumentKind<unknown>[] {
    const needed = [...this.unsaved.values()].filter(({ option }) => !this.documents.get(option)?.pendingSaves);
    return needed.sort((one, other) => Number('entryOption' in one) - Number('entryOption' in other));
  }

  /** Names, for the owner, of everything that is neither saved nor being saved. */
  get unsavedNames(): string[] {
    return [...new Set(this.kindsToSave.flatMap((kind) => this.namesOf(kind)))];
  }

  /** What messages call a document's changes. A list in which only pages are new or renamed goes by their names. */
  namesOf(kind: DocumentKind<unknown>): string[] {
    const document = this.documents.get(kind.option);
    if (!document) return [nameOf(kind)];
    const unlisted = this.lists.unlistedPages([document]);
    if (unlisted.length === 0) return document.changedParts;
    const options = unlisted.map(({ option }) => option);
    const others = (pages: Json) => (pages as JsonMap[]).filter(({ id }) => !options.includes(kind.entryOption! + id));
    const names = unlisted.flatMap((page) => this.namesOf(page));
    return isSameVersion(others(document.own), others(document.site)) ? names : [...names, document.name];
  }

  /** All loaded documents except those that the owner has deleted from their list. */
  get loadedDocuments() {
    return [...this.held].filter(({ isLoaded, kind }) => isLoaded && this.lists.has(kind));
  }

  get dirtyDocuments() {
    return [...this.held].filter(({ isDirty, kind }) => isDirty && this.lists.has(kind));
  }

  get restoredDocuments() {
    return this.dirtyDocuments.filter(({ isRestored }) => isRestored);
  }

  /** Documents whose unsaved changes can't be kept on this device. */
  get lostOnClose() {
    const isLost = ({ kind }: AnyDocument) => kind.isSecret || !this.draftStore.isPersistent;
    return this.dirtyDocuments.filter((document) => document.isLoaded && isLost(document));
  }
}
