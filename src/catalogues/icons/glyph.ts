/** One picture of an icon font, ready to be drawn by `IconView`. */
export interface Glyph {
  /** The font's CSS family. */
  family: string;
  character: string;
  weight?: number;
  /** Points the other way in a right-to-left text. */
  mirrored?: boolean;
}

/** Every icon font begins here, in an area that no text uses. */
export const FIRST_CHARACTER = 0xf0000;

export function glyphAt(position: number, family: string, mirrored: boolean): Glyph {
  return { family, character: String.fromCodePoint(FIRST_CHARACTER + position), mirrored };
}
