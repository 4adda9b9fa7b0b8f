/*
 * Draws the shop's articles as SVG markup, each one string joined from the pieces that the brush
 * functions return. Later pieces cover earlier ones, so the terms run from back to front and their
 * order matters. The helpers above `goods` draw parts that recur or need arithmetic; plumes, twigs
 * and split leaves are drawn around a foot at 0 0 and then moved into the 600-unit square by
 * `turned`. The strings are built once, as the module loads, so the constants must stand before
 * `goods`. Scenes later scale and shift the finished strings.
 */
import { box, darker, lighter, oval, round, shape, stroke, turned } from './brush';

/**
 * The colours from here to `glow` are shared: changing one recolours each article that names it,
 * along with the tones that `darker` and `lighter` derive from it.
 */
const clay = '#c96f4a';
const rose = '#d98f7a';
/**
 * The band on the noodle bowl has this value written out, so it doesn't follow a change made here.
 */
const cream = '#f3e6d2';
const linen = '#e8d9bf';
const oak = '#c99a62';
const walnut = '#7a4f35';
/**
 * The shortest pillar candle has this value written out, so it doesn't follow a change made here.
 */
const brass = '#d9a441';
const leaf = '#3f7d5a';
const sage = '#8fae8b';
const teal = '#3e6b66';
const sea = '#6f93a8';
const steel = '#41525f';
const ink = '#2f3e4e';
/**
 * The lit opening of a lampshade, laid over the shade's lower edge and therefore added after the
 * shade. The light around a lamp is a separate piece in an eight-digit colour, whose last two
 * digits are the opacity: `66` is 102 of 255, or 40%, so what lies behind shows through.
 */
const glow = '#ffe6a0';

/**
 * Draws a pot from the middle `x`, the width of its rim and the height of its body above `base`.
 * For `flowerPot(300, 190, 120, cream)` the body starts at y = 380 and the rim covers y = 368 to
 * 406, x = 205 to 395. The rim comes last and hides the body's top edge. Plants add their pot
 * after stems and leaves, so that it hides their feet. Another `base` lifts the pot: the upper
 * terracotta pot uses 344, two units below the top of its board, which is drawn later and covers
 * the foot.
 */
const flowerPot = (x: number, width: number, height: number, color: string, base = 500) =>
  shape(
    `M${x - width * 0.46} ${base - height}H${x + width * 0.46}L${x + width * 0.37} ${base - 8}Q${x + width * 0.36} ${base} ${x + width * 0.32} ${base}H${x - width * 0.32}Q${x - width * 0.36} ${base} ${x - width * 0.37} ${base - 8}Z`,
    round(color),
  ) + box(x - width / 2, base - height - 12, width, width * 0.2, 9, round(lighter(color, 0.08)));

/**
 * A fixed drawing, not a function: the wisps lie around x = 300, between y = 135 and 205, which
 * suits the speckled mug, whose rim oval begins at y = 228. An article with its opening elsewhere
 * needs paths of its own, as the espresso cups have. The opacity `b0` is 176 of 255, about 69%.
 */
const steam = stroke('M270 205C250 180 290 165 270 135M330 205C310 180 350 165 330 135', '#ffffffb0', 10);

/**
 * Takes the foot of the flame as `x` and `y`: the flame rises 62 units above it and the wick
 * reaches 10 below. The halo goes first, then the wick, then the outer flame, which covers the
 * wick's top, and last the bright core. Candles call this before drawing their wax, so that the
 * wax hides the wick's lower end: with `flame(190, 300)` the wick ends at y = 310, while that
 * candle begins at 306.
 */
const flame = (x: number, y: number) =>
  oval(x, y - 24, 110, 130, '#ffe9a855') +
  stroke(`M${x} ${y + 10}V${y - 4}`, ink, 5) +
  shape(`M${x} ${y - 62}C${x + 26} ${y - 28} ${x + 22} ${y} ${x} ${y}S${x - 26} ${y - 28} ${x} ${y - 62}Z`, '#f2a33c') +
  shape(
    `M${x} ${y - 34}C${x + 13} ${y - 16} ${x + 11} ${y - 2} ${x} ${y - 2}S${x - 13} ${y - 16} ${x} ${y - 34}Z`,
    '#ffe7a3',
  );

/**
 * Draws a feather-like head on a stem, growing upwards from its foot, which lands on `x` and `y`.
 * The tip is 262 units above the foot, so an upright plume with its foot at y = 290 reaches y =
 * 28; a foot much higher up would push the tip out of the 600-unit square. The vase places the
 * feet at y = 280 and 290, below its rim at 250, and is drawn afterwards, so the stems seem to
 * come out of it.
 */
function plume(x: number, y: number, turn: number, color: string) {
  // Up is negative y here, because the foot is the origin. The stem runs to -150 and the head
  // begins at -110, so the head must follow the stem to cover its upper 40 units. The fine lines
  // come last, or the head would hide them.
  const drawing =
    stroke('M0 0V-150', darker(color, 0.3), 5) +
    shape('M0 -110C34 -130 30 -220 0 -262C-30 -220 -34 -130 0 -110Z', color) +
    stroke('M0 -130V-235M-12 -150L-4 -170M12 -160L4 -182M-10 -190L-2 -208', darker(color, 0.14), 3);
  // Turning the joined string keeps stem, head and lines together, pivoting on the foot. `turn` is
  // in degrees; the vase gives -22 to its left plume and 20 to its right one, so that they spread
  // apart.
  return turned(x, y, turn, drawing);
}

/**
 * Draws a stem of `length` with pairs of leaves, growing upwards from its foot at `x` and `y`. The
 * leaves keep one size whatever the length, so a longer twig gets more pairs, not larger ones. To
 * draw larger leaves, change the leaf outline and the spacing of 36 together, or the pairs will
 * crowd each other.
 */
function twig(x: number, y: number, turn: number, length: number, color: string) {
  // Pairs are counted from the tip downwards, 36 units apart, and what is left over stays bare at
  // the foot. A length of 160 gives floor(4.44) = 4 pairs, at -160, -124, -88 and -52. A length of
  // 50 gives one pair, at -50, and a length below 36 gives a stem without leaves.
  const pairs = Array.from({ length: Math.floor(length / 36) }, (_, index) => -length + index * 36);
  // Each leaf is attached 20 units below its pair's position, so the four pairs of a 160-unit twig
  // sit at -140, -104, -68 and -32. A leaf is 46 long and leans 58 degrees, which lifts its tip by
  // about 24 units; the top pair therefore ends some 4 units beyond the stem. Both leaves share
  // one outline, and the second is lighter to tell the sides apart.
  const leaves = pairs.map(
    (at) =>
      turned(0, at + 20, 58, shape('M0 0C16 -10 16 -34 0 -46C-16 -34 -16 -10 0 0Z', color)) +
      turned(0, at + 20, -58, shape('M0 0C16 -10 16 -34 0 -46C-16 -34 -16 -10 0 0Z', lighter(color, 0.12))),
  );
  // The stem goes first so that the leaves cover it where they meet. Leaves and stem are turned as
  // one, after each leaf has had its own turn around its point on the stem.
  return turned(x, y, turn, stroke(`M0 0V${-length}`, darker(color, 0.25), 5) + leaves.join(''));
}

/**
 * Draws one notched leaf whose foot lands on `x` and `y`. Here `size` is a scale, not a length,
 * and it comes before `turn`, unlike the order in which `turned` takes them; swapping the two
 * numbers would still pass the type checks. At size 1 the leaf is about 190 units high and 170
 * wide, so the 0.9 used for the outer monstera leaves makes them about 173 high.
 */
function splitLeaf(x: number, y: number, size: number, turn: number, color: string) {
  // The outline starts and ends at 0 0, which must remain the foot because `turned` pivots there.
  // Straight lines cut four notches into the curved edge: the lower two reach in to x = -48 and 48
  // at y = -104, the upper two to x = -16 and 18 at y = -150.
  const outline =
    'M0 0C-60 -10 -92 -60 -84 -112L-48 -104L-78 -132C-66 -160 -44 -178 -22 -186L-16 -150L-6 -192C0 -196 6 -194 10 -190L18 -150L26 -184C50 -174 70 -154 80 -130L48 -104L86 -110C92 -58 60 -10 0 0Z';
  // Nothing clips the veins to the leaf, so they have to avoid the notches themselves. The lower
  // side veins end at y = -78, below the notches at -104; the upper ones end at y = -124, between
  // those and the notches at -150. When a notch is moved, check these ends too.
  const veins = 'M0 -8V-160M0 -50L-40 -78M0 -50L40 -78M0 -96L-32 -124M0 -96L32 -124';
  // The veins follow the outline because the filled leaf would cover them otherwise. Passing
  // `size` here scales both together, so the veins keep their place within the leaf.
  return turned(x, y, turn, shape(outline, color) + stroke(veins, darker(color, 0.22), 4), size);
}

/**
 * Places a dot on each given middle and varies its size by its position in the list. Widths cycle
 * through 8, 11 and 14, heights through 8 and 11, so the sizes repeat after six dots: index 2
 * gives 14 × 8 and index 5 gives 14 × 11. Inserting a place therefore changes the sizes of the
 * dots after it. The dots aren't clipped, so each place must lie within the glaze, and the call
 * must follow the piece it decorates.
 */
const speckles = (places: [number, number][]) =>
  places.map(([x, y], index) => oval(x, y, 8 + (index % 3) * 3, 8 + (index % 2) * 3, '#f6efe2')).join('');

/** Drawings of all articles, by picture name. Each is 600 × 600, and an article that stands has its base at y = 500. */
export const goods = {
  'mushroom-lamp':
    oval(300, 360, 440, 250, '#fff3c488') +
    shape('M262 330H338L352 470H248Z', round(cream)) +
    box(226, 462, 148, 38, 19, round(cream)) +
    shape('M120 330C120 200 200 130 300 130S480 200 480 330C480 348 430 356 300 356S120 348 120 330Z', round(clay)) +
    oval(300, 336, 300, 26, glow),
  'desk-lamp':
    shape('M196 268L60 500H400L318 224Z', '#fff1bf66') +
    stroke('M392 470L430 300L286 176', brass, 14) +
    oval(430, 300, 34, 34, ink) +
    box(310, 466, 164, 34, 17, round(ink)) +
    turned(286, 176, -25, shape('M-20 -30H20L78 78H-78Z', round(brass)) + oval(0, 78, 156, 24, glow)),
  'arc-lamp':
    stroke('M430 480C440 120 300 40 180 150', ink, 12) +
    box(350, 470, 160, 30, 12, round('#e9e2d8')) +
    shape('M120 236L50 500H320L244 236Z', '#fff1bf66') +
    shape('M90 240C90 176 130 140 180 140S270 176 270 240Z', round(brass)) +
    oval(180, 240, 150, 24, glow),
  'tripod-lamp':
    stroke('M300 270L206 494M300 270L394 494', oak, 16) +
    stroke('M300 270V494', darker(oak, 0.2), 16) +
    stroke('M246 400H354', brass, 7) +
    oval(300, 200, 380, 250, '#fff3c488') +
    shape('M220 90H380L430 270H170Z', round(linen)) +
    box(170, 260, 260, 12, 6, darker(linen, 0.2)),
  'dome-pendant':
    stroke('M300 0V170', ink, 7) +
    shape('M200 320L40 600H560L400 320Z', '#fff1bf66') +
    box(280, 160, 40, 40, 8, brass) +
    shape('M130 330C130 250 210 194 300 194S470 250 470 330Z', round('#2f5d73')) +
    oval(300, 330, 340, 36, glow) +
    oval(300, 338, 70, 34, '#fff8e0'),
  'paper-pendant':
    stroke('M300 0V130', ink, 6) +
    oval(300, 300, 440, 430, '#fff3c466') +
    oval(300, 300, 350, 330, round('#fbf1dc')) +
    stroke(
      'M176 184Q300 214 424 184M138 240Q300 274 462 240M126 300Q300 336 474 300M138 360Q300 394 462 360M176 416Q300 444 424 416',
      '#d9c7a5',
      4,
    ) +
    box(262, 126, 76, 18, 9, oak) +
    box(262, 456, 76, 16, 8, oak),
  armchair:
    stroke('M196 440L176 492M404 440L424 492', walnut, 18) +
    shape('M150 190Q150 120 220 120H380Q450 120 450 190V400H150Z', round(teal)) +
    stroke('M230 160V300M300 152V306M370 160V300', darker(teal, 0.2), 5) +
    box(176, 318, 248, 96, 34, round(lighter(teal, 0.1))) +
    box(112, 270, 86, 176, 40, round(darker(teal, 0.08))) +
    box(402, 270, 86, 176, 40, round(darker(teal, 0.08))) +
    box(180, 396, 240, 52, 16, round(darker(teal, 0.12))),
  stool:
    stroke('M300 290V492', darker(oak, 0.25), 20) +
    stroke('M230 290L186 492M370 290L414 492', oak, 20) +
    stroke('M212 400H388', darker(oak, 0.1), 10) +
    box(160, 240, 280, 56, 28, round(oak)) +
    oval(300, 246, 260, 30, lighter(oak, 0.25)),
  'side-table':
    stroke('M300 290V470', walnut, 22) +
    stroke('M300 470L200 494M300 470L400 494M300 470V496', walnut, 16) +
    oval(300, 270, 340, 66, round(darker(walnut, 0.1))) +
    oval(300, 258, 340, 62, round(lighter(walnut, 0.1))) +
    shape('M236 196H300V240Q300 256 284 256H252Q236 256 236 240Z', round(cream)) +
    stroke('M302 208Q326 210 322 230Q318 242 300 240', cream, 8) +
    box(330, 238, 90, 12, 3, clay) +
    box(338, 226, 76, 12, 3, sea),
  'ladder-shelf':
    stroke('M200 96L170 496M400 96L430 496', oak, 16) +
    [170, 270, 370, 464]
      .map((y, index) => box(190 - index * 9, y, 220 + index * 18, 14, 5, round(darker(oak, 0.14))))
      .join('') +
    [
      [218, 120, clay],
      [236, 112, sea],
      [254, 124, linen],
      [272, 116, teal],
    ]
      .map(([x, y, color]) => box(x as number, y as number, 16, 170 - (y as number), 2, color as string))
      .join('') +
    shape('M336 130H384L378 170H342Z', round(clay)) +
    twig(360, 132, -14, 50, leaf) +
    twig(360, 132, 18, 50, leaf) +
    box(206, 222, 80, 48, 6, round(linen)) +
    oval(358, 244, 50, 52, round(rose)) +
    [
      [200, 312, teal],
      [222, 320, brass],
      [242, 306, ink],
      [262, 316, rose],
    ]
      .map(([x, y, color]) => box(x as number, y as number, 18, 370 - (y as number), 2, color as string))
      .join('') +
    box(330, 334, 74, 36, 18, round(cream)) +
    box(196, 404, 120, 60, 8, round(oak)) +
    stroke('M210 424H302M210 444H302', darker(oak, 0.25), 4) +
    shape('M350 396H396V440Q396 464 373 464T350 440Z', round(sea)),
  'linen-cushion':
    shape('M136 176Q300 206 464 176Q436 340 464 500Q300 474 136 500Q164 340 136 176Z', round(linen)) +
    stroke(
      'M196 190Q212 340 196 486M232 196Q244 340 232 482M368 196Q356 340 368 482M404 190Q388 340 404 486',
      clay,
      11,
    ) +
    stroke('M300 200V478', clay, 22),
  'round-cushion':
    oval(300, 340, 350, 320, round('#b8566b')) +
    stroke(
      'M300 330C240 260 220 230 214 208M300 330C360 260 380 230 386 208M300 330C220 330 170 340 134 360M300 330C380 330 430 340 466 360M300 330C260 400 240 440 232 478M300 330C340 400 360 440 368 478',
      darker('#b8566b', 0.2),
      5,
    ) +
    oval(300, 332, 44, 40, round(lighter('#b8566b', 0.12))),
  blanket:
    [
      [400, '#d8a35d'],
      [316, cream],
      [232, '#7f9a8c'],
    ]
      .map(([y, color], index) => {
        // The rows mix numbers and strings, so each element has the type `string | number`. The
        // casts here and in the similar lists only narrow that type and convert nothing; a row
        // with its values in the wrong order would pass the type checks and spoil the path. Rows
        // run from the bottom fold to the top one, 84 units apart, while a fold is 92 high, so
        // each later fold overlaps the one below by 8.
        const top = y as number;
        const cloth = color as string;
        // Each fold is 16 units narrower than the one below and starts 8 further right, so all
        // stay centred on x = 300: the widths are 340, 324 and 308. In the top fold, index 2 with
        // `top` 232, the dark line lies at y = 278 from x = 196 to 420, and the light ones at y =
        // 254 and 302 from x = 216 to 404. The fringe is added after the folds, at fixed places
        // under the lowest one, and doesn't move with them.
        return (
          box(130 + index * 8, top, 340 - index * 16, 92, 42, round(cloth)) +
          stroke(`M${180 + index * 8} ${top + 46}H${440 - index * 10}`, darker(cloth, 0.16), 5) +
          stroke(
            `M${200 + index * 8} ${top + 22}H${420 - index * 8}M${200 + index * 8} ${top + 70}H${420 - index * 8}`,
            lighter(cloth, 0.35),
            4,
          )
        );
      })
      .join('') + stroke('M180 486V512M206 488V514M232 490V516M368 490V516M394 488V514M420 486V512', '#d8a35d', 6),
  'jute-rug':
    oval(300, 320, 470, 470, round('#cfa873')) +
    [410, 340, 270, 200, 130, 60]
      .map((size, index) => oval(300, 320, size, size, index % 2 ? round('#cfa873') : '#e9d5b0'))
      .join('') +
    Array.from({ length: 36 }, (_, index) => turned(300, 320, index * 10, stroke('M0 -236V-256', '#cfa873', 6))).join(
      '',
    ),
  'ribbed-vase':
    plume(286, 290, -22, '#e3c79f') +
    plume(318, 290, 20, '#e9d3b2') +
    plume(300, 280, -2, '#d9b98c') +
    shape(
      'M262 250H338C338 300 400 330 400 400C400 460 370 500 340 500H260C230 500 200 460 200 400C200 330 262 300 262 250Z',
      round(rose),
    ) +
    stroke(
      'M240 352C226 380 224 430 244 476M272 330C260 370 258 440 270 486M328 330C340 370 342 440 330 486M360 352C374 380 376 430 356 476M300 326V488',
      darker(rose, 0.14),
      5,
    ) +
    oval(300, 250, 76, 18, darker(rose, 0.35)),
  'bud-vases':
    twig(180, 360, -8, 160, sage) +
    twig(310, 270, 6, 130, leaf) +
    stroke('M430 390C436 330 420 290 432 250', darker(sage, 0.2), 5) +
    [0, 60, 120, 180, 240, 300].map((turn) => turned(432, 236, turn, oval(0, -20, 24, 34, '#f0b7a4'))).join('') +
    oval(432, 236, 24, 24, brass) +
    shape(
      'M166 350H194C194 390 234 410 234 450Q234 500 204 500H156Q126 500 126 450C126 410 166 390 166 350Z',
      round(sea),
    ) +
    shape(
      'M292 262H328V330C350 350 356 400 356 440Q356 500 330 500H290Q264 500 264 440C264 400 270 350 292 330Z',
      round(cream),
    ) +
    shape(
      'M418 384H446C446 410 482 420 482 456Q482 500 450 500H414Q382 500 382 456C382 420 418 410 418 384Z',
      round(clay),
    ),
  'jar-candle':
    flame(300, 250) +
    shape('M190 240H410V460Q410 500 370 500H230Q190 500 190 460Z', '#ffffff77') +
    shape('M200 300H400V456Q400 490 366 490H234Q200 490 200 456Z', round('#f0dcc0')) +
    oval(300, 300, 200, 30, '#fdf2de') +
    stroke('M300 296V262', ink, 5) +
    box(226, 352, 148, 96, 6, '#fffaf0') +
    stroke('M262 426H338', ink, 5) +
    shape('M300 410C270 404 274 372 296 370L300 360L304 370C326 372 330 404 300 410Z', '#7d5a80') +
    stroke('M210 262V470', '#ffffffaa', 8),
  'pillar-candles':
    flame(190, 300) +
    flame(304, 190) +
    flame(414, 360) +
    box(140, 306, 100, 194, 12, round('#e5b45c')) +
    box(250, 196, 108, 304, 12, round('#edc57a')) +
    box(366, 366, 96, 134, 12, round('#d9a441')) +
    oval(190, 312, 92, 16, '#f7deaa') +
    oval(304, 202, 100, 16, '#f9e6bd') +
    oval(414, 372, 88, 16, '#f2d08a') +
    shape('M252 210V262Q260 274 266 262V240Q274 226 282 240V250Q290 260 296 250V210Z', '#f9e6bd'),
  'wall-clock':
    oval(300, 300, 380, 380, round(walnut)) +
    oval(300, 300, 326, 326, '#fbf3e4') +
    Array.from({ length: 12 }, (_, hour) =>
      turned(300, 300, hour * 30, box(-4, -148, 8, hour % 3 ? 18 : 34, 4, walnut)),
    ).join('') +
    stroke('M300 300L228 246', ink, 14) +
    stroke('M300 300L400 226', ink, 9) +
    oval(300, 300, 28, 28, clay),
  'arched-mirror':
    shape('M170 500V230A130 130 0 0 1 430 230V500Z', round(brass)) +
    shape('M188 482V230A112 112 0 0 1 412 230V482Z', '#cfe0e6') +
    shape('M188 400L400 178Q412 200 412 230V262L192 482H188Z', '#e4eff2') +
    shape('M240 482L412 310V346L276 482Z', '#e4eff2'),
  'speckled-mug':
    steam +
    stroke('M392 300C470 290 480 420 384 420', darker(sea, 0.1), 30) +
    shape('M190 250H410V430Q410 500 340 500H260Q190 500 190 430Z', round(sea)) +
    oval(300, 250, 220, 44, lighter(sea, 0.25)) +
    oval(300, 254, 190, 32, '#5b3a29') +
    speckles([
      [230, 320],
      [262, 372],
      [222, 420],
      [300, 330],
      [318, 402],
      [282, 452],
      [350, 350],
      [360, 440],
      [246, 468],
    ]),
  'espresso-cups':
    [
      [196, 500, clay],
      [404, 500, cream],
    ]
      .map(([x, y, color]) => {
        // The `y` of a row is the ground under the saucer, and the rest of the cup is measured up
        // from it: with 500, the cup's foot is at 476 and its rim at 362. The steam after this
        // list has fixed coordinates, so moving a cup means moving its wisps as well.
        const [left, base, glaze] = [x as number, y as number, color as string];
        // Saucer first, then the handle, then the cup, which covers both ends of the handle: they
        // start 52 and 44 units from the middle, inside the cup's half width of 62. In the cup's
        // path, `T` mirrors the control point of the `Q` before it, so the left wall repeats the
        // right one without being spelled out. The coffee is last and narrower than the rim, 104
        // against 124, which leaves a ring of lighter glaze.
        return (
          oval(left, base - 14, 200, 34, round(darker(glaze, 0.08))) +
          oval(left, base - 20, 196, 28, round(lighter(glaze, 0.12))) +
          stroke(
            `M${left + 52} ${base - 112}Q${left + 96} ${base - 110} ${left + 82} ${base - 74}Q${left + 74} ${base - 56} ${left + 44} ${base - 62}`,
            darker(glaze, 0.1),
            13,
          ) +
          shape(
            `M${left - 62} ${base - 138}H${left + 62}Q${left + 62} ${base - 24} ${left} ${base - 24}T${left - 62} ${base - 138}Z`,
            round(glaze),
          ) +
          oval(left, base - 138, 124, 26, lighter(glaze, 0.25)) +
          oval(left, base - 136, 104, 18, '#6b4229')
        );
      })
      .join('') +
    stroke(
      'M180 320C164 300 196 288 180 264M212 320C196 300 228 288 212 264M390 320C374 300 406 288 390 264M422 320C406 300 438 288 422 264',
      '#ffffffb0',
      8,
    ),
  teapot:
    stroke('M408 300C490 280 500 420 396 420', darker(sage, 0.14), 26) +
    shape('M196 330C150 330 130 290 112 250L140 238C160 280 190 300 230 300Z', round(darker(sage, 0.06))) +
    shape('M180 390C180 300 230 260 300 260S420 300 420 390Q420 500 340 500H260Q180 500 180 390Z', round(sage)) +
    shape('M226 270C226 238 258 224 300 224S374 238 374 270Q300 290 226 270Z', round(lighter(sage, 0.14))) +
    oval(300, 216, 36, 36, round(walnut)) +
    speckles([
      [230, 380],
      [262, 430],
      [300, 350],
      [330, 412],
      [290, 470],
      [360, 370],
      [368, 440],
      [226, 440],
    ]),
  'gooseneck-kettle':
    stroke('M214 200C214 110 386 110 386 200', walnut, 24) +
    stroke('M392 440C470 430 440 262 512 240', darker(steel, 0.1), 24) +
    shape('M232 220H368L414 440Q424 500 374 500H226Q176 500 186 440Z', round(steel)) +
    shape('M219 288H381L392 340H208Z', round(brass)) +
    box(222, 200, 156, 28, 14, round(lighter(steel, 0.16))) +
    box(282, 168, 36, 36, 16, walnut),
  'french-press':
    stroke('M394 250C470 250 470 420 394 420', ink, 22) +
    box(206, 220, 188, 272, 18, '#ffffff88') +
    shape('M214 330H386V470Q386 484 372 484H228Q214 484 214 470Z', round('#6b4229')) +
    box(214, 318, 172, 16, 4, '#a9794f') +
    stroke('M300 130V318', '#b7bfc4', 9) +
    stroke('M222 236V300', '#ffffffcc', 8) +
    box(196, 200, 208, 34, 14, round(brass)) +
    oval(300, 128, 50, 44, round(ink)) +
    box(196, 474, 208, 26, 10, round(brass)) +
    stroke('M206 300H394', brass, 7),
  'pour-over':
    shape('M244 290H356L416 456Q426 500 376 500H224Q174 500 184 456Z', '#ffffff99') +
    shape('M207 400H393L411 454Q420 490 376 490H224Q180 490 189 454Z', round('#7a4a2c')) +
    shape('M196 140H404L336 290H264Z', round('#fdf6e8')) +
    stroke('M228 150L278 280M264 148L290 280M336 148L310 280M372 150L322 280M300 146V280', '#e3d6bd', 4) +
    oval(300, 142, 208, 34, '#5b3a29') +
    box(240, 272, 120, 44, 10, round(oak)) +
    oval(300, 294, 16, 16, walnut) +
    stroke('M232 346L214 400', '#ffffffcc', 8),
  'noodle-bowl':
    oval(300, 310, 400, 100, round(darker('#2f5d73', 0.06))) +
    oval(300, 312, 360, 78, '#e8b467') +
    stroke(
      'M160 312C190 290 210 334 240 312S290 290 320 312M180 326C210 306 230 342 260 326S310 306 340 326M230 296C250 284 268 304 290 294',
      '#fbe6b8',
      9,
    ) +
    oval(380, 306, 82, 44, '#fff8ec') +
    oval(384, 306, 40, 24, '#f2a33c') +
    [
      [236, 296],
      [268, 340],
      [330, 338],
      [210, 320],
    ]
      .map(([x, y]) => oval(x!, y!, 22, 12, leaf))
      .join('') +
    stroke('M330 250L500 150M350 262L516 172', clay, 10) +
    shape(
      'M100 312H500C500 420 430 486 360 486H240C170 486 100 420 100 312C140 372 460 372 500 312Z',
      round('#2f5d73'),
    ) +
    stroke('M128 386Q300 446 472 386', '#f3e6d2', 8) +
    box(236, 482, 128, 18, 8, round(darker('#2f5d73', 0.12))),
  'dinner-plates':
    [cream, rose, cream, sea, cream]
      .map(
        (glaze, index) =>
          oval(300, 476 - index * 22, 400, 48, round(darker(glaze, 0.06))) +
          oval(300, 468 - index * 22, 400, 44, round(glaze)),
      )
      .join('') +
    oval(300, 378, 270, 26, darker(cream, 0.07)) +
    twig(268, 374, 62, 110, leaf),
  carafe:
    shape(
      'M256 150H344V250C344 300 410 330 410 410Q410 500 340 500H260Q190 500 190 410C190 330 256 300 256 250Z',
      '#ffffffa0',
    ) +
    shape(
      'M204 380Q300 396 396 380Q402 396 402 412Q402 490 338 490H262Q198 490 198 412Q198 396 204 380Z',
      '#a9d3dbcc',
    ) +
    oval(300, 384, 194, 24, '#c9e6eb') +
    oval(270, 420, 64, 64, '#f2c94c') +
    oval(270, 420, 50, 50, '#f9e08f') +
    stroke('M270 398V442M251 409L289 431M251 431L289 409', '#f2c94c', 4) +
    twig(350, 470, -16, 80, leaf) +
    stroke('M222 350C210 380 206 430 224 462', '#ffffffdd', 9) +
    oval(300, 136, 76, 76, round(oak)) +
    box(256, 160, 88, 14, 7, '#ffffffcc'),
  casserole:
    stroke(
      'M130 330H90Q72 330 72 350T92 372H130M470 330H510Q528 330 528 350T508 372H470',
      darker('#d98b3a', 0.12),
      22,
    ) +
    shape('M120 290H480V440Q480 500 420 500H180Q120 500 120 440Z', round('#d98b3a')) +
    shape('M130 284C130 230 210 206 300 206S470 230 470 284Z', round(lighter('#d98b3a', 0.12))) +
    box(108, 276, 384, 28, 14, round(darker('#d98b3a', 0.08))) +
    oval(300, 196, 60, 38, round(ink)),
  'iron-pan':
    turned(300, 300, 45, box(-23, -360, 46, 190, 23, round(walnut)) + oval(0, -334, 16, 24, '#f4e7c8')) +
    oval(286, 330, 390, 390, round(ink)) +
    oval(286, 330, 326, 326, '#3d4f61') +
    shape(
      'M190 330C170 270 240 224 290 244C350 220 410 270 392 330C410 400 340 430 290 412C230 436 176 394 190 330Z',
      '#fffaf0',
    ) +
    oval(294, 328, 96, 92, '#f2a33c') +
    oval(280, 314, 34, 26, '#ffd27a') +
    [
      [220, 420],
      [372, 234],
      [206, 250],
    ]
      .map(([x, y], index) => turned(x!, y!, index * 50, shape('M0 0C14 -8 14 -26 0 -34C-14 -26 -14 -8 0 0Z', sage)))
      .join(''),
  'olive-board':
    turned(
      300,
      300,
      14,
      box(-30, -250, 60, 130, 28, round(oak)) +
        oval(0, -218, 22, 22, '#f4ead9') +
        box(-130, -150, 260, 380, 54, round(oak)) +
        stroke(
          'M-96 -90C-40 -40 -70 40 -90 180M-30 -140C10 -60 -20 60 -30 214M40 -140C70 -40 30 60 50 214M100 -70C70 20 100 100 90 180',
          darker(oak, 0.14),
          5,
        ),
    ) +
    oval(250, 400, 104, 100, '#d9584a') +
    turned(250, 356, 0, shape('M0 0L-26 -16L-8 -12L0 -30L8 -12L26 -16Z', leaf)) +
    oval(350, 432, 70, 68, '#e2705c') +
    turned(350, 402, 0, shape('M0 0L-18 -12L-6 -9L0 -22L6 -9L18 -12Z', leaf)),
  'beech-spoons':
    turned(
      280,
      350,
      -20,
      box(-9, -220, 18, 220, 9, round(oak)) +
        oval(0, -226, 64, 92, round(oak)) +
        oval(0, -228, 40, 62, darker(oak, 0.16)),
    ) +
    turned(
      304,
      350,
      3,
      box(-9, -240, 18, 240, 9, round(walnut)) +
        box(-30, -300, 60, 96, 14, round(walnut)) +
        stroke('M-10 -280V-226M10 -280V-226', '#e6e0d2', 6),
    ) +
    turned(
      326,
      350,
      24,
      box(-9, -210, 18, 210, 9, round(lighter(oak, 0.2))) + oval(0, -220, 58, 84, round(lighter(oak, 0.2))),
    ) +
    shape('M190 300H410V446Q410 500 356 500H244Q190 500 190 446Z', round(cream)) +
    stroke('M190 360H410M190 380H410', sea, 8) +
    oval(300, 300, 220, 34, darker(cream, 0.18)),
  'pepper-mill':
    shape(
      'M236 250H364C364 330 330 350 340 400C346 440 372 450 372 500H228C228 450 254 440 260 400C270 350 236 330 236 250Z',
      round(oak),
    ) +
    box(226, 236, 148, 26, 13, round(darker(oak, 0.14))) +
    shape('M232 236C232 170 262 148 300 148S368 170 368 236Z', round(lighter(oak, 0.1))) +
    oval(300, 134, 44, 44, round(brass)) +
    [
      [424, 490],
      [452, 494],
      [438, 476],
      [182, 492],
      [158, 488],
    ]
      .map(([x, y]) => oval(x!, y!, 16, 16, ink))
      .join(''),
  monstera:
    stroke(
      'M300 400C290 330 220 300 190 260M300 400C300 300 310 250 318 210M300 400C320 330 380 310 420 270',
      darker(leaf, 0.2),
      10,
    ) +
    splitLeaf(184, 296, 0.9, -48, leaf) +
    splitLeaf(424, 304, 0.9, 46, darker(leaf, 0.12)) +
    splitLeaf(316, 254, 1, 4, lighter(leaf, 0.12)) +
    splitLeaf(250, 372, 0.68, -70, lighter(leaf, 0.06)) +
    splitLeaf(362, 376, 0.64, 74, leaf) +
    flowerPot(300, 190, 120, cream),
  'snake-plant':
    [
      [250, -16, 250, leaf],
      [350, 17, 240, darker(leaf, 0.1)],
      [274, -6, 310, lighter(leaf, 0.08)],
      [328, 7, 290, leaf],
      [300, 0, 230, lighter(leaf, 0.16)],
    ]
      .map(([x, turn, length, color]) => {
        // Blades are listed from back to front, so the shortest, with 230 units, comes last and
        // stands before the others. `length` is measured from the pivot at y = 380 to the tip:
        // that upright front blade ends at y = 150.
        const tall = length as number;
        // Both sides bulge around half the length and close in a point. For a length of 250 the
        // control points lie at -125 and -212.5 and the tip at -250. The foot reaches 20 units
        // below the pivot, to y = 400 on the upright blade, where the pot's rim, from y = 360 to
        // 402, hides its flat end.
        const blade = `M-24 20C-34 ${-tall * 0.5} -20 ${-tall * 0.85} 0 ${-tall}C20 ${-tall * 0.85} 34 ${-tall * 0.5} 24 20Z`;
        // Arched bands at fixed shares of the length, so longer blades have them further apart: a
        // length of 250 puts them at -50, -90, -130 and -170. Their width stays at 32 units for
        // each blade. The control point is 14 units higher than the ends, which raises the middle
        // of the arch by half of that, 7 units.
        const bands = [0.2, 0.36, 0.52, 0.68]
          .map((part) => `M-16 ${-tall * part}Q0 ${-tall * part - 14} 16 ${-tall * part}`)
          .join('');
        // The pale blade is drawn at full size and the coloured one over it at 0.8, which leaves a
        // pale edge. Both are scaled from the pivot near the foot, so the edge is widest at the
        // top: on a 250-unit blade the colour ends at -200 and the last 50 units stay pale. The
        // inner `turned` neither moves nor turns anything and is there for its scale. The bands
        // come last, over both.
        return turned(
          x as number,
          380,
          turn as number,
          shape(blade, '#dfe3a1') +
            turned(0, 0, 0, shape(blade, color as string), 0.8) +
            stroke(bands, darker(color as string, 0.24), 5),
        );
      })
      .join('') + flowerPot(300, 210, 128, ink),
  'flowering-cactus':
    shape('M250 400V230Q250 180 300 180T350 230V400Z', round(sage)) +
    stroke('M252 330H214Q196 330 196 306V270', sage, 40) +
    stroke('M348 300H388Q406 300 406 276V236', darker(sage, 0.12), 40) +
    stroke('M276 210V390M300 196V390M324 210V390', darker(sage, 0.16), 4) +
    [-60, -30, 0, 30, 60].map((turn) => turned(300, 186, turn, oval(0, -22, 26, 42, '#e98a8a'))).join('') +
    oval(300, 178, 24, 20, '#f7d9a0') +
    flowerPot(300, 200, 110, clay),
  'terracotta-pots':
    flowerPot(300, 160, 104, lighter(clay, 0.16), 344) +
    flowerPot(196, 190, 130, clay) +
    flowerPot(404, 190, 130, darker(clay, 0.12)) +
    box(150, 342, 300, 16, 6, round(oak)),
  'watering-can':
    stroke('M250 240C260 130 420 130 440 280', darker(brass, 0.12), 20) +
    stroke('M220 430C150 410 150 270 96 214', brass, 26) +
    turned(
      92,
      208,
      -42,
      shape('M-14 16H14L40 -22H-40Z', round(darker(brass, 0.08))) + oval(0, -22, 80, 18, darker(brass, 0.25)),
    ) +
    shape('M210 260H430L446 470Q448 500 418 500H222Q192 500 194 470Z', round(brass)) +
    oval(320, 260, 220, 36, darker(brass, 0.3)) +
    stroke('M204 340H436', lighter(brass, 0.3), 8),
  'garden-tools':
    turned(
      220,
      300,
      -12,
      box(-17, -190, 34, 150, 17, round(oak)) +
        stroke('M0 -170V-160', clay, 10) +
        box(-7, -46, 14, 60, 4, '#9aa8b0') +
        shape('M-46 10H46V110C46 160 16 190 0 204C-16 190 -46 160 -46 110Z', round('#9aa8b0')),
    ) +
    turned(
      390,
      300,
      12,
      box(-17, -190, 34, 150, 17, round(oak)) +
        stroke('M0 -170V-160', clay, 10) +
        box(-7, -46, 14, 60, 4, '#9aa8b0') +
        stroke('M-40 190V50Q-40 20 0 20T40 50V190M0 20V194', '#8997a0', 15),
    ),
} satisfies Record<string, string>;

/**
 * The union of the keys above, so a new drawing extends it by itself. This relies on `satisfies`,
 * which checks that the values are strings yet keeps the key names; annotating `goods` as
 * `Record<string, string>` would widen this type to `string`, and misspelt articles would go
 * unnoticed. Renaming a key also renames the picture of a product that shows it, because the
 * products album uses the article as its title.
 */
export type Article = keyof typeof goods;
