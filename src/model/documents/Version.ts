import { isBlankValue, isStoredMap } from '../fields';
import { type Json, JsonOnDemand, jsonText, Real } from '../json';

/** One version of a document's content. Equal contents have equal hashes, even if the site writes them differently. */
export class Version {
  private readonly hashes: string[] = [];
  private readonly hashing = this.hashEntries();

  constructor(
    /** The content as a save would write it. */
    readonly written: Json,
    /** The site's answer from which `written` was read. A version that is only being saved has no answer yet. */
    private readonly stored: unknown = written,
  ) {}

  /** A short hash of the whole content, which is stored with every draft. */
  get hash(): string {
    while (!this.hashing.next().done);
    return hashText(this.hashes.join());
  }

  /** Hashes one entry per step, because writing and hashing 1,000 blocks takes longer than a frame. */
  *hashInSteps() {
    while (!this.hashing.next().done) yield;
  }

  private *hashEntries() {
    const { written, stored } = this;
    const entries = Array.isArray(written) ? written : [written];
    const answers = Array.isArray(written) && Array.isArray(stored) ? stored : [stored];
    for (const [index, entry] of entries.entries()) {
      this.hashes.push(hashText(canonicalText(entry, answers[index])));
      // Caches the entry's text, which the first change will need.
      jsonText(entry);
      yield;
    }
  }
}

/** The hash of a setting's value or of a whole list. A text under 30 characters is its own hash. */
export function contentHash(written: Json): string {
  const text = canonicalText(written, written);
  return text.length < 30 ? text : hashText(text);
}

/**
 * The text to hash. It has only keys that the site has stored, because defaults such as today's date change by
 * themselves.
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
    // The site gives new blocks an id, and a sale end date even without a flash sale. Neither makes a new version.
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
