/** A colour as 32 bits: alpha in the top byte, then red, green and blue. */
export type Argb = number;

/** The colour with another alpha, 0 (clear) to 1. */
export function withOpacity(color: Argb, opacity: number): Argb {
  return ((Math.round(Math.min(1, Math.max(0, opacity)) * 255) << 24) | (color & 0xffffff)) >>> 0;
}

export const opacityOf = (color: Argb): number => (color >>> 24) / 255;

/** What is seen of a translucent colour that lies over an opaque one. */
export function blendOver(color: Argb, below: Argb): Argb {
  const share = opacityOf(color);
  const mix = (shift: number) =>
    Math.round(((color >>> shift) & 0xff) * share + ((below >>> shift) & 0xff) * (1 - share)) << shift;
  return (0xff000000 | mix(16) | mix(8) | mix(0)) >>> 0;
}

export function cssColor(color: Argb): string {
  const hex = (color >>> 0).toString(16).padStart(8, '0');
  return `#${hex.slice(2)}${hex.startsWith('ff') ? '' : hex.slice(0, 2)}`;
}
