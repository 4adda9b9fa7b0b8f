/** What a save may hold. A `Real` is written with ".0", which the shop's app needs to read a floating-point number. */
export type Json = null | boolean | number | string | Real | JsonOnDemand | readonly Json[] | JsonMap;
export type JsonMap = { readonly [key: string]: Json };

/** A whole number that stays recognisable as a floating-point one. */
export class Real extends Number {}

// From 1e21 on a number has an exponent, which says the same.
export const real = (value: number): number | Real =>
  Number.isInteger(value) && Math.abs(value) < 1e21 ? new Real(value) : value;

// Quoting by hand is faster, and almost every text allows it.
const needsEscapes = /["\\\p{Cc}\p{Cs}]/u;
const quoted = (text: string) => (needsEscapes.test(text) ? JSON.stringify(text) : `"${text}"`);

// A design repeats its few keys thousands of times.
const keyTexts = new Map<string, string>();
function keyText(key: string): string {
  const text = keyTexts.get(key) ?? `${quoted(key)}:`;
  keyTexts.set(key, text);
  return text;
}

/** Written when somebody asks for it, and then remembered. Most of a large document never is, or only in idle time. */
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

/** Quick where most is the very same. */
export function isSameJson(one: Json, other: Json): boolean {
  if (one === other) return true;
  if (!Array.isArray(one) || !Array.isArray(other)) return jsonText(one) === jsonText(other);
  return one.length === other.length && one.every((item, index) => isSameJson(item, other[index]));
}

/** The text of a save. Keys stay in their order. */
export function jsonText(value: Json): string {
  if (typeof value === 'string') return quoted(value);
  if (typeof value === 'number') return Number.isFinite(value) ? String(value) : 'null';
  if (value === null || typeof value !== 'object') return String(value);
  if (value instanceof Real) return `${value.valueOf()}.0`;
  if (value instanceof JsonOnDemand) return value.text;
  if (Array.isArray(value)) {
    // Not joined, which would copy the remembered texts.
    let items = '';
    for (const item of value) items += items ? `,${jsonText(item)}` : jsonText(item);
    return `[${items}]`;
  }
  const members = value as JsonMap;
  const texts: string[] = [];
  for (const key in members) texts.push(keyText(key) + jsonText(members[key]!));
  return `{${texts.join(',')}}`;
}
