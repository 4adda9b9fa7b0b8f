import { type Json, type JsonMap, jsonText } from '../json';
import { noTitle, titleIn } from '../titles';
import type { Versions } from './mergeVersions';
import { isMap, isSameVersion, opened } from './sameVersion';

// These take a record or its JSON.
export const idOf = (entry: unknown): unknown => Object(opened(entry as Json)).id || undefined;
export const titleOf = (entry: unknown): string | undefined => titleIn(opened(entry as Json))?.trim() || undefined;
const typeOf = (entry: unknown): unknown => Object(opened(entry as Json)).blockType;
const untitled = (entry: Json) => ({ ...(opened(entry) as JsonMap), ...noTitle });

type IsSame = (one: Json, other: Json, isInPlace: boolean) => boolean;

const isUnchanged: IsSame = (one, other) => titleOf(one) === titleOf(other) && isSameVersion(one, other);
const hasSameTitle: IsSame = (one, other) =>
  titleOf(one) !== undefined && titleOf(one) === titleOf(other) && typeOf(one) === typeOf(other);
const entriesIn = (entry: Json) => Object.values(untitled(entry)).filter(Array.isArray).flat().filter(isMap);
/** Most entries inside have stayed. Another group in the same place may share a few, such as “Home”. */
const isRenamedGroup: IsSame = (one, other, isInPlace) => {
  if (!isInPlace || typeOf(one) !== typeOf(other)) return false;
  const [entries, before] = [entriesIn(one), entriesIn(other)];
  const stayed = entries.filter((entry) => before.some((it) => isSameVersion(entry, it)));
  return stayed.length > Math.max(entries.length, before.length) / 2;
};
const isRenamedOrUntitled: IsSame = (one, other, isInPlace) =>
  isRenamedGroup(one, other, isInPlace) ||
  (isInPlace && (titleOf(one) === titleOf(other) || isSameVersion(untitled(one), untitled(other))));

/** A way to find an entry again, and the numbers of the entries that can be found in this way, if not all can. */
type Way = readonly [isSame: IsSame, canBeFound?: (number: number) => boolean];

/**
 * Returns a function that finds the numbers of the few entries with which one that has moved needs to be compared: they
 * have its id, its title or, without both, its text. A new block may have got its id since then.
 */
function indexByName<Entry>(earlier: readonly (readonly Entry[])[], write: (entry: Entry) => Json) {
  const namesOf = (entry: Entry) =>
    [idOf(entry), titleOf(entry) ?? (idOf(entry) ? typeOf(entry) : jsonText(write(entry)))].filter(Boolean);
  const numbers = new Map<unknown, number[]>();
  for (const [number, forms] of earlier.entries())
    for (const name of [...forms.flatMap(namesOf), ...forms.map(typeOf)])
      numbers.set(name, [...(numbers.get(name) ?? []), number]);
  return (entry: Entry) => namesOf(entry).flatMap((name) => numbers.get(name) ?? []);
}

/**
 * Finds the entries of a list among those of earlier versions, each of which may have had several forms. Most have no
 * id, so the surest way comes first. Returns the number of each entry there, undefined for a new one.
 * @param write Gives the JSON of an entry. A record is only written if its id and title don't tell enough.
 */
function findAgain<Entry>(
  list: readonly Entry[],
  earlier: readonly (readonly Entry[])[],
  ways: readonly Way[],
  write: (entry: Entry) => Json,
): (number | undefined)[] {
  const found: (number | undefined)[] = [];
  const free = new Set(earlier.keys());
  let withNameOf: ReturnType<typeof indexByName<Entry>> | undefined;
  for (const [isSame, canBeFound = () => true] of ways) {
    for (const [index, entry] of list.entries()) {
      if (free.size === 0) return found;
      if (found[index] !== undefined) continue;
      // Most entries stand beside the same one as before.
      const places = [(found[index - 1] ?? -1) + 1, (found[index + 1] ?? 0) - 1];
      const isMeant = (number: number) => {
        const isForm = (form: Entry) =>
          idOf(entry) && idOf(form)
            ? idOf(entry) === idOf(form)
            : isSame(write(entry), write(form), places.includes(number));
        return free.has(number) && canBeFound(number) && earlier[number]!.some(isForm);
      };
      let number = places.find(isMeant);
      if (number === undefined) {
        // Only needed once an entry has moved.
        withNameOf ??= indexByName(earlier, write);
        number = withNameOf(entry).find(isMeant);
      }
      if (number === undefined) continue;
      found[index] = number;
      free.delete(number);
    }
  }
  return found;
}

/**
 * Finds the records of a list's next version among those that are being edited. An open form must not go on with
 * another entry.
 */
export function findEdited<Value>(next: readonly Value[], edited: readonly Value[], write: (value: Value) => Json) {
  const forms = edited.map((value) => [value]);
  return findAgain(next, forms, [[isUnchanged], [hasSameTitle], [isRenamedGroup]], write);
}

/** Numbers the entries of a list's versions, so that the same entry has the same number in all of them. */
export function numberEntries({ own, site, expected }: Versions<readonly Json[]>): Versions<ReadonlyMap<number, Json>> {
  /** The forms that each entry has had so far. */
  const entries: Json[][] = [];
  const number = (list: readonly Json[], ways: readonly Way[]) => {
    const found = findAgain(list, entries, ways, (entry) => entry);
    return new Map(
      list.map((entry, index) => {
        const number = found[index] ?? entries.push([]) - 1;
        entries[number]!.push(entry);
        return [number, entry];
      }),
    );
  };
  // Two people may each have added an entry with the same title, or in the same place.
  const wasThereFirst = (number: number) => number < (expected[0]?.length ?? 0);
  const ways: Way[] = [[isUnchanged], [hasSameTitle], [isRenamedOrUntitled, wasThereFirst]];
  const before = expected.map((list) => number(list, ways));
  const wasSent = (number: number) => before.some((list) => list.has(number));
  const wasAlwaysThere = (number: number) => wasThereFirst(number) && before.every((list) => list.has(number));
  return {
    expected: before,
    own: number(own, ways),
    // A new block has its id only on the site, so the site's version comes last.
    site: number(site, [[isUnchanged], [hasSameTitle, wasSent], [isRenamedOrUntitled, wasAlwaysThere]]),
  };
}
