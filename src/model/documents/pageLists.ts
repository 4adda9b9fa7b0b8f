import type { Json, JsonMap } from '../json';
import { isUnread } from '../record';
import type { DocumentKind } from './DocumentKind';
import { mergeVersions } from './mergeVersions';
import type { SavedDocument } from './SavedDocument';
import { idOf } from './sameEntry';
import { isSameVersion } from './sameVersion';

/**
 * A list of pages. Each page is a document of its own, and its entry in the list repeats what the shop's app needs to
 * find it.
 */
// biome-ignore lint/suspicious/noExplicitAny: each list has its own type of entries
export type PageList = SavedDocument<any[]>;

/** Finds a page among the entries of its list. */
export const isEntryOf =
  ({ option, list }: Pick<DocumentKind<unknown>, 'option' | 'list'>) =>
  ({ id }: { id?: unknown }) =>
    list!.entryOption! + id === option;

/** The pages whose entries the site's list lacks, or has otherwise. They aren't saved yet. */
export function unlistedPagesIn({ kind, own, site, isLoaded }: PageList): DocumentKind<unknown>[] {
  if (!kind.entryKind || !isLoaded) return [];
  const isListed = (entry: Json) => (site as Json[]).some((other) => isSameVersion(entry, other));
  const entries: object[] = kind.type.read((own as Json[]).filter((entry) => !isListed(entry)));
  return entries.filter((entry) => !isUnread(entry)).map((entry) => kind.entryKind!(entry));
}

/** A list with this entry. A new one takes the place that it has in the owner's list, or the last. */
export function withEntry(pages: Json, entry: JsonMap, own: Json = pages): Json[] {
  const isMeant = (other: Json) => idOf(other) === entry.id;
  const ids = new Set((pages as readonly Json[]).map(idOf));
  const listed = (own as readonly Json[]).filter((other) => isMeant(other) || ids.has(idOf(other)));
  const all = listed.some(isMeant) ? listed : [...listed, entry];
  const merged = mergeVersions({ own: all, site: pages, expected: [] }, () => 'site') as Json[];
  return merged.map((other) => (isMeant(other) ? { ...(other as JsonMap), ...entry } : other));
}

/** The owner's list, in which the page is as in the site's list. A page that isn't there is dropped. */
export function withEntryOfSite(list: PageList, page: Pick<DocumentKind<unknown>, 'option' | 'list'>): Json[] {
  const isMeant = isEntryOf(page);
  const own = list.write() as JsonMap[];
  const entry = (list.site as JsonMap[]).find(isMeant);
  return entry ? withEntry(own, entry) : own.filter((other) => !isMeant(other));
}
