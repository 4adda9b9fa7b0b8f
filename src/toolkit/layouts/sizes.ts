/** Padding on the four sides, in pixels. */
export interface Insets {
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
}

/** Stored designs can hold any number. Those that can't be a length count as 0. */
export const lengthOf = (pixels = 0) => (Number.isFinite(pixels) ? Math.max(0, pixels) : 0);

export const paddingOf = ({ top, right, bottom, left }: Insets = {}) =>
  [top, right, bottom, left].map((side) => `${lengthOf(side)}px`).join(' ');

/** Stored designs can hold a `ratio` that is no proportion of width to height; `otherwise` replaces it. */
export const proportionOf = (ratio: number, otherwise: number) =>
  Number.isFinite(ratio) && ratio > 0 ? ratio : otherwise;

/** The space left and right of a tile in a row: a whole gap at the row's ends, half a gap between two tiles. */
export const sideGaps = (index: number, count: number, gap: number, firstGap = gap) => ({
  left: lengthOf(index === 0 ? firstGap : gap / 2),
  right: lengthOf(index === count - 1 ? gap : gap / 2),
});
