/** One picture of an icon font, ready to be drawn by `IconView`. */
export interface Glyph {
  /** The font's CSS family. */
  family: string;
  character: string;
  weight?: number;
  /** Points the other way in a right-to-left text. */
  mirrored?: boolean;
}

/** A browser fetches a font as a whole, so a set of icons comes in fonts of this many. */
export const ICONS_PER_FONT = 512;
export const FIRST_CHARACTER = 0xe000;

export function glyphAt(position: number, set: string, mirrored: boolean): Glyph {
  return {
    family: `${set} ${Math.floor(position / ICONS_PER_FONT)}`,
    character: String.fromCodePoint(FIRST_CHARACTER + (position % ICONS_PER_FONT)),
    mirrored,
  };
}
