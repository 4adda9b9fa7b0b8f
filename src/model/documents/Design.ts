import { observable, runInAction } from 'mobx';
import { isSameJson, type JsonMap, jsonText } from '../json';
import { parseDesign } from '../parseDesign';
import type { ChangesBox, Place } from './ChangesBox';
import { documentKinds, kindOf } from './documentKinds';
import { type Changes, type DocumentKind, nameOf, SavedDocument } from './SavedDocument';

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
  /** What this browser has kept since an earlier time. To be waited for before a document is received. */
  readonly kept: Promise<void>;
  private readonly earlier = observable.map<string, Changes>([], { deep: false });
  private saveQueue: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly box: ChangesBox,
    readonly site = '',
    /** Who designs, and whose app, where that isn't the shop itself: as each request says it. */
    readonly vendor = '',
  ) {
    this.kept = box.take(site, vendor).then((earlier) => {
      this.earlier.replace(earlier);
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

  /** The site's version has come. Changes of an earlier time are laid over it. Gives whether the owner sees something new. */
  receive(document: AnyDocument, stored: unknown, revision: number): boolean {
    const { option } = document.kind;
    const isNew = document.receive(stored, revision);
    const earlier = this.earlier.get(option);
    if (earlier) document.restore(earlier);
    this.earlier.delete(option);
    this.loaded.add(document);
    this.keep(document);
    return isNew;
  }

  /** Finds unsaved changes in all documents, and keeps them on this device. */
  detectChanges(): void {
    for (const document of this.documents.values()) if (document.detectChanges()) this.keep(document);
  }

  keepAll(): void {
    for (const document of this.dirtyDocuments) this.keep(document);
  }

  keep(document: AnyDocument): void {
    const { kind, changes } = document;
    if (changes && kind.entryOption && hasOnlyNew(document))
      changes.added = Object.fromEntries(
        newIn(document).map((option) => [option, jsonText(entryOf(document, option))]),
      );
    if (!kind.isSecret) this.box.keep([this.site, this.vendor, kind.option], changes);
    if (kind.entryOption) this.keepEntries(document);
  }

  /** What was changed in an entry goes with it when the owner deletes it, and comes back with it. */
  private keepEntries(list: AnyDocument) {
    const listed = optionsIn(list);
    for (const option of new Set([...this.documents.keys(), ...this.earlier.keys()])) {
      if (!option.startsWith(list.kind.entryOption!)) continue;
      const changes = this.documents.get(option)?.changes ?? this.earlier.get(option) ?? null;
      const place: Place = [this.site, this.vendor, option];
      if (listed.has(option)) this.box.keep(place, changes);
      else if (list.isDirty) this.box.keep(place, null);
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
   * Shows what the site holds. Where other changes of an earlier time are left, as from a second window, they come next.
   * What this gives brings the discarded ones back.
   */
  async discardChanges(document: AnyDocument): Promise<() => void> {
    const { option } = document.kind;
    const { changes, restoredFrom } = document;
    document.resetToSite();
    this.keep(document);
    if (restoredFrom !== null) {
      const left = (await this.box.take(this.site, this.vendor, option)).get(option);
      this.detectChanges();
      if (left) document.restore(left);
      this.keep(document);
    }
    return () => changes && this.bringBack(document, changes);
  }

  /** What has taken their place comes next, as the changes of another window do. */
  private bringBack(document: AnyDocument, changes: Changes) {
    document.detectChanges();
    if (document.changes)
      this.box.keep([this.site, this.vendor, document.kind.option], document.changes, String(Math.random()));
    runInAction(() => {
      document.resetToSite();
      document.restore(changes);
    });
    this.keep(document);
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
    const earlier = [...this.earlier]
      .flatMap(([option, { added }]) => [option, ...Object.keys(added ?? {})])
      .filter((option) => !this.isDeleted(option));
    return new Set([...this.dirtyDocuments.map(({ kind }) => kind.option), ...this.lists.flatMap(newIn), ...earlier]);
  }

  /**
   * What it takes to bring the app all that it lacks, but for what is on its way. Pages come before their list, which isn't
   * needed where it only has new ones.
   */
  get toSave(): DocumentKind<unknown>[] {
    const needed = [...this.unsaved].flatMap((option) => {
      if (this.earlier.get(option)?.added) return [];
      const document = this.documents.get(option);
      if (!document) return kindOf(option, this.known(option)) ?? [];
      const isNeeded = document.pendingSaves === 0 && !(this.lists.includes(document) && hasOnlyNew(document));
      return isNeeded ? document.kind : [];
    });
    return needed.sort((one, other) => Number('entryOption' in one) - Number('entryOption' in other));
  }

  /** Of a document that wasn't opened yet: what was kept of it, or what its list tells. */
  private known(option: string): unknown {
    const list = this.listOf(option);
    const ofLists = [...this.earlier.values()].map(({ added }) => added?.[option]);
    const text = this.earlier.get(option)?.text ?? ofLists.find(Boolean);
    return text ? parseDesign(text) : list && entryOf(list, option);
  }

  /** In words for the owner: what the app lacks and isn't on its way there. */
  get missing(): string[] {
    const namesOf = (kind: DocumentKind<unknown>) => this.documents.get(kind.option)?.changedParts ?? nameOf(kind);
    return [...new Set(this.toSave.flatMap(namesOf))];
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

  /** Changes that would get lost with this page. */
  get unkept() {
    return this.dirtyDocuments.filter(({ kind }) => kind.isSecret || !this.box.canKeep);
  }
}
