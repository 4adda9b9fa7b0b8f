import { isStoredMap } from '../fields';
import { type Json, type JsonMap, JsonOnDemand, Real } from '../json';
import { contentName } from './Version';

/** By what versions of a record are compared, setting by setting: a name stands for each value, and for a whole list. */
export type Outline = string | { readonly [key: string]: Outline };

/** Which version stays where both have changed the same. */
export type Preference = 'own' | 'site';

/** What only makes sense together: it stays from one version, wherever in the record it is. */
const wholes = [
  // A color scheme, the colors that follow from it, and how they do.
  ['scheme', 'useBuiltIn', 'schemeIndex', 'colors', 'useToDarkMethod', 'useKeyColors', 'keyColors'],
  // A button and where it leads.
  ['floatingAction'],
];
const wholeOf = new Map(wholes.flatMap((keys) => keys.map((key) => [key, keys])));

const isMap = (value: unknown): value is JsonMap =>
  isStoredMap(value) && !(value instanceof Real) && !(value instanceof JsonOnDemand);

const outlines = new WeakMap<JsonMap, Outline>();

export function outlineOf(written: Json): Outline {
  if (!isMap(written)) return contentName(written);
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
 * Merges two versions of a record that both go on from `base`: of each setting the changed one stays. Undefined where both
 * have changed the same, a list for example, and nobody has said yet which version is preferred.
 */
export function mergeVersions(
  base: Outline | undefined,
  own: Json,
  site: Json,
  preference?: Preference,
): Json | undefined {
  const whole = [base, outlineOf(own), outlineOf(site)];
  let isUndecided = false;

  function chosen(versions: unknown[]): Preference {
    const [before, here, there] = versions.map((version) => JSON.stringify(version));
    // The site may have added ids to what is the same otherwise.
    if (here === before || here === there) return 'site';
    if (there === before) return 'own';
    isUndecided ||= !preference;
    return preference ?? 'own';
  }

  function merge(own: Json | undefined, site: Json | undefined, versions: (Outline | undefined)[]): Json | undefined {
    if (!isMap(own) || !isMap(site)) return chosen(versions) === 'own' ? own : site;
    const merged: Record<string, Json> = {};
    for (const key of new Set([...Object.keys(site), ...Object.keys(own)])) {
      const keys = wholeOf.get(key);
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
  return isUndecided ? undefined : merged;
}
