declare const argb: unique symbol;

/**
 * A colour as a 32-bit number: alpha in the top byte, then red, green and blue. Any number is accepted; the type's mark
 * only lets rows of an editor tell colours from lengths.
 */
export type Argb = number & { readonly [argb]?: true };

/** The colour with another alpha, 0 (clear) to 1. */
export function withOpacity(color: Argb, opacity: number): Argb {
  return ((Math.round(Math.min(1, Math.max(0, opacity)) * 255) << 24) | (color & 0xffffff)) >>> 0;
}

export const opacityOf = (color: Argb): number => (color >>> 24) / 255;

/** The visible colour where a translucent colour lies over an opaque one. */
export function blendOver(color: Argb, below: Argb): Argb {
  const share = opacityOf(color);
  const mix = (shift: number) =>
    Math.round(((color >>> shift) & 0xff) * share + ((below >>> shift) & 0xff) * (1 - share)) << shift;
  return (0xff000000 | mix(16) | mix(8) | mix(0)) >>> 0;
}

export function cssColor(color: Argb): string;
/** Gives undefined for null, so that React leaves the style out. */
export function cssColor(color: Argb | null): string | undefined;
export function cssColor(color: Argb | null): string | undefined {
  if (color === null) return;
  const hex = (color >>> 0).toString(16).padStart(8, '0');
  return `#${hex.slice(2)}${hex.startsWith('ff') ? '' : hex.slice(0, 2)}`;
}

/** A colour's relative luminance, 0 (black) to 1 (white). */
function luminanceOf(color: Argb): number {
  const light = (shift: number) => {
    const share = ((color >>> shift) & 0xff) / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * light(16) + 0.7152 * light(8) + 0.0722 * light(0);
}

/** Whether text on the colour should be black instead of white. */
export const isLight = (color: Argb): boolean => (luminanceOf(color) + 0.05) ** 2 > 0.15;

/** The contrast ratio that small text needs to be readable. */
export const READABLE = 4.5;

/** The contrast ratio of two opaque colours, 1 (the same) to 21 (black on white). */
export function contrastOf(one: Argb, other: Argb): number {
  const [dark, light] = [luminanceOf(one), luminanceOf(other)].sort((a, b) => a - b) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}

/** The contrast ratio of a colour, which may be translucent, and the opaque colour below it. */
export const contrastOn = (ground: Argb, color: Argb) => contrastOf(blendOver(color, ground), ground);

const [BLACK, WHITE] = [0xff000000, 0xffffffff];

/** Black or white, whichever is easier to read on the colour. */
export const inkOn = (color: Argb): Argb => (contrastOf(color, WHITE) >= contrastOf(color, BLACK) ? WHITE : BLACK);
