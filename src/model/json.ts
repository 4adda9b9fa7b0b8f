export type Json = null | boolean | number | string | Real | JsonOnDemand | readonly Json[] | JsonMap;
export type JsonMap = { readonly [key: string]: Json };

/** A JSON object as a site sends it. */
export type StoredMap = Readonly<Record<string, unknown>>;

/**
 * A number that is written in its own way: with ".0", because the shop's app needs that to read a floating-point
 * number, or with more digits than JavaScript's numbers hold.
 */
export class Real extends Number {
  constructor(
    value: number,
    readonly text = `${value}.0`,
  ) {
    super(value);
  }
}

export const isStoredMap = (stored: unknown): stored is StoredMap =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored) && !(stored instanceof Real);

// From 1e21 on, numbers are written with an exponent, which marks them as floating-point, too.
export const real = (value: number): number | Real =>
  Number.isInteger(value) && Math.abs(value) < 1e21 ? new Real(value) : value;

// Adding the quotes by hand is faster than `JSON.stringify`, and few texts need escapes.
const needsEscapes = /["\\\p{Cc}\p{Cs}]/u;
const quoted = (text: string) => (needsEscapes.test(text) ? JSON.stringify(text) : `"${text}"`);

// Caches quoted keys, because a design repeats the same keys thousands of times.
const keyTexts = new Map<string, string>();
function keyText(key: string): string {
  const text = keyTexts.get(key) ?? `${quoted(key)}:`;
  keyTexts.set(key, text);
  return text;
}

/**
 * JSON that is written only when it is needed, and then cached. Most of a large document is never needed, or only in
 * idle time.
 */
export class JsonOnDemand {
  private known?: JsonMap;
  private knownText?: string;

  constructor(private readonly write: () => JsonMap) {}

  get map(): JsonMap {
    this.known ??= this.write();
    return this.known;
  }

  get text(): string {
    this.knownText ??= jsonText(this.map);
    return this.knownText;
  }

  toJSON() {
    return this.map;
  }
}

/** Compares lists entry by entry, which is fast if most entries are the same objects. */
export function isSameJson(one: Json, other: Json): boolean {
  if (one === other) return true;
  if (!Array.isArray(one) || !Array.isArray(other)) return jsonText(one) === jsonText(other);
  return one.length === other.length && one.every((item, index) => isSameJson(item, other[index]));
}

/** Like `JSON.stringify`, but also writes `Real` and `JsonOnDemand`. */
export function jsonText(value: Json): string {
  if (typeof value === 'string') return quoted(value);
  if (typeof value === 'number') return Number.isFinite(value) ? String(value) : 'null';
  if (value === null || typeof value !== 'object') return String(value);
  if (value instanceof Real) return value.text;
  if (value instanceof JsonOnDemand) return value.text;
  if (Array.isArray(value)) {
    // `join` would copy the long cached texts.
    let items = '';
    for (const item of value) items += items ? `,${jsonText(item)}` : jsonText(item);
    return `[${items}]`;
  }
  const members = value as JsonMap;
  const texts: string[] = [];
  for (const key in members) texts.push(keyText(key) + jsonText(members[key]!));
  return `{${texts.join(',')}}`;
}
