/** One character of an icon font, which `IconView` draws. */
export interface Glyph {
  /** The `font-family` of the icon font. */
  family: string;
  character: string;
  weight?: number;
  /** Whether the icon is flipped in right-to-left text, as arrows are. */
  mirrored?: boolean;
}

/** Large icon sets are split into fonts of this size, because a browser fetches a font file as a whole. */
export const ICONS_PER_FONT = 512;
export const FIRST_CHARACTER = 0xe000;

export function glyphAt(position: number, set: string, mirrored: boolean): Glyph {
  return {
    family: `${set} ${Math.floor(position / ICONS_PER_FONT)}`,
    character: String.fromCodePoint(FIRST_CHARACTER + (position % ICONS_PER_FONT)),
    mirrored,
  };
}
