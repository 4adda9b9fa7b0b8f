import { isBlankValue, isStoredMap } from '../fields';
import { type Json, JsonOnDemand, jsonText, Real } from '../json';

/** One state of a document on the site. Equal contents have equal hashes, however the site spells them. */
export class Version {
  private readonly hashes: string[] = [];
  private readonly hashing = this.hashEntries();

  constructor(
    /** As it would be saved. */
    readonly written: Json,
    /** As the site tells it. It answers later with what was saved. */
    private readonly stored: unknown = written,
  ) {}

  /** Short, since it is kept with all changes. */
  get hash(): string {
    while (!this.hashing.next().done);
    return hashText(this.hashes.join());
  }

  /** A step for each entry: to write and hash a thousand blocks takes longer than a frame. */
  *hashInSteps() {
    while (!this.hashing.next().done) yield;
  }

  private *hashEntries() {
    const { written, stored } = this;
    const entries = Array.isArray(written) ? written : [written];
    const answers = Array.isArray(written) && Array.isArray(stored) ? stored : [stored];
    for (const [index, entry] of entries.entries()) {
      this.hashes.push(hashText(canonicalText(entry, answers[index])));
      // Is needed with the first change.
      jsonText(entry);
      yield;
    }
  }
}

/** The hash of a setting's value, or of a whole list. Short values stand for themselves. */
export function contentHash(written: Json): string {
  const text = canonicalText(written, written);
  return text.length < 30 ? text : hashText(text);
}

/**
 * What is hashed: all that is stored, without the defaults for the rest. These may differ each time, as the present day
 * does.
 */
function canonicalText(written: Json | undefined, stored: unknown): string {
  if (stored instanceof JsonOnDemand) return canonicalText(written, stored.map);
  if (written instanceof JsonOnDemand) return canonicalText(written.map, stored);
  let text = '';
  if (Array.isArray(written) && Array.isArray(stored)) {
    for (const [index, item] of written.entries()) text += `${canonicalText(item, stored[index])},`;
    return `[${text}]`;
  }
  if (written instanceof Real || !isStoredMap(written) || !isStoredMap(stored)) return jsonText(written ?? null);
  for (const key in written) {
    // New blocks get an id from the site, and an end of the sale that they don't hold: that alone makes no other version.
    const isGiven = 'blockType' in written && (key === 'id' || (key === 'saleEndDate' && written.flashSale === false));
    if (!isGiven && !isBlankValue(stored[key])) text += `${key}:${canonicalText(written[key] as Json, stored[key])},`;
  }
  return `{${text}}`;
}

function hashText(text: string): string {
  let [one, other] = [1, 1];
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    one = Math.imul(one ^ code, 0x01000193);
    other = Math.imul(other + code, 0x9e3779b1) ^ (other >>> 15);
  }
  return [text.length, one, other].join(' ');
}
