/** Room left free inside the four sides, in pixels. */
export interface Insets {
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
}

/** Stored designs hold any number: what can't be a length is none. */
export const lengthOf = (pixels = 0) => (Number.isFinite(pixels) ? Math.max(0, pixels) : 0);

export const paddingOf = ({ top, right, bottom, left }: Insets = {}) =>
  [top, right, bottom, left].map((side) => `${lengthOf(side)}px`).join(' ');

/** A tile's width by its height, or what stands in for it when that is no proportion. */
export const proportionOf = (ratio: number, otherwise: number) =>
  Number.isFinite(ratio) && ratio > 0 ? ratio : otherwise;

/** The free sides of each tile in a row: whole gaps at the row's ends, half a gap on each side between two tiles. */
export const sideGaps = (index: number, count: number, gap: number, firstGap = gap) => ({
  left: lengthOf(index === 0 ? firstGap : gap / 2),
  right: lengthOf(index === count - 1 ? gap : gap / 2),
});
