import { isKnownBlockType } from './block';
import { Real } from './json';
import { records } from './record';

/** All keys that records know. "kept" keys are part of the design, "shown" keys come from the site only to be shown. */
let knownKeys: ReadonlyMap<string, string> | undefined;

function findKeys() {
  const fields = Object.values(records).flatMap((type) => Object.entries(type.fields));
  const found = fields.map(([name, { key = name, isReadOnly }]) => [key, isReadOnly ? 'shown' : 'kept'] as const);
  // A key that one record only shows may be kept by another record. "kept" comes last, so that it wins.
  return new Map([...found.filter(([, kind]) => kind === 'shown'), ...found.filter(([, kind]) => kind === 'kept')]);
}

/** Whether the JSON has parts of a newer app or a plug-in, which this editor writes back as they came. */
function holdsUnknown(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  if (Array.isArray(value)) return value.some(holdsUnknown);
  // `Object.entries` would be slow here: a design has 100,000 keys.
  for (const key in value) {
    const kind = knownKeys!.get(key);
    if (kind === 'shown') continue;
    const inner = value[key as keyof typeof value] as unknown;
    if (!kind || (key === 'blockType' && inner && !isKnownBlockType(String(inner))) || holdsUnknown(inner)) return true;
  }
  return false;
}

const wholeReal = /\.0+(?=\s*[,}\]])/g;
const mayHaveLongNumbers = /[[:,]\s*-?\d{16}/;
const textOrLongNumber = /"[^"\\]*(?:\\.[^"\\]*)*"|(?<![\d.])-?\d{16,}(?![\d.e])/gi;

/** Puts numbers with more digits than JavaScript's numbers hold between quotes. */
const quoteLongNumbers = (text: string) =>
  text.replace(textOrLongNumber, (found) =>
    found.startsWith('"') || String(Number(found)) === found ? found : `"${found}"`,
  );

/** Turns each number that is written otherwise in `other`, which is the same JSON but for such numbers, into a `Real`. */
function markReals(value: Record<string, unknown>, other: Record<string, unknown>) {
  for (const key in value) {
    const [inner, marked] = [value[key], other[key]];
    if (typeof inner === 'number' && inner !== marked)
      value[key] = new Real(inner, typeof marked === 'string' ? marked : undefined);
    if (typeof inner === 'object' && inner !== null) markReals(inner as typeof value, marked as typeof value);
  }
}

/**
 * Like `JSON.parse`, but keeps all digits of long numbers, and 1.0 distinct from 1 if the design has unknown parts: no
 * field knows which numbers there need the ".0" that the shop's app expects.
 */
export function parseDesign(text: string): unknown {
  const parsed = JSON.parse(text);
  let marked = mayHaveLongNumbers.test(text) ? quoteLongNumbers(text) : text;
  if (text.search(wholeReal) >= 0) {
    knownKeys ??= findKeys();
    if (holdsUnknown(parsed)) marked = marked.replace(wholeReal, '.5');
  }
  if (marked !== text) markReals(parsed, JSON.parse(marked));
  return parsed;
}
