import type { Json } from '../json';
import { idOf, numberEntries, titleOf } from './sameEntry';
import { isGivenBySite, isMap, isSameVersion, opened, type Part } from './sameVersion';

/** Which version wins if both have changed the same setting: the owner's or the site's. */
export type Resolution = 'own' | 'site';

/** All versions of a document, or of a part of it. */
export interface Versions<Version = Part> {
  own: Version;
  site: Version;
  /**
   * What the site may hold without another person's doing. The owner's changes began with the first of these versions.
   * Empty if nothing is known.
   */
  expected: readonly Version[];
}

const inEach = <Version, Inner>({ own, site, expected }: Versions<Version>, part: (version: Version) => Inner) => ({
  own: part(own),
  site: part(site),
  expected: expected.map(part),
});

/** Who has changed something. Null if both have. */
function changedBy({ own, site, expected }: Versions): Resolution | null {
  // Sites may have added ids to an equal value.
  if (isSameVersion(own, site)) return 'site';
  if (expected.some((version) => isSameVersion(version, site))) return 'own';
  return expected.length > 0 && isSameVersion(own, expected[0]) ? 'site' : null;
}

/** The site's title of something, if both have changed it. */
export function newerTitle(versions: Versions): string | undefined {
  const titles = inEach(versions, (version) => version && titleOf(version));
  return changedBy(titles) ? undefined : (titles.site as string);
}

/** Where something stands in a document. */
export interface Place {
  /** The keys that lead to it: "appBarStyle.drawer.". */
  keys: string;
  /** The title of the outermost list entry to which it belongs. */
  title?: string;
  /** The site's title, if both have changed it. */
  newer?: string;
}
type Decide = (contested: Place) => Resolution;

/**
 * Takes each setting and each entry of a list from the version that has changed it. Where both have changed the same,
 * `decide` says whose stays.
 */
export function mergeVersions(versions: Versions, decide: Decide, place: Place = { keys: '' }): Part {
  if (isSameVersion(versions.own, versions.site)) return versions.site;
  const whole = inEach(versions, opened);

  function merge(versions: Versions, place: Place): Part {
    const { own, site } = versions;
    if (isSameVersion(own, site)) return site;
    if (isListOfEntries(own) && isListOfEntries(site)) return mergeLists(inEach(versions, entriesIn), decide, place);
    if (!isMap(own) || !isMap(site)) return versions[changedBy(versions) ?? decide(place)];
    const merged: Record<string, Json> = {};
    const valueFor = (key: string) => {
      if (isGivenBySite(key, own)) return site[key] ?? own[key];
      return isGivenBySite(key, site) ? (own[key] ?? site[key]) : mergeKey(key, versions, place);
    };
    for (const key of Object.keys({ ...site, ...own })) {
      const value = valueFor(key);
      if (value !== undefined) merged[key] = value;
    }
    return merged;
  }

  function mergeKey(key: string, versions: Versions, around: Place): Part {
    const place = { ...around, keys: `${around.keys}${key}.` };
    const values = inEach(versions, (version) => (isMap(version) ? version[key] : undefined));
    const group = atomicGroups.find((keys) => keys.includes(key));
    if (!group) return merge(values, place);
    return values[changedBy(inEach(whole, (version) => valuesOf(version, group))) ?? decide(place)];
  }

  return merge(whole, place);
}

/** Keys whose settings only make sense together. A merge takes all settings of a group from the same version. */
const atomicGroups = [
  // A theme's colour scheme, its colours, and how they are worked out.
  ['scheme', 'useBuiltIn', 'schemeIndex', 'colors', 'useToDarkMethod', 'useKeyColors', 'keyColors'],
  // A page's floating button, whose title and link belong together.
  ['floatingAction'],
  // Switches that exclude each other.
  ['catalogueMode', 'listingAddToCart', 'productFooterAddToCart'],
  ['googleMapLocation', 'customLocation'],
];

/** All values under these keys, wherever they stand in a version. */
function valuesOf(version: Part, keys: readonly string[]): Json[] {
  if (!isMap(version)) return [];
  return Object.entries(version).flatMap(([key, value]) => (keys.includes(key) ? [value] : valuesOf(value, keys)));
}

/** False for a list of texts or numbers, which counts as one setting. */
const isListOfEntries = (part: Part): part is readonly Json[] =>
  Array.isArray(part) && (part.length === 0 || part.some(isMap));

const entriesIn = (part: Part): readonly Json[] => (Array.isArray(part) ? part : []);

/** The entries of a list, by numbers that are the same in all versions. */
type Entries = Versions<ReadonlyMap<number, Json>>;

function mergeLists(versions: Versions<readonly Json[]>, decide: Decide, place: Place): Part {
  const entries = numberEntries(versions);
  if (areTemplates(entries)) return versions[changedBy(versions) ?? decide(place)];
  return orderOf(entries, decide, place).flatMap((number) => {
    const entry = inEach(entries, (list) => list.get(number));
    // Owners know a block by its own title, unless it is still “New”, and may never have seen those of the texts inside.
    const decideInEntry = (contested: Place) => {
      const title = titleOf(entry.own!);
      return decide(title && title !== 'New' ? { ...contested, title, newer: newerTitle(entry) } : contested);
    };
    if (entry.own !== undefined && entry.site !== undefined) return mergeVersions(entry, decideInEntry, place) ?? [];
    // What one has changed and the other removed stays.
    return entry[changedBy(entry) ?? (entry.own === undefined ? 'site' : 'own')] ?? [];
  });
}

/** Whether both have replaced all blocks of a page, as templates do. Two templates aren't mixed. */
function areTemplates({ own, site, expected: [before = new Map()] }: Entries): boolean {
  const isBlock = (entry: Json) => !idOf(entry) || 'blockType' in (opened(entry) as object);
  const isNew = (list: ReadonlyMap<number, Json>) => [...list.values()].some(isBlock);
  return before.size > 0 && isNew(own) && isNew(site) && ![...before.keys()].some((it) => own.has(it) || site.has(it));
}

/** The numbers of all entries in the order of whoever has changed it. An entry of the other stays before the next one. */
function orderOf(entries: Entries, decide: Decide, place: Place): number[] {
  const { own, site } = entries;
  const common = inEach(entries, (list) => [...list.keys()].filter((number) => own.has(number) && site.has(number)));
  const isOwn = (changedBy(common) ?? decide(place)) === 'own';
  const [order, others] = (isOwn ? [own, site] : [site, own]).map((list) => [...list.keys()]) as [number[], number[]];
  for (const [index, number] of [...others.entries()].reverse()) {
    if (order.includes(number)) continue;
    const next = order.indexOf(others[index + 1]!);
    order.splice(next < 0 ? order.length : next, 0, number);
  }
  return order;
}
