import { observable, runInAction } from 'mobx';
import type { ChangesBox, Place } from './ChangesBox';
import { documentKinds } from './documentKinds';
import { type Changes, type DocumentKind, SavedDocument } from './SavedDocument';

// biome-ignore lint/suspicious/noExplicitAny: each holds what its kind says
type AnyDocument = SavedDocument<any>;

const optionsIn = ({ kind: { entryOption }, content }: AnyDocument, entries = content) =>
  new Set<string>(entryOption && entries.map(({ id }: { id: number }) => entryOption + id));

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
  private turn: Promise<unknown> = Promise.resolve();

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
  receive(document: AnyDocument, stored: unknown, since: number): boolean {
    const { option } = document.kind;
    const isNew = document.receive(stored, since);
    const earlier = this.earlier.get(option);
    if (earlier) document.restore(earlier);
    this.earlier.delete(option);
    this.loaded.add(document);
    this.keep(document);
    return isNew;
  }

  /** Finds out what was changed, and keeps it. */
  look(): void {
    for (const document of this.documents.values()) if (document.look()) this.keep(document);
  }

  keepAll(): void {
    for (const document of this.changed) this.keep(document);
  }

  keep(document: AnyDocument): void {
    const { kind, changes } = document;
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
      else if (list.isChanged) this.box.keep(place, null);
    }
  }

  private isDeleted({ kind: { option } }: AnyDocument): boolean {
    const list = [...this.loaded].find(({ kind: { entryOption } }) => entryOption && option.startsWith(entryOption));
    return list !== undefined && !optionsIn(list).has(option);
  }

  /**
   * Shows what the site holds. Where other changes of an earlier time are left, as from a second window, they come next.
   * What this gives brings the discarded ones back.
   */
  async discardChanges(document: AnyDocument): Promise<() => void> {
    const { option } = document.kind;
    const { changes, restoredFrom } = document;
    document.showSite();
    this.keep(document);
    if (restoredFrom !== null) {
      const left = (await this.box.take(this.site, this.vendor, option)).get(option);
      this.look();
      if (left) document.restore(left);
      this.keep(document);
    }
    return () => changes && this.bringBack(document, changes);
  }

  /** What has taken their place comes next, as the changes of another window do. */
  private bringBack(document: AnyDocument, changes: Changes) {
    document.look();
    if (document.changes)
      this.box.keep([this.site, this.vendor, document.kind.option], document.changes, String(Math.random()));
    runInAction(() => {
      document.showSite();
      document.restore(changes);
    });
    this.keep(document);
  }

  /** Saves go one after the other, each with what is there when its turn comes. */
  inTurn<Result>(document: AnyDocument, save: () => Promise<Result>): Promise<Result> {
    document.saves++;
    const result = this.turn.then(save).finally(() => {
      document.saves--;
    });
    this.turn = result.catch(() => {});
    return result;
  }

  /**
   * Whether the app lacks something of a document, or doesn't find it yet. Also where it wasn't opened since its changes
   * were kept.
   */
  hasChanges({ option, listed }: Pick<DocumentKind<unknown>, 'option' | 'listed'>): boolean {
    const list = [...this.loaded].find(({ kind }) => kind.option === listed?.in.option);
    const isListed = !list || optionsIn(list, list.onSite).has(option);
    return !isListed || this.earlier.has(option) || this.changed.some(({ kind }) => kind.option === option);
  }

  /** All that was loaded, but for what the owner has deleted since. */
  get present() {
    return [...this.loaded].filter((document) => !this.isDeleted(document));
  }

  get changed() {
    return this.present.filter(({ isChanged }) => isChanged);
  }

  get restored() {
    return this.changed.filter(({ restoredFrom }) => restoredFrom !== null);
  }

  /** Changes that would get lost with this page. */
  get unkept() {
    return this.changed.filter(({ kind }) => kind.isSecret || !this.box.canKeep);
  }
}
