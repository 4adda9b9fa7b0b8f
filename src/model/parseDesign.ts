import { isKnownBlockType } from './block';
import { Real } from './json';
import { records } from './record';

/** What stands under a key: a part of the design, or something that is only shown. */
let knownKeys: ReadonlyMap<string, string> | undefined;

function findKeys() {
  const fields = Object.values(records).flatMap((type) => Object.entries(type.fields));
  const found = fields.map(([name, { key = name, isReadOnly }]) => [key, isReadOnly ? 'shown' : 'kept'] as const);
  // What one record only shows may be a part of another one.
  return new Map([...found.filter(([, kind]) => kind === 'shown'), ...found.filter(([, kind]) => kind === 'kept')]);
}

/** Whether a newer app or a plug-in keeps something there that this editor will write back as it came. */
function holdsUnknown(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  if (Array.isArray(value)) return value.some(holdsUnknown);
  // A design has a hundred thousand keys.
  for (const key in value) {
    const kind = knownKeys!.get(key);
    if (kind === 'shown') continue;
    const inner = value[key as keyof typeof value] as unknown;
    if (!kind || (key === 'blockType' && inner && !isKnownBlockType(String(inner))) || holdsUnknown(inner)) return true;
  }
  return false;
}

const wholeReal = /\.0+(?=\s*[,}\]])/g;

/** `other` is the same but for these numbers. */
function markReals(value: Record<string, unknown>, other: Record<string, unknown>) {
  for (const key in value) {
    const inner = value[key];
    if (typeof inner === 'number' && inner !== other[key]) value[key] = new Real(inner);
    if (typeof inner === 'object' && inner !== null) markReals(inner as typeof value, other[key] as typeof value);
  }
}

/**
 * Reads JSON that may hold a design. `JSON.parse` takes 1.0 for 1, which an app that expects a floating-point number can't
 * read. Fields know what they write, but where something is unknown these numbers are told apart.
 */
export function parseDesign(text: string): unknown {
  const parsed = JSON.parse(text);
  if (text.search(wholeReal) < 0) return parsed;
  knownKeys ??= findKeys();
  if (holdsUnknown(parsed)) markReals(parsed, JSON.parse(text.replace(wholeReal, '.5')));
  return parsed;
}
