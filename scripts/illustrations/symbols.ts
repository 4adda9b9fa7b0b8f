/*
 * Draws large single symbols as SVG markup, sized by the caller. A symbol is drawn in fixed units
 * and then scaled by the wanted size over the size it was drawn at, such as 100 for the globe or
 * 180 for the rocket, so redrawing one at another extent means changing its divisor. The dog, the
 * bench and the car are drawn upwards from y = 0, which makes their y the ground; the trail is not
 * scaled and takes its path in the scene's own coordinates.
 */
import {
  accent,
  ball,
  block,
  box,
  brass,
  clay,
  deep,
  linen,
  oak,
  oval,
  paper,
  placed,
  shade,
  shaded,
  shape,
  slate,
  soft,
  stroke,
} from './paint';

// Things that stand for an idea, large and drawn around 0, 0.

const ring = (radius: number) =>
  `M${-radius} 0A${radius} ${radius} 0 1 0 ${radius} 0A${radius} ${radius} 0 1 0 ${-radius} 0`;

/**
 * The level lines at y = -26 and 26 stop at x = 42 on both sides because a circle of radius 50 is
 * only about 42.7 wide there. Line widths scale too: at a size of 138 the 3.5 becomes about 4.8.
 */
export const globe = (x: number, y: number, size: number) =>
  placed(
    x,
    y,
    ball(0, 0, 100, 100, accent) +
      stroke('M-50 0H50M0 -50V50M0 -50C-32 -26 -32 26 0 50M0 -50C32 -26 32 26 0 50M-42 -26H42M-42 26H42', paper, 3.5),
    size / 100,
  );

/** Nothing but the ground is seen through its hole. */
export const gear = (x: number, y: number, size: number, paint = accent) =>
  placed(
    x,
    y,
    [0, 45, 90, 135]
      .map((turn) => placed(0, 0, box(-9, -50, 18, 22, 4, paint) + box(-9, 28, 18, 22, 4, paint), 1, turn))
      .join('') + stroke(ring(27), paint, 22),
    size / 100,
  );

/**
 * The clapper comes first so that the body hides its upper half: it spans 28 to 52, and the body
 * ends at 40. The shade repeats the right side of the outline, so the two paths must change
 * together.
 */
export const bell = (x: number, y: number, size: number, paint = accent, clapper = brass) =>
  placed(
    x,
    y,
    oval(0, 40, 24, 24, clapper) +
      oval(0, -44, 14, 14, paint) +
      shape(
        'M-44 34C-30 20 -34 -4 -30 -16C-26 -36 -12 -42 0 -42S26 -36 30 -16C34 -4 30 20 44 34Q44 40 38 40H-38Q-44 40 -44 34Z',
        paint,
      ) +
      shape('M14 -38C26 -33 29 -22 30 -16C34 -4 30 20 44 34Q44 40 38 40H18C22 10 20 -20 14 -38Z', shade),
    size / 100,
  );

/**
 * The body is painted over the shackle and hides its lower ends, since it begins at -8 and the
 * legs reach -6 or 0. When open, the right end stops in the air at 20, -38.
 */
export const padlock = (x: number, y: number, size: number, open = false, paint = brass) =>
  placed(
    x,
    y,
    stroke(open ? 'M-22 -6V-30A22 22 0 0 1 20 -38' : 'M-22 0V-24A22 22 0 0 1 22 -24V0', slate, 11) +
      block(-38, -8, 76, 58, 10, paint) +
      oval(0, 16, 15, 15, paper) +
      stroke('M0 18V30', paper, 7),
    size / 100,
  );

/** Its top is up, and its fire below. */
export const rocket = (x: number, y: number, size: number, turn = 0) =>
  placed(
    x,
    y,
    shape('M-15 52C-20 74 -6 84 0 102C6 84 20 74 15 52Z', brass) +
      shape('M-7 52C-9 66 -2 70 0 82C2 70 9 66 7 52Z', clay) +
      shape('M-22 10C-42 24 -46 42 -42 58L-18 44ZM22 10C42 24 46 42 42 58L18 44Z', clay) +
      shape('M0 -76C30 -44 32 12 18 52H-18C-32 12 -30 -44 0 -76Z', paper) +
      shape('M0 -76C30 -44 32 12 18 52H6C16 10 16 -40 0 -76Z', shade) +
      shape('M0 -76C12 -64 19 -50 23 -36H-23C-19 -50 -12 -64 0 -76Z', accent) +
      oval(0, -8, 26, 26, accent) +
      oval(0, -8, 15, 15, soft) +
      box(-18, 44, 36, 10, 4, slate),
    size / 180,
    turn,
  );

/**
 * Without a turn the nose points right and up. The three pieces share the corner at 50, -34, so
 * moving the nose means changing it in all three paths.
 */
export const paperPlane = (x: number, y: number, size: number, turn = 0) =>
  placed(
    x,
    y,
    shape('M50 -34L-50 2L-16 14Z', accent) +
      shape('M50 -34L-16 14L-10 40L2 22Z', deep) +
      shape('M50 -34L2 22L28 32Z', accent),
    size / 100,
    turn,
  );

/** It stands on its place and faces right. */
export const dog = (x: number, y: number, size: number, coat = clay, collar = accent) =>
  placed(
    x,
    y,
    stroke('M-36 -42C-52 -48 -54 -62 -48 -70', coat, 8) +
      stroke('M-22 -26V-4M26 -26V-4', shaded(coat), 10) +
      shape(
        'M-40 -40C-40 -54 -28 -54 -16 -52H18C34 -54 40 -40 36 -26C30 -14 12 -18 0 -18C-14 -16 -24 -12 -32 -18C-38 -24 -40 -32 -40 -40Z',
        coat,
      ) +
      stroke('M-32 -28L-34 -4M34 -30L36 -4', coat, 10) +
      shape('M18 -48L28 -74C32 -88 52 -88 56 -76L72 -70Q76 -60 66 -58L52 -56L42 -36Z', coat) +
      shape('M34 -82C24 -80 20 -66 26 -56C34 -54 40 -64 42 -78Z', shaded(coat)) +
      oval(72, -68, 8, 7, '#4a3a4a') +
      stroke('M26 -50L46 -42', collar, 6),
    size / 90,
  );

/**
 * The slats run from -54 to 54, hence the divisor of 108, and x is the middle. Height follows
 * width: at a width of 100 the top is about 61 above the ground.
 */
export const bench = (x: number, y: number, width: number) =>
  placed(
    x,
    y,
    stroke('M-42 0V-32M42 0V-32M-42 -32V-62M42 -32V-62', slate, 5) +
      box(-54, -36, 108, 8, 3, oak) +
      box(-54, -52, 108, 8, 3, oak) +
      box(-54, -66, 108, 8, 3, oak),
    width / 108,
  );

/**
 * The body runs from -56 to 60, so x lies 2 units left of its middle. The wheels come last to
 * cover the lower edge of the body, and reach 1 unit below y = 0.
 */
export const car = (x: number, y: number, width: number, paint = accent) =>
  placed(
    x,
    y,
    shape('M-34 -34L-22 -56Q-20 -60 -14 -60H16Q22 -60 26 -56L42 -34Z', paint) +
      shape('M-24 -36L-15 -52H-2V-36ZM4 -36V-52H17L29 -36Z', paper) +
      box(-56, -38, 116, 26, 10, paint) +
      box(-56, -20, 116, 8, 4, shade) +
      box(52, -32, 8, 8, 3, brass) +
      [-32, 34].map((wheel) => oval(wheel, -11, 24, 24, slate) + oval(wheel, -11, 10, 10, linen)).join(''),
    width / 116,
  );

/** The way that something has flown. */
export const trail = (path: string, paint = soft) => `<g stroke-dasharray="1 11">${stroke(path, paint, 5)}</g>`;
