/*
 * Builds outdoor things and a potted plant as strings of SVG markup, for scenes to join. Many are
 * drawn at fixed measures around a point at 0, 0, then moved and scaled by placed, so the divisor
 * in each call is the size at which the drawing was made. Within a drawing, later markup covers
 * earlier markup, so the order of the sums matters.
 */
import {
  accent,
  ball,
  block,
  box,
  brass,
  clay,
  leaf,
  linen,
  oak,
  oval,
  paper,
  placed,
  shade,
  shaded,
  shape,
  slate,
  stroke,
} from './paint';

/** What lies behind a scene and holds it together: a light, and the ground. Things stand on y = 348. */
export const backdrop = oval(280, 190, 330, 330, `${accent}/0.17`) + box(30, 346, 500, 12, 6, `${accent}/0.35`);

export const cloud = (x: number, y: number, size: number, paint = `${paper} ${accent}/0.2`) =>
  placed(
    x,
    y,
    shape('M-42 16C-60 16 -60 -8 -40 -8C-40 -30 -8 -34 0 -16C12 -26 32 -16 30 -2C50 -4 52 16 36 16Z', paint),
    size / 100,
  );

/** These stand on their place. */
export const tree = (x: number, y: number, height: number, paint = leaf) =>
  placed(x, y, stroke('M0 0V-110M0 -46L20 -68M0 -60L-16 -78', oak, 8) + ball(0, -134, 92, 132, paint), height / 200);

/**
 * The three tiers go from the top down, each over the one above. One shade path then runs down all
 * their right flanks.
 */
export const pine = (x: number, y: number, height: number, paint = leaf) =>
  placed(
    x,
    y,
    stroke('M0 0V-30', oak, 9) +
      ['M0 -200L42 -120H-42Z', 'M0 -160L52 -70H-52Z', 'M0 -114L60 -22H-60Z']
        .map((path) => shape(path, paint))
        .join('') +
      shape('M0 -200L42 -120H22L52 -70H30L60 -22H14Z', shade),
    height / 200,
  );

export const bush = (x: number, y: number, width: number, paint = leaf) =>
  placed(
    x,
    y,
    shape('M-50 0C-62 -30 -36 -44 -26 -38C-20 -66 20 -66 24 -40C44 -48 60 -20 50 0Z', paint) +
      shape('M12 0C26 -20 26 -34 24 -40C44 -48 60 -20 50 0Z', shade),
    width / 100,
  );

/**
 * A leaf 84 high that grows up from 0, 0, the point it is turned around.
 */
const blade = 'M0 0C-20 -26 -16 -62 0 -84C16 -62 20 -26 0 0Z';

/**
 * The outer leaves come first and the upright one last, in front. The less a leaf leans, the
 * longer it is: a turn of -58 gives 1.01, a turn of -2 gives 1.39. That one reaches 40 + 84 *
 * 1.39, about 157 of the 160. The leaves start at -40, so the pot must follow to hide their ends.
 */
export const plant = (x: number, y: number, height: number, pot = clay, paint = leaf) =>
  placed(
    x,
    y,
    [-58, 54, -30, 26, -2]
      .map((turn, index) =>
        placed(0, -40, shape(blade, index % 2 ? shaded(paint) : paint), 1 + (4 - Math.abs(turn) / 15) / 10, turn),
      )
      .join('') +
      shape('M-24 -46H24L18 -4Q17 0 13 0H-13Q-17 0 -18 -4Z', pot) +
      shape('M10 -46H24L18 -4Q17 0 13 0H7Z', shade) +
      box(-27, -52, 54, 10, 4, pot),
    height / 160,
  );

const windows = (columns: number, rows: number, paint: string) =>
  shape(
    Array.from({ length: rows * columns }, (_, index) => {
      const [column, row] = [index % columns, Math.floor(index / columns)];
      // Windows are 16 wide in steps of 26, centered on 0. With 3 columns, index 4 is column 1 of
      // row 1 and begins at -8, -82.
      return `M${(column - columns / 2) * 26 + 5} ${-48 - row * 34}h16v20h-16z`;
    }).join(''),
    paint,
  );

/**
 * Its size follows from the counts and is not scaled: 3 columns and 5 rows give 90 by 200. The
 * windows come after the block, so its shade does not dim them.
 */
export const tower = (x: number, y: number, columns: number, rows: number, paint: string, light = paper) =>
  placed(
    x,
    y,
    block(-columns * 13 - 6, -rows * 34 - 30, columns * 26 + 12, rows * 34 + 30, 6, paint) +
      windows(columns, rows, light),
  );

export const house = (x: number, y: number, width: number, paint = linen, roof = accent) =>
  placed(
    x,
    y,
    box(22, -122, 14, 36, 2, clay) +
      block(-46, -70, 92, 70, 2, paint) +
      shape('M-58 -66L0 -116L58 -66Z', roof) +
      shape('M0 -116L58 -66H26Z', shade) +
      box(-34, -52, 22, 24, 3, slate) +
      shape('M6 0V-34Q6 -46 18 -46T30 -34V0Z', roof),
    width / 116,
  );

export const lamp = (x: number, y: number, height: number) =>
  placed(
    x,
    y,
    stroke('M0 0V-150M0 -150H22', slate, 6) +
      shape('M10 -150H38L32 -138H16Z', slate) +
      oval(24, -136, 16, 8, '#ffdf94'),
    height / 150,
  );

export const sun = (x: number, y: number, size: number, paint = '#efbb62') => oval(x, y, size, size, paint);

/** The light is on its left here, too. */
export const moon = (x: number, y: number, size: number, paint = '#efbb62') =>
  placed(x, y, shape('M12 -48A50 50 0 1 0 48 14A40 40 0 1 1 12 -48Z', paint), size / 100);

/**
 * The foot is fixed at y = 348. The bends lie at 1.3 times the height because such a curve rises
 * only to three quarters of them: 76 high gives a top 74 above the ground.
 */
export const hill = (x: number, width: number, height: number, paint: string) =>
  shape(
    `M${x - width / 2} 348C${x - width * 0.3} ${348 - height * 1.3} ${x + width * 0.3} ${348 - height * 1.3} ${x + width / 2} 348Z`,
    paint,
  );

/**
 * The height is that of the hub, so the blades reach beyond it. The hub comes last and covers
 * their roots.
 */
export const turbine = (x: number, y: number, height: number, turn: number) =>
  placed(
    x,
    y,
    shape('M-5 0L-2.5 -200H2.5L5 0Z', slate) +
      placed(
        0,
        -200,
        [0, 120, 240]
          .map((angle) => placed(0, 0, shape('M-4 0C-12 -30 -4 -66 0 -78C4 -66 6 -30 4 0Z', linen), 1, angle + turn))
          .join('') + oval(0, 0, 13, 13, accent),
      ),
    height / 200,
  );

/**
 * Four long ovals crossing at their middles make eight petals.
 */
export const sunflower = (x: number, y: number, height: number) =>
  placed(
    x,
    y,
    stroke('M0 0V-100', leaf, 6) +
      shape(
        'M0 -36C-30 -36 -34 -58 -32 -64C-10 -64 0 -54 0 -36ZM0 -24C26 -24 32 -42 30 -50C10 -50 0 -40 0 -24Z',
        leaf,
      ) +
      [0, 45, 90, 135].map((turn) => placed(0, -108, oval(0, 0, 16, 62, brass), 1, turn)).join('') +
      oval(0, -108, 28, 28, '#8a5f3e'),
    height / 140,
  );
