import { isStoredMap } from '../fields';
import { type Json, type JsonMap, JsonOnDemand, Real } from '../json';
import { contentHash } from './Version';

/**
 * The hashes of a record's settings, one for each value or whole list. By them versions are compared without their
 * contents.
 */
export type Outline = string | { readonly [key: string]: Outline };

/** Which version stays where both have changed the same, and so are in conflict. */
export type Resolution = 'own' | 'site';

/**
 * Settings that only make sense together: all of a group stay from the same version, wherever in the record they are.
 */
const atomicGroups = [
  // A color scheme, the colors that follow from it, and how they do.
  ['scheme', 'useBuiltIn', 'schemeIndex', 'colors', 'useToDarkMethod', 'useKeyColors', 'keyColors'],
  // A button and where it leads.
  ['floatingAction'],
];
const atomicGroupOf = new Map(atomicGroups.flatMap((keys) => keys.map((key) => [key, keys])));

const isMap = (value: unknown): value is JsonMap =>
  isStoredMap(value) && !(value instanceof Real) && !(value instanceof JsonOnDemand);

const outlines = new WeakMap<JsonMap, Outline>();

export function outlineOf(written: Json): Outline {
  if (!isMap(written)) return contentHash(written);
  const outline =
    outlines.get(written) ?? Object.fromEntries(Object.entries(written).map(([key, value]) => [key, outlineOf(value)]));
  outlines.set(written, outline);
  return outline;
}

const partOf = (outline: Outline | undefined, key: string) => (typeof outline === 'object' ? outline[key] : undefined);

function partsOf(outline: Outline | undefined, keys: readonly string[]): Outline[] {
  if (typeof outline !== 'object') return [];
  return Object.entries(outline).flatMap(([key, part]) => (keys.includes(key) ? [part] : partsOf(part, keys)));
}

/**
 * A three-way merge: of each setting the version stays that has changed it since `base`. Undefined where both have changed the
 * same, a list for example, and there is no resolution yet.
 */
export function mergeVersions(
  base: Outline | undefined,
  own: Json,
  site: Json,
  resolution?: Resolution,
): Json | undefined {
  const whole = [base, outlineOf(own), outlineOf(site)];
  let isUnresolved = false;

  function chosen(versions: unknown[]): Resolution {
    const [before, here, there] = versions.map((version) => JSON.stringify(version));
    // The site may have added ids to what is the same otherwise.
    if (here === before || here === there) return 'site';
    if (there === before) return 'own';
    isUnresolved ||= !resolution;
    return resolution ?? 'own';
  }

  function merge(own: Json | undefined, site: Json | undefined, versions: (Outline | undefined)[]): Json | undefined {
    if (!isMap(own) || !isMap(site)) return chosen(versions) === 'own' ? own : site;
    const merged: Record<string, Json> = {};
    for (const key of new Set([...Object.keys(site), ...Object.keys(own)])) {
      const keys = atomicGroupOf.get(key);
      const value = keys
        ? { own, site }[chosen(whole.map((version) => partsOf(version, keys)))][key]
        : merge(
            own[key],
            site[key],
            versions.map((version) => partOf(version, key)),
          );
      if (value !== undefined) merged[key] = value;
    }
    return merged;
  }

  const merged = merge(own, site, whole);
  return isUnresolved ? undefined : merged;
}
