/*
 * Draws devices, cards and small marks as SVG markup for the scenes to combine. Devices, windows
 * and cards take a finished drawing and lay it over their ground, with its 0, 0 at the screen's
 * top left corner; nothing cuts it off, so a drawing that is too large runs over the frame. Marks
 * such as the heart or the star take their middle and a size, and are scaled from the units they
 * were drawn in.
 */
import {
  accent,
  block,
  box,
  brass,
  clay,
  linen,
  oak,
  oval,
  pale,
  paper,
  placed,
  shape,
  slate,
  soft,
  stroke,
} from './paint';

/**
 * Shared by the phone, the tablet, the laptop and the watch, so that their cases match.
 */
const frame = '#56627c';

/** Its screen begins at 0, 0 and is 110 × 220. */
export const phone = (screen: string, ground = paper) =>
  box(-7, -7, 124, 234, 20, frame) + box(0, 0, 110, 220, 13, ground) + screen + box(38, 6, 34, 6, 3, frame);

/** As it is held. */
export const smallPhone = (paint = slate) => box(-6, -22, 18, 30, 4, paint);

/** Its screen begins at 0, 0 and is 160 × 220. */
export const tablet = (screen: string, ground = paper) =>
  box(-9, -9, 178, 238, 16, frame) + box(0, 0, 160, 220, 8, ground) + screen;

/** Its screen begins at 0, 0 and is 240 × 150; it stands on y = 166. */
export const laptop = (screen: string, ground = paper) =>
  box(-8, -8, 256, 166, 12, frame) +
  box(0, 0, 240, 150, 5, ground) +
  screen +
  shape('M-34 156H274V160Q274 168 262 168H-22Q-34 168 -34 160Z', linen) +
  box(96, 156, 48, 5, 2.5, slate);

/** What it shows begins at 0, 0, under its bar. */
export const browserWindow = (width: number, height: number, page: string) =>
  box(-3, -27, width + 6, height + 30, 13, soft) +
  box(0, -24, width, height + 24, 10, paper) +
  shape(`M0 0V-14Q0 -24 10 -24H${width - 10}Q${width} -24 ${width} -14V0Z`, accent) +
  [14, 27, 40].map((x) => oval(x, -12, 7, 7, paper)).join('') +
  box(56, -17, width - 70, 10, 5, `${paper}/0.4`) +
  page;

/** A sheet that is seen on every ground. */
export const card = (width: number, height: number, drawing = '', paint = paper) =>
  box(-2.5, -2.5, width + 5, height + 5, 12.5, soft) + box(0, 0, width, height, 10, paint) + drawing;

/** Lines of text as long as said. */
export const lines = (x: number, y: number, lengths: number[], paint = linen, size = 7) =>
  lengths.map((length, index) => box(x, y + index * size * 1.9, length, size, size / 2, paint)).join('');

/**
 * The label is half as wide as the button and starts a quarter in, which centres it; taking off
 * 2.5, half its height, does the same vertically.
 */
export const button = (x: number, y: number, width: number, height = 18, paint = accent) =>
  box(x, y, width, height, height / 2, paint) + box(x + width * 0.25, y + height / 2 - 2.5, width / 2, 5, 2.5, paper);

/** A photo of hills under the sun. */
export const photo = (x: number, y: number, width: number, height: number, sun = brass) =>
  box(x, y, width, height, 6, soft) +
  oval(x + width * 0.72, y + height * 0.3, height * 0.26, height * 0.26, sun) +
  shape(
    `M${x} ${y + height * 0.78}L${x + width * 0.3} ${y + height * 0.4}L${x + width * 0.56} ${y + height * 0.72}L${x + width * 0.72} ${y + height * 0.56}L${x + width} ${y + height * 0.84}V${y + height - 6}Q${x + width} ${y + height} ${x + width - 6} ${y + height}H${x + 6}Q${x} ${y + height} ${x} ${y + height - 6}Z`,
    accent,
  );

/**
 * The knob's middle stays 9 from the nearer end, at 9 when off and 23 of 32 when on. It turns
 * slate when off, to stand out on linen.
 */
export const toggle = (x: number, y: number, on: boolean) =>
  box(x, y, 32, 18, 9, on ? accent : linen) + oval(on ? x + 23 : x + 9, y + 9, 12, 12, on ? paper : slate);

/**
 * The disc is drawn 40 across, so size is its finished diameter.
 */
export const check = (x: number, y: number, size: number, paint = accent) =>
  placed(x, y, oval(0, 0, 40, 40, paint) + stroke('M-9 1L-3 7L9 -6', paper, 5), size / 40);

/**
 * The head follows the shoulders so that it covers their top edge. Size is the diameter of the
 * pale disc.
 */
export const avatar = (x: number, y: number, size: number, skin: string, top = accent) =>
  placed(
    x,
    y,
    oval(0, 0, 40, 40, pale) + shape('M-14 14Q-12 3 0 3T14 14Q8 20 0 20T-14 14Z', top) + oval(0, -4, 17, 19, skin),
    size / 40,
  );

/**
 * The outline is about 35 units across, so size comes close to the finished width.
 */
export const heart = (x: number, y: number, size: number, paint = accent) =>
  placed(x, y, shape('M0 16C-26 0 -18 -18 -8 -17Q-2 -16 0 -9Q2 -16 8 -17C18 -18 26 0 0 16Z', paint), size / 36);

/**
 * The points reach from -18 to 18, so size is the width from tip to tip.
 */
export const star = (x: number, y: number, size: number, paint = brass) =>
  placed(x, y, shape('M0 -18L5.3 -6.5L18 -5L8.5 3.6L11 16L0 9.8L-11 16L-8.5 3.6L-18 -5L-5.3 -6.5Z', paint), size / 36);

/**
 * These are open or closed lines to be stroked, not filled, within about 12 units of 0, 0. Pieces
 * without length, such as the end of pin, show as dots only when lines have round or square ends.
 */
const signs = {
  down: 'M0 -12V8M-9 0L0 9L9 0',
  up: 'M0 12V-8M-9 0L0 -9L9 0',
  play: 'M-5 -9L10 0L-5 9Z',
  chat: 'M-11 -9H11V5H0L-7 11V5H-11Z',
  music: 'M-5 9V-9L9 -11V6',
  mail: 'M-12 -8H12V8H-12ZL0 2L12 -8',
  bag: 'M-10 -4H10L11 11H-11ZM-5 -4Q-5 -11 0 -11T5 -4',
  sun: 'M-5 0A5 5 0 1 0 5 0A5 5 0 1 0 -5 0M0 -12V-11M0 12V11M-12 0H-11M12 0H11M-8 -8L-8 -8M8 8L8 8M-8 8L-8 8M8 -8L8 -8',
  pin: 'M0 12C-14 -4 -8 -12 0 -12S14 -4 0 12ZM0 -4V-4',
  chart: 'M-9 10V2M0 10V-10M9 10V-3',
  camera: 'M-12 -6H-6L-3 -10H3L6 -6H12V9H-12ZM-4 1A4 4 0 1 0 4 1A4 4 0 1 0 -4 1',
};
/**
 * Taken from the keys above, so a new path is enough to allow its name, and a misspelt one fails
 * to compile.
 */
export type Sign = keyof typeof signs;

/**
 * Paths span about 24 of the 32 units, which leaves a margin inside size. At 48 the line width of
 * 4 becomes 6.
 */
export const sign = (x: number, y: number, size: number, name: Sign, paint = paper) =>
  placed(x, y, stroke(signs[name], paint, 4), size / 32);

/** The button of an app, around its middle. */
export const appIcon = (x: number, y: number, size: number, name: Sign, paint = accent, ink = paper) =>
  placed(x, y, box(-20, -20, 40, 40, 11, paint) + sign(0, 0, 25, name, ink), size / 40);

/**
 * Drawn upwards from the floor at y = 0 with its back on the left, for a sitter who faces right.
 * The seat covers the tops of the legs.
 */
export const chair = () =>
  stroke('M-20 -84L-24 -150M-20 -84V0M26 -84L30 0', '#a8764a', 9) + box(-28, -90, 64, 12, 6, oak);

/** A round arrow, as long as a part of the circle. */
const turnedArrow = (paint: string) => stroke('M-17 -10A20 20 0 0 1 17 -10M18 -22V-9H5', paint, 6);
/**
 * The second arrow is the first one turned by 180 degrees around the middle, so the two follow
 * each other.
 */
export const cycle = (x: number, y: number, size: number, paint = accent) =>
  placed(x, y, turnedArrow(paint) + placed(0, 0, turnedArrow(paint), 1, 180), size / 48);

/** Its middle is at 0, 0. */
export const document = (paint = accent) =>
  shape('M-22 -30H10L22 -18V24Q22 30 16 30H-16Q-22 30 -22 24Z', soft) +
  shape('M-19 -27H9L19 -17V23Q19 27 15 27H-15Q-19 27 -19 23Z', paper) +
  shape('M9 -27L19 -17H9Z', paint) +
  lines(-12, -10, [24, 24, 14], paint, 5);

/**
 * Starts at its top left corner, 0, 0. The band grows with the width: at 100 it runs from 40 to
 * 56.
 */
export const parcel = (width: number, height: number, paint = '#cd9c66') =>
  block(0, 0, width, height, 4, paint) + box(width * 0.4, 0, width * 0.16, height, 0, `${paper}/0.5`);

/**
 * Here x is the middle and y the ground. The handle goes first, so that the bag hides its ends at
 * -54.
 */
export const shoppingBag = (x: number, y: number, height: number, paint = accent) =>
  placed(
    x,
    y,
    stroke('M-12 -54Q-12 -76 0 -76T12 -54', slate, 5) + block(-27, -58, 54, 58, 5, paint) + heart(0, -27, 22, paper),
    height / 78,
  );

/**
 * The strap lies under the case and shows 19 units above and below it. The face is drawn around 0,
 * 0, on a ground of 48 × 56.
 */
export const watch = (face: string) =>
  box(-19, -52, 38, 104, 8, clay) + box(-29, -33, 58, 66, 17, frame) + box(-24, -28, 48, 56, 12, paper) + face;

/**
 * Drawn from -30 to 30, so size is its height.
 */
export const bolt = (x: number, y: number, size: number, paint = brass) =>
  placed(x, y, shape('M6 -30L-18 5H-3L-7 30L18 -7H3Z', paint), size / 60);
