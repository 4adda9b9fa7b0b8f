import { isStoredMap } from '../fields';
import { type Json, type JsonMap, JsonOnDemand, jsonText, Real } from '../json';

/** Which version wins if both have changed the same setting: the owner's or the site's. */
export type Resolution = 'own' | 'site';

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
const atomicGroupOf = new Map(atomicGroups.flatMap((keys) => keys.map((key) => [key, keys])));

/** A version of a document, or what it has under one key. Undefined if it lacks the key. */
type Part = Json | undefined;

const isMap = (part: Part): part is JsonMap => isStoredMap(part);
const isBlank = (part: Part) => part === undefined || part === null || part === '';

/** Sites give blocks their ids, and a sale end date even without a flash sale. */
const isGivenBySite = (key: string, { blockType, flashSale }: JsonMap) =>
  blockType !== undefined && (key === 'id' || (key === 'saleEndDate' && flashSale === false));

/** A new block has no `status` yet, which means that it is shown. */
const valueIn = (map: JsonMap, key: string) => (key === 'status' && 'blockType' in map ? (map[key] ?? true) : map[key]);

const plain = (part: Part) => (part instanceof JsonOnDemand ? part.map : part instanceof Real ? part.valueOf() : part);

/**
 * Whether two versions differ in nothing that an owner could have changed. Some sites trim texts, or store an empty one
 * as null.
 */
export function isSameVersion(one: Part, other: Part): boolean {
  if (one === other || (isBlank(one) && isBlank(other))) return true;
  if (one instanceof JsonOnDemand && other instanceof JsonOnDemand && one.text === other.text) return true;
  const [here, there] = [plain(one), plain(other)];
  if (typeof here === 'string' && typeof there === 'string') return here.trim() === there.trim();
  if (Array.isArray(here) && Array.isArray(there))
    return here.length === there.length && here.every((item, index) => isSameVersion(item, there[index]));
  if (!isMap(here) || !isMap(there)) return here === there;
  return Object.keys({ ...here, ...there }).every(
    (key) => isGivenBySite(key, here) || isSameVersion(valueIn(here, key), valueIn(there, key)),
  );
}

/** Two versions to be merged. */
export interface Versions<Version = Json> {
  own: Version;
  site: Version;
  /**
   * The version from which the owner's changes began, and all others that the site may hold without another person's
   * doing, because they were sent. Empty if nothing is known.
   */
  bases: readonly Version[];
  resolution?: Resolution;
}

/** Who has changed something, by its values in all versions. Null if both have. */
function changedBy(own: Part, site: Part, bases: readonly Part[]): Resolution | null {
  // Sites may have added ids to an equal value.
  if (isSameVersion(own, site)) return 'site';
  if (bases.some((base) => isSameVersion(base, site))) return 'own';
  return bases.length > 0 && isSameVersion(own, bases[0]) ? 'site' : null;
}

/** All values under these keys, wherever they stand in a version. */
function valuesOf(version: Part, keys: readonly string[]): Json[] {
  if (!isMap(version)) return [];
  return Object.entries(version).flatMap(([key, value]) => (keys.includes(key) ? [value] : valuesOf(value, keys)));
}

/**
 * Takes each setting from the version that has changed it. Undefined if both have changed the same one and there is no
 * `resolution`.
 */
export function mergeVersions({ own, site, bases, resolution }: Versions<Part>): Json | undefined {
  let isUnresolved = false;

  function choose(own: Part, site: Part, bases: readonly Part[]): Resolution {
    const winner = changedBy(own, site, bases) ?? resolution;
    isUnresolved ||= !winner;
    return winner ?? 'own';
  }

  function merge(here: Part, there: Part, before: readonly Part[]): Part {
    if (!isMap(here) || !isMap(there)) return choose(here, there, before) === 'own' ? here : there;
    const merged: Record<string, Json> = {};
    for (const key of Object.keys({ ...there, ...here })) {
      const group = atomicGroupOf.get(key);
      const inGroup = (version: Part) => valuesOf(version, group!);
      const value = group
        ? { own: here, site: there }[choose(inGroup(own), inGroup(site), bases.map(inGroup))][key]
        : merge(
            here[key],
            there[key],
            before.map((version) => (isMap(version) ? version[key] : undefined)),
          );
      if (value !== undefined) merged[key] = value;
    }
    return merged;
  }

  const merged = merge(own, site, bases);
  return isUnresolved ? undefined : merged;
}

/** What an entry in a list of pages is known by. Entries without an id, which no editor writes, count by their content. */
const keyOf = (entry: Json) => (isMap(entry) && (entry.id as number)) || jsonText(entry);

const byKey = (pages: Json) => new Map((pages as readonly Json[]).map((entry) => [keyOf(entry), entry]));

/**
 * Merges two lists of pages entry by entry. The order comes from the owner if they have changed it. An entry that one
 * has changed and the other removed stays, and where both have changed it, the site's counts.
 */
export function mergePageLists({ own, site, bases }: Versions): Json[] {
  const [mine, theirs, ...before] = [own, site, ...bases].map(byKey) as [Entries, Entries, ...Entries[]];
  const inBoth = (pages = mine) => String([...pages.keys()].filter((key) => mine.has(key) && theirs.has(key)));
  const isOrderOwn = ![inBoth(theirs), inBoth(before[0])].includes(inBoth());
  const [order, rest] = (isOrderOwn ? [mine, theirs] : [theirs, mine]).map((pages) => [...pages.keys()]);
  // An entry that only one side has stays before the entry that follows it there, or at the end.
  for (const [index, key] of [...rest!.entries()].reverse()) {
    if (order!.includes(key)) continue;
    const next = order!.indexOf(rest![index + 1]!);
    order!.splice(next < 0 ? order!.length : next, 0, key);
  }
  return order!.flatMap((key) => {
    const [here, there] = [mine.get(key), theirs.get(key)];
    const resolution = there ? 'site' : 'own';
    return mergeVersions({ own: here, site: there, bases: before.map((pages) => pages.get(key)), resolution }) ?? [];
  });
}
type Entries = ReturnType<typeof byKey>;

/** A list of pages with this entry. A new one takes the place that it has in the owner's list, or the last. */
export function withEntry(pages: Json, entry: JsonMap, own: Json = pages): Json[] {
  const [known, mine] = [byKey(pages), [...(own as readonly Json[])]];
  const isMeant = (other: Json) => keyOf(other) === entry.id;
  if (!mine.some(isMeant)) mine.push(entry);
  const listed = mine.filter((other) => isMeant(other) || known.has(keyOf(other)));
  return mergePageLists({ own: listed, site: pages, bases: [] }).map((other) =>
    isMeant(other) ? { ...(other as JsonMap), ...entry } : other,
  );
}
