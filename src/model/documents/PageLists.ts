import type { Json, JsonMap } from '../json';
import { isUnread } from '../record';
import type { DocumentKind } from './DocumentKind';
import type { AnyDocument, SavedDocument } from './SavedDocument';
import { idOf } from './sameEntry';
import { isSameVersion } from './sameVersion';

// biome-ignore lint/suspicious/noExplicitAny: each list has its own type of entries
type PageList = SavedDocument<any[]>;
type PageKind = Pick<DocumentKind<unknown>, 'option' | 'list'>;

/**
 * The lists by which the shop's app finds its pages. Each page is a document of its own, and its entry in the list
 * repeats its title and its buttons. This keeps both in step.
 */
export class PageLists {
  constructor(
    private readonly documents: Iterable<AnyDocument>,
    /** Called after an entry was changed here. */
    private readonly onChange: (list: PageList) => void,
  ) {}

  private get loaded(): PageList[] {
    return [...this.documents].filter(({ kind, isLoaded }) => isLoaded && kind.entryKind);
  }

  /** The list to which a page belongs, if it is loaded. */
  listOf({ list }: PageKind): PageList | undefined {
    return this.loaded.find(({ kind }) => kind.option === list?.option);
  }

  /** False for a page that isn't in its list any more. True for every other document. */
  has(page: PageKind): boolean {
    return this.listOf(page)?.content.some(isEntryOf(page)) ?? true;
  }

  /** A list's pages that are unsaved or being saved, even if the list doesn't have them any more. */
  editedPagesOf(list: AnyDocument): AnyDocument[] {
    const isEdited = ({ isDirty, pendingSaves }: AnyDocument) => isDirty || pendingSaves > 0;
    return [...this.documents].filter((page) => page.kind.list?.option === list.kind.option && isEdited(page));
  }

  /** The pages whose entries the site lacks, or has otherwise, in one list or in all. They aren't saved yet. */
  unlistedPages(lists: AnyDocument[] = this.loaded): DocumentKind<unknown>[] {
    return lists.flatMap(({ kind, own, site, isLoaded }) => {
      if (!kind.entryKind || !isLoaded) return [];
      const isListed = (entry: Json) => (site as Json[]).some((other) => isSameVersion(entry, other));
      const entries: object[] = kind.type.read((own as Json[]).filter((entry) => !isListed(entry)));
      return entries.filter((entry) => !isUnread(entry)).map((entry) => kind.entryKind!(entry));
    });
  }

  /** Brings the page's entry in the owner's list up to date, and adds it if it is missing. */
  update({ kind, own }: AnyDocument): void {
    const list = this.listOf(kind);
    if (list) this.change(list, withEntry(list.write(), list.kind.entryOf!(own as JsonMap)));
  }

  /**
   * Brings the owner's list in step after the changes in a page or in the list itself were discarded: it tells what the
   * site holds of the page. A page that was never saved is dropped.
   */
  reset(document: AnyDocument, discarded: Json): void {
    const list = this.listOf(document.kind);
    if (list) this.change(list, this.withSaved(list.write(), list, [document]), list.changedAt);
    if (!document.kind.entryKind) return;
    // After an interrupted save, the site may hold newer pages than its list tells of.
    const edited = this.editedPagesOf(document).map(({ kind }) => isEntryOf(kind));
    const isSaved = (entry: JsonMap) =>
      (document.site as Json[]).some((other) => idOf(other) === entry.id) && !edited.some((isMeant) => isMeant(entry));
    const saved = (discarded as JsonMap[]).filter(isSaved);
    this.change(
      document,
      saved.reduce((entries: Json, entry) => withEntry(entries, entry), document.write()),
      document.changedAt,
    );
  }

  /** Lets entries of a list tell of these pages what the site holds, unless the owner has deleted them. */
  withSaved(entries: Json, { kind, site, own }: AnyDocument, pages: readonly AnyDocument[]): Json {
    return pages
      .filter((page) => this.has(page.kind))
      .reduce((entries, page) => {
        const isMeant = isEntryOf(page.kind);
        const saved = page.isStored ? kind.entryOf!(page.site as JsonMap) : (site as JsonMap[]).find(isMeant);
        return saved ? withEntry(entries, saved, own) : (entries as JsonMap[]).filter((entry) => !isMeant(entry));
      }, entries);
  }

  private change(list: PageList, changed: Json, changedAt?: number) {
    list.replace(changed);
    if (list.detectChanges(changedAt)) this.onChange(list);
  }
}

/** Finds a page among the entries of its list. */
const isEntryOf =
  ({ option, list }: PageKind) =>
  ({ id }: { id?: unknown }) =>
    list!.entryOption! + id === option;

/** A list with this entry. A new one takes the place that it has in the owner's list, or the last. */
function withEntry(pages: Json, entry: JsonMap, own: Json = pages): Json[] {
  const [listed, mine] = [pages, own] as [Json[], Json[]];
  const isMeant = (other: Json) => idOf(other) === entry.id;
  if (listed.some(isMeant)) return listed.map((it) => (isMeant(it) ? { ...(it as JsonMap), ...entry } : it));
  const place = mine.findIndex(isMeant);
  const following = place < 0 ? [] : mine.slice(place + 1).map(idOf);
  const next = listed.findIndex((other) => idOf(other) && following.includes(idOf(other)));
  return listed.toSpliced(next < 0 ? listed.length : next, 0, entry);
}
