import type { Json, JsonMap } from '../json';
import { isUnread } from '../record';
import type { DocumentKind } from './DocumentKind';
import { mergeVersions } from './mergeVersions';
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

  /** Gives a page the entry that the site has, in the owner's list. Without one, the page is dropped. */
  reset({ kind }: AnyDocument): void {
    const list = this.listOf(kind);
    if (!list) return;
    const [own, site] = [list.write(), list.site] as [JsonMap[], JsonMap[]];
    const entry = site.find(isEntryOf(kind));
    this.change(list, entry ? withEntry(own, entry) : own.filter((other) => !isEntryOf(kind)(other)));
  }

  private change(list: PageList, changed: Json) {
    list.replace(changed);
    if (list.detectChanges()) this.onChange(list);
  }
}

/** Finds a page among the entries of its list. */
const isEntryOf =
  ({ option, list }: PageKind) =>
  ({ id }: { id?: unknown }) =>
    list!.entryOption! + id === option;

/** A list with this entry. A new one takes the place that it has in the owner's list, or the last. */
export function withEntry(pages: Json, entry: JsonMap, own: Json = pages): Json[] {
  const isMeant = (other: Json) => idOf(other) === entry.id;
  const ids = new Set((pages as readonly Json[]).map(idOf));
  const listed = (own as readonly Json[]).filter((other) => isMeant(other) || ids.has(idOf(other)));
  const all = listed.some(isMeant) ? listed : [...listed, entry];
  const merged = mergeVersions({ own: all, site: pages, expected: [] }, () => 'site') as Json[];
  return merged.map((other) => (isMeant(other) ? { ...(other as JsonMap), ...entry } : other));
}
