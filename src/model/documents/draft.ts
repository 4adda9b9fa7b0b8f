import { type Json, jsonText } from '../json';
import { parseDesign } from '../parseDesign';

/** Unsaved changes as `DraftStore` keeps them. Browsers hold drafts with these keys, so don't rename them. */
export interface Draft {
  text: string;
  /** What the site may hold, as `textBeside` writes it. Drafts of earlier versions of this application don't tell. */
  expected?: string[];
  /** What messages call the changes. */
  names?: string[];
  /** The window and the time of the draft with which this one began. It goes as soon as this one is stored. */
  replaces?: [window: string, at: number];
  /** When the owner has made the last change, in milliseconds since 1970. 0 for what is left without their doing. */
  at: number;
}

/**
 * Writes a version that is stored beside the owner's. A block that is the same in both is written as its place there,
 * since two texts of 1,000 blocks would take twice as long to store.
 */
export function textBeside(own: Json, version: Json): string {
  if (!Array.isArray(own) || !Array.isArray(version)) return jsonText(version);
  const places = new Map(own.map((entry, place) => [jsonText(entry), place]));
  return jsonText(version.map((entry) => places.get(jsonText(entry)) ?? entry));
}

export function readBeside(own: Json, text: string): Json {
  const version = parseDesign(text) as Json;
  if (!Array.isArray(own) || !Array.isArray(version)) return version;
  return version.map((entry) => (typeof entry === 'number' ? (own[entry] ?? entry) : entry));
}
