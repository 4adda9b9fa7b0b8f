import { observable, runInAction } from 'mobx';
import { isSameJson, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import type { DocumentKey, DraftStore } from './DraftStore';
import { documentKinds, kindOf } from './documentKinds';
import { type DocumentKind, type Draft, nameOf, SavedDocument } from './SavedDocument';

// biome-ignore lint/suspicious/noExplicitAny: each holds what its kind says
type AnyDocument = SavedDocument<any>;

const optionsIn = ({ kind: { entryOption }, content }: AnyDocument, entries = content) =>
  new Set<string>(entryOption && entries.map(({ id }: { id: number }) => entryOption + id));

/** Entries of a list that the site's doesn't have. */
function newIn(list: AnyDocument): string[] {
  const onSite = optionsIn(list, list.onSite);
  return [...optionsIn(list)].filter((option) => !onSite.has(option));
}

function hasOnlyNew(list: AnyDocument): boolean {
  const onSite = optionsIn(list, list.onSite);
  const known = (list.write() as JsonMap[]).filter(({ id }) => onSite.has(list.kind.entryOption! + id));
  return isSameJson(known, list.onSite);
}

const entryOf = (list: AnyDocument, option: string) =>
  (list.write() as JsonMap[]).find(({ id }) => list.kind.entryOption! + id === option)!;

/** The app of a site, or that of one of its vendors: all documents of it that were opened. */
export class Design {
  private readonly documents = new Map<string, AnyDocument>();
  /** Followed by views. Others ask for a document while they are drawn, when nothing may change for these. */
  private readonly loaded = observable.set<AnyDocument>([], { deep: false });
  readonly homePage = this.document(documentKinds.homePage);
  readonly appSettings = this.document(documentKinds.appSettings);
  /** To be waited for before a document is received, which takes its draft over. */
  readonly draftsLoaded: Promise<void>;
  /** Drafts of documents that weren't loaded since this design was opened. */
  private readonly earlierDrafts = observable.map<string, Draft>([], { deep: false });
  private saveQueue: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly draftStore: DraftStore,
    readonly site = '',
    /** Who designs, and whose app, where that isn't the shop itself: as each request says it. */
    readonly vendor = '',
  ) {
    this.draftsLoaded = draftStore.claim(site, vendor).then((earlier) => {
      this.earlierDrafts.replace(earlier);
    });
  }

  /** Always the same one for an option, with all that was changed in it. */
  document<Content>(kind: DocumentKind<Content>): SavedDocument<Content> {
    const known = this.documents.get(kind.option) ?? new SavedDocument(kind);
    this.documents.set(kind.option, known);
    return known;
  }

  /** The one that holds it. */
  documentOf(content: object): AnyDocument | undefined {
    return [...this.documents.values()].find((document) => document.content === content);
  }

  has(document: AnyDocument): boolean {
    return this.documents.get(document.kind.option) === document;
  }

  /**
   * The site's version has come. A draft of an earlier time is laid over it. Gives whether the owner sees something
   * new.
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

  /** Finds unsaved changes in all documents, and keeps them on this device. */
  detectChanges(): void {
    for (const document of this.documents.values()) if (document.detectChanges()) this.storeDraft(document);
  }

  storeDrafts(): void {
    for (const document of this.dirtyDocuments) this.storeDraft(document);
  }

  /** Keeps the document's unsaved changes on this device, or takes its draft away where there are none. */
  storeDraft(document: AnyDocument): void {
    const { kind, draft } = document;
    if (draft && kind.entryOption && hasOnlyNew(document))
      draft.added = Object.fromEntries(newIn(document).map((option) => [option, jsonText(entryOf(document, option))]));
    if (!kind.isSecret) this.draftStore.put([this.site, this.vendor, kind.option], draft);
    if (kind.entryOption) this.storeDraftsOfEntries(document);
  }

  /** The draft of a list's entry goes with it when the owner deletes it, and comes back with it. */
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

  /** Those that name further documents. */
  private get lists() {
    return [...this.loaded].filter(({ kind }) => kind.entryOption);
  }

  /**
   * Shows what the site holds. Where another draft is left, as from a second window, it comes next.
   * The function that this gives brings the discarded changes back.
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

  /** Changes that were made since then come next, as the draft of another window does. */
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

  /** Runs a save after those that wait already, with what the document holds by then. */
  enqueueSave<Result>(document: AnyDocument, save: () => Promise<Result>): Promise<Result> {
    document.pendingSaves++;
    const result = this.saveQueue.then(save).finally(() => {
      document.pendingSaves--;
    });
    this.saveQueue = result.catch(() => {});
    return result;
  }

  /** Whether the app lacks something of a document. */
  hasChanges({ option }: { option: string }): boolean {
    return this.unsaved.has(option);
  }

  /** The same for all entries of a list, too. */
  hasChangesWithin({ option, entryOption }: { option: string; entryOption?: string }): boolean {
    return this.hasChanges({ option }) || (!!entryOption && [...this.unsaved].some((it) => it.startsWith(entryOption)));
  }

  /** Documents that the app lacks, or that it has otherwise, by their option. Also those that weren't opened yet. */
  private get unsaved(): Set<string> {
    const earlier = [...this.earlierDrafts]
      .flatMap(([option, { added }]) => [option, ...Object.keys(added ?? {})])
      .filter((option) => !this.isDeleted(option));
    return new Set([...this.dirtyDocuments.map(({ kind }) => kind.option), ...this.lists.flatMap(newIn), ...earlier]);
  }

  /**
   * What it takes to bring the app all that it lacks, but for what is on its way. Pages come before their list, which isn't
   * needed where it only has new ones.
   */
  get kindsToSave(): DocumentKind<unknown>[] {
    const needed = [...this.unsaved].flatMap((option) => {
      if (this.earlierDrafts.get(option)?.added) return [];
      const document = this.documents.get(option);
      if (!document) return kindOf(option, this.lastKnown(option)) ?? [];
      const isNeeded = document.pendingSaves === 0 && !(this.lists.includes(document) && hasOnlyNew(document));
      return isNeeded ? document.kind : [];
    });
    return needed.sort((one, other) => Number('entryOption' in one) - Number('entryOption' in other));
  }

  /** Of a document that wasn't opened yet: what was kept of it, or what its list tells. */
  private lastKnown(option: string): unknown {
    const list = this.listOf(option);
    const ofLists = [...this.earlierDrafts.values()].map(({ added }) => added?.[option]);
    const text = this.earlierDrafts.get(option)?.text ?? ofLists.find(Boolean);
    return text ? parseDesign(text) : list && entryOf(list, option);
  }

  /** In words for the owner: all that isn't saved, and isn't being saved either. */
  get unsavedNames(): string[] {
    const namesOf = (kind: DocumentKind<unknown>) => this.documents.get(kind.option)?.changedParts ?? nameOf(kind);
    return [...new Set(this.kindsToSave.flatMap(namesOf))];
  }

  /** All that was loaded, but for what the owner has deleted since. */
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
