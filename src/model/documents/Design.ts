import { observable, runInAction } from 'mobx';
import { isSameJson, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import type { DocumentKey, DraftStore } from './DraftStore';
import { documentKinds, kindOf } from './documentKinds';
import { type DocumentKind, type Draft, nameOf, SavedDocument } from './SavedDocument';

// biome-ignore lint/suspicious/noExplicitAny: each document has its own type of content
type AnyDocument = SavedDocument<any>;

const optionsIn = ({ kind: { entryOption }, content }: AnyDocument, entries = content) =>
  new Set<string>(entryOption && entries.map(({ id }: { id: number }) => entryOption + id));

/** The options of entries that the owner has added to a list and the site's list doesn't have yet. */
function addedOptions(list: AnyDocument): string[] {
  const savedOptions = optionsIn(list, list.savedJson);
  return [...optionsIn(list)].filter((option) => !savedOptions.has(option));
}

function hasOnlyAdditions(list: AnyDocument): boolean {
  const savedOptions = optionsIn(list, list.savedJson);
  const known = (list.write() as JsonMap[]).filter(({ id }) => savedOptions.has(list.kind.entryOption! + id));
  return isSameJson(known, list.savedJson);
}

const entryOf = (list: AnyDocument, option: string) =>
  (list.write() as JsonMap[]).find(({ id }) => list.kind.entryOption! + id === option)!;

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
  receive(document: AnyDocument, stored: unknown, revision: number): boolean {
    const { option } = document.kind;
    const isNew = document.receive(stored, revision);
    const earlier = this.earlierDrafts.get(option);
    if (earlier) document.restoreDraft(earlier);
    this.earlierDrafts.delete(option);
    this.loaded.add(document);
    this.storeDraft(document);
    return isNew;
  }

  /** Looks for unsaved changes in all documents, and stores them in this browser. */
  detectChanges(): void {
    for (const document of this.documents.values()) if (document.detectChanges()) this.storeDraft(document);
  }

  storeDrafts(): void {
    for (const document of this.dirtyDocuments) this.storeDraft(document);
  }

  /** Stores the document's unsaved changes in this browser, or deletes its draft if there are none. */
  storeDraft(document: AnyDocument): void {
    const { kind, draft } = document;
    if (draft && kind.entryOption && hasOnlyAdditions(document))
      draft.added = Object.fromEntries(
        addedOptions(document).map((option) => [option, jsonText(entryOf(document, option))]),
      );
    if (!kind.isSecret) this.draftStore.put([this.site, this.vendor, kind.option], draft);
    if (kind.entryOption) this.storeDraftsOfEntries(document);
  }

  /**
   * Deletes the drafts of pages that the owner has deleted from their list, and stores them again if the pages come
   * back.
   */
  private storeDraftsOfEntries(list: AnyDocument) {
    const listed = optionsIn(list);
    for (const option of new Set([...this.documents.keys(), ...this.earlierDrafts.keys()])) {
      if (!option.startsWith(list.kind.entryOption!)) continue;
      const draft = this.documents.get(option)?.draft ?? this.earlierDrafts.get(option) ?? null;
      const key: DocumentKey = [this.site, this.vendor, option];
      if (listed.has(option)) this.draftStore.put(key, draft);
      else if (list.isDirty) this.draftStore.put(key, null);
    }
  }

  private isDeleted(option: string): boolean {
    const list = this.listOf(option);
    return list !== undefined && !optionsIn(list).has(option);
  }

  private listOf(option: string) {
    return this.lists.find(({ kind }) => option.startsWith(kind.entryOption!));
  }

  /** The loaded lists whose entries are documents themselves, such as the list of pages. */
  private get lists() {
    return [...this.loaded].filter(({ kind }) => kind.entryOption);
  }

  /**
   * Goes back to the site's version, or to the next older draft if another window has left one. The returned function
   * restores the discarded changes.
   */
  async discardChanges(document: AnyDocument): Promise<() => void> {
    const { option } = document.kind;
    const { draft, restoredFrom } = document;
    document.resetToSite();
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
    if (document.draft)
      this.draftStore.put([this.site, this.vendor, document.kind.option], document.draft, String(Math.random()));
    runInAction(() => {
      document.resetToSite();
      document.restoreDraft(draft);
    });
    this.storeDraft(document);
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
    const earlier = [...this.earlierDrafts]
      .flatMap(([option, { added }]) => [option, ...Object.keys(added ?? {})])
      .filter((option) => !this.isDeleted(option));
    return new Set([
      ...this.dirtyDocuments.map(({ kind }) => kind.option),
      ...this.lists.flatMap(addedOptions),
      ...earlier,
    ]);
  }

  /**
   * The documents to save until the site has all changes, except those being saved now. Pages come before their list,
   * because saving a new page adds it there.
   */
  get kindsToSave(): DocumentKind<unknown>[] {
    const needed = [...this.unsaved].flatMap((option) => {
      if (this.earlierDrafts.get(option)?.added) return [];
      const document = this.documents.get(option);
      if (!document) return kindOf(option, this.lastKnown(option)) ?? [];
      const isNeeded = document.pendingSaves === 0 && !(this.lists.includes(document) && hasOnlyAdditions(document));
      return isNeeded ? document.kind : [];
    });
    return needed.sort((one, other) => Number('entryOption' in one) - Number('entryOption' in other));
  }

  /** What is known of a document that wasn't opened yet: its stored draft, or its entry in a list. */
  private lastKnown(option: string): unknown {
    const list = this.listOf(option);
    const ofLists = [...this.earlierDrafts.values()].map(({ added }) => added?.[option]);
    const text = this.earlierDrafts.get(option)?.text ?? ofLists.find(Boolean);
    return text ? parseDesign(text) : list && entryOf(list, option);
  }

  /** Names, for the owner, of everything that is neither saved nor being saved. */
  get unsavedNames(): string[] {
    const namesOf = (kind: DocumentKind<unknown>) => this.documents.get(kind.option)?.changedParts ?? nameOf(kind);
    return [...new Set(this.kindsToSave.flatMap(namesOf))];
  }

  /** All loaded documents except those that the owner has deleted from their list. */
  get loadedDocuments() {
    return [...this.loaded].filter((document) => !this.isDeleted(document.kind.option));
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
