/** One picture of an icon font, ready to be drawn by `IconView`. */
export interface Glyph {
  /** The font's CSS family. */
  family: string;
  character: string;
  weight?: number;
  /** Points the other way in a right-to-left text. */
  mirrored?: boolean;
}
