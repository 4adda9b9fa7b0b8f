import type { Json, JsonMap } from '../json';
import { noTitle, titleIn } from '../titles';
import type { Versions } from './mergeVersions';
import { isMap, isSameText, isSameVersion, opened } from './sameVersion';

export const idOf = (entry: Json) => (isMap(entry) && (opened(entry) as JsonMap).id) || undefined;
export const titleOf = (entry: Json): string | undefined => titleIn(opened(entry))?.trim() || undefined;
const untitled = (entry: Json) => ({ ...(opened(entry) as JsonMap), ...noTitle });

type IsSame = (one: Json, other: Json, isInPlace: boolean) => boolean;

const isUnchanged: IsSame = (one, other) => titleOf(one) === titleOf(other) && isSameVersion(one, other);
const typeOf = (entry: Json) => Object(opened(entry)).blockType;
const hasSameTitle: IsSame = (one, other) =>
  titleOf(one) !== undefined && titleOf(one) === titleOf(other) && typeOf(one) === typeOf(other);
const isRenamedOrUntitled: IsSame = (one, other, isInPlace) =>
  isInPlace && (titleOf(one) === titleOf(other) || isSameVersion(untitled(one), untitled(other)));

/** A way to find an entry again, and the numbers of the entries that can be found in this way. */
type Way = readonly [isSame: IsSame, canBeFound: (number: number) => boolean];

/**
 * Finds the entries of a list among those of earlier versions, each of which may have had several forms. Most have no
 * id, so the surest way comes first. Returns the number of each entry there, undefined for a new one.
 */
function findAgain(list: readonly Json[], earlier: readonly Json[][], ways: readonly Way[]): (number | undefined)[] {
  const found: (number | undefined)[] = [];
  const free = new Set(earlier.keys());
  for (const [isSame, canBeFound] of ways) {
    for (const [index, entry] of list.entries()) {
      if (found[index] !== undefined) continue;
      const next = (found[index - 1] ?? -1) + 1;
      const isMeant = (number: number) => {
        const isInPlace = number === next || number + 1 === found[index + 1];
        const isForm = (form: Json) =>
          isSameText(entry, form) ||
          (idOf(entry) && idOf(form) ? idOf(entry) === idOf(form) : isSame(entry, form, isInPlace));
        return canBeFound(number) && free.has(number) && earlier[number]!.some(isForm);
      };
      // Most entries follow the same one as before.
      const number = isMeant(next) ? next : [...free].find(isMeant);
      if (number === undefined) continue;
      found[index] = number;
      free.delete(number);
    }
  }
  return found;
}

/** Numbers the entries of a list's versions, so that the same entry has the same number in all of them. */
export function numberEntries({ own, site, expected }: Versions<readonly Json[]>): Versions<ReadonlyMap<number, Json>> {
  /** The forms that each entry has had so far. */
  const entries: Json[][] = [];
  const number = (list: readonly Json[], ways: readonly Way[]) => {
    const found = findAgain(list, entries, ways);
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
  const ways: Way[] = [
    [isUnchanged, () => true],
    [hasSameTitle, () => true],
    [isRenamedOrUntitled, wasThereFirst],
  ];
  const before = expected.map((list) => number(list, ways));
  const wasSent = (number: number) => before.some((list) => list.has(number));
  const wasAlwaysThere = (number: number) => wasThereFirst(number) && before.every((list) => list.has(number));
  return {
    expected: before,
    own: number(own, ways),
    // A new block has its id only on the site, so the site's version comes last.
    site: number(site, [
      [isUnchanged, () => true],
      [hasSameTitle, wasSent],
      [isRenamedOrUntitled, wasAlwaysThere],
    ]),
  };
}
