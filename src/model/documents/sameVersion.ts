import { isStoredMap, type Json, type JsonMap, JsonOnDemand, Real } from '../json';

/** A version of a document, or what it has under one key. Undefined if it lacks the key. */
export type Part = Json | undefined;

export const isMap = (part: Part): part is JsonMap => isStoredMap(part);

/** Reads blocks, whose texts are cached. */
export const opened = (part: Part): Part => (part instanceof JsonOnDemand ? part.map : part);
const plain = (part: Part) => (part instanceof Real ? part.valueOf() : opened(part));

const isBlank = (part: Part) => part === undefined || part === null || part === '';

/** Sites give blocks their ids, and a sale end date even without a flash sale. */
export const isGivenBySite = (key: string, { blockType, flashSale }: JsonMap): boolean =>
  blockType !== undefined && (key === 'id' || (key === 'saleEndDate' && flashSale === false));

/** A new block has no `status` yet, which means that it is shown. */
const valueIn = (map: JsonMap, key: string) => (key === 'status' && 'blockType' in map ? (map[key] ?? true) : map[key]);

/** A quick look, which may miss that two versions are the same. */
export const isSameText = (one: Part, other: Part): boolean =>
  one === other || (one instanceof JsonOnDemand && other instanceof JsonOnDemand && one.text === other.text);

/**
 * Whether two versions differ in nothing that an owner could have changed. Some sites trim texts, or store an empty one
 * as null.
 */
export function isSameVersion(one: Part, other: Part): boolean {
  if (isSameText(one, other) || (isBlank(one) && isBlank(other))) return true;
  const [here, there] = [plain(one), plain(other)];
  if (typeof here === 'string' && typeof there === 'string') return here.trim() === there.trim();
  if (Array.isArray(here) && Array.isArray(there))
    return here.length === there.length && here.every((item, index) => isSameVersion(item, there[index]));
  if (!isMap(here) || !isMap(there)) return here === there;
  return Object.keys({ ...here, ...there }).every(
    (key) => isGivenBySite(key, here) || isSameVersion(valueIn(here, key), valueIn(there, key)),
  );
}
