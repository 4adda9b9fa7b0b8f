import { isStoredMap } from '../fields';
import { type Json, type JsonMap, JsonOnDemand, Real } from '../json';
import { contentHash } from './Version';

/**
 * The hashes of a record's settings, one for each value or whole list. With them versions are compared without storing
 * their contents.
 */
export type Outline = string | { readonly [key: string]: Outline };

/** Which version wins if both have changed the same setting: the owner's or the site's. */
export type Resolution = 'own' | 'site';

/** Keys whose settings only make sense together. A merge takes all settings of a group from the same version. */
const atomicGroups = [
  // A theme's colour scheme, its colours, and how they are worked out.
  ['scheme', 'useBuiltIn', 'schemeIndex', 'colors', 'useToDarkMethod', 'useKeyColors', 'keyColors'],
  // A page's floating button, whose title and link belong together.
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
 * A three-way merge: each setting comes from the version that has changed it since `base`. Undefined if both have
 * changed the same setting or list and there is no `resolution`.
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
    // Equal values may still differ in ids that the site has added, so take the site's.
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
