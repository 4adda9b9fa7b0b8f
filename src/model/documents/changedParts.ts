import { isStoredMap, type Json, jsonText } from '../json';
import type { DocumentKind } from './DocumentKind';

type Parts = Pick<DocumentKind<unknown>, 'parts'>;

/** The owner's name for what stands under these keys: "appBarStyle.drawer.". Undefined if it has none of its own. */
export const partAt = ({ parts = {} }: Parts, keys: string): string | undefined =>
  Object.keys(parts).find((name) => parts[name]!.some((part) => keys.startsWith(`${part}.`)));

/** The parts in which two versions of a document differ, once for each setting. */
export function changedParts(kind: Parts, before: Json, now: Json): (string | undefined)[] {
  // Most documents have no named parts, and comparing a long page would slow down typing.
  if (!kind.parts) return [];
  const [earlier, later] = [membersOf(before), membersOf(now)];
  const places = Object.keys({ ...earlier, ...later }).filter((place) => earlier[place] !== later[place]);
  return places.map((place) => partAt(kind, place));
}

/** The values in a record and in the records inside it, by their keys. */
function membersOf(written: Json): Record<string, string> {
  const members: Record<string, string> = {};
  for (const [key, value] of Object.entries(JSON.parse(jsonText(written)))) {
    if (isStoredMap(value)) for (const inner in value) members[`${key}.${inner}.`] = JSON.stringify(value[inner]);
    else members[`${key}.`] = JSON.stringify(value);
  }
  return members;
}
