import { isBlankValue, isStoredMap } from '../fields';
import { type Json, JsonOnDemand, jsonText, Real } from '../json';

/** One state of a document on the site. Its name tells it from others, however the site spells it. */
export class Version {
  private readonly names: string[] = [];
  private readonly naming = this.nameEntries();

  constructor(
    /** As it would be saved. */
    readonly written: Json,
    /** As the site tells it. It answers later with what was saved. */
    private readonly stored: unknown = written,
  ) {}

  /** Short, since it is kept with all changes. */
  get name(): string {
    while (!this.naming.next().done);
    return shortNameOf(this.names.join());
  }

  /** A step for each entry: to write and name a thousand blocks takes longer than a frame. */
  *prepare() {
    while (!this.naming.next().done) yield;
  }

  private *nameEntries() {
    const { written, stored } = this;
    const entries = Array.isArray(written) ? written : [written];
    const answers = Array.isArray(written) && Array.isArray(stored) ? stored : [stored];
    for (const [index, entry] of entries.entries()) {
      this.names.push(shortNameOf(storedPart(entry, answers[index])));
      // Is needed with the first change.
      jsonText(entry);
      yield;
    }
  }
}

/** Tells values of a setting apart, and whole lists. */
export function contentName(written: Json): string {
  const text = storedPart(written, written);
  return text.length < 30 ? text : shortNameOf(text);
}

/** What is stored, without the defaults for the rest: they may differ each time, as the present day does. */
function storedPart(written: Json | undefined, stored: unknown): string {
  if (stored instanceof JsonOnDemand) return storedPart(written, stored.map);
  if (written instanceof JsonOnDemand) return storedPart(written.map, stored);
  let text = '';
  if (Array.isArray(written) && Array.isArray(stored)) {
    for (const [index, item] of written.entries()) text += `${storedPart(item, stored[index])},`;
    return `[${text}]`;
  }
  if (written instanceof Real || !isStoredMap(written) || !isStoredMap(stored)) return jsonText(written ?? null);
  for (const key in written) {
    // New blocks get an id from the site, and an end of the sale that they don't hold: that alone makes no other version.
    const isGiven = 'blockType' in written && (key === 'id' || (key === 'saleEndDate' && written.flashSale === false));
    if (!isGiven && !isBlankValue(stored[key])) text += `${key}:${storedPart(written[key] as Json, stored[key])},`;
  }
  return `{${text}}`;
}

function shortNameOf(text: string): string {
  let [one, other] = [1, 1];
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    one = Math.imul(one ^ code, 0x01000193);
    other = Math.imul(other + code, 0x9e3779b1) ^ (other >>> 15);
  }
  return [text.length, one, other].join(' ');
}
