/*
 * Builds the pictures of everyday life and nature as strings of SVG, computed once when the module
 * loads. A scene is a sum of fragments painted in the order in which they are joined, so sky and
 * hills generally come first and people and things in front of them later. The constants before
 * the scenes are of two kinds: some are drawn around an origin of their own and need `placed` or a
 * figure to carry them, others already use the coordinates of the one scene they belong to. Most
 * things stand on a ground line at y 348, and heights above it are negative in parts with their
 * own origin.
 */
import { bush, cloud, hill, house, lamp, moon, pine, sun, sunflower, tower, tree, turbine } from './outdoors';
import {
  accent,
  ball,
  block,
  box,
  brass,
  clay,
  deep,
  leaf,
  linen,
  oak,
  oval,
  pale,
  paper,
  placed,
  shade,
  shape,
  slate,
  soft,
  stroke,
} from './paint';
import { auburn, blond, brown, dark, person, skins, someone } from './person';
import { bench, car, dog } from './symbols';
import { bolt, button, card, check, heart, laptop, lines, parcel, phone, shoppingBag, sign, star } from './things';

/**
 * The origin is at the middle of the underside, so the apple stands on whatever height it is
 * placed at: in "Healthy options" one stands at y 276, the top of the table, and the same drawing,
 * slightly larger, is carried by the person. Keep the lowest point at 0, or the one on the table
 * will float or sink.
 */
const apple =
  shape('M0 -34C-30 -42 -32 0 -10 0Q-4 0 0 -3Q4 0 10 0C32 0 30 -42 0 -34Z', clay) +
  stroke('M0 -34Q0 -44 5 -48', oak, 4) +
  shape('M5 -40C10 -52 22 -52 26 -48C22 -38 12 -36 5 -40Z', leaf);

/**
 * The fruit is painted before the basket, whose rim at y -16 then hides the lower part of each
 * piece: the first spans -32 to -8, so its lowest 8 disappear. The basket reaches from x -10 to
 * 62, mostly to one side of its origin, because it is handed to a figure to carry and not placed
 * by its middle.
 */
const basket =
  oval(6, -20, 24, 24, clay) +
  oval(28, -22, 24, 24, leaf) +
  oval(46, -18, 22, 22, brass) +
  shape('M-10 -16H62L54 16Q53 20 48 20H4Q-1 20 -2 16Z', oak);

/**
 * Sits on y 0, with its ears reaching about -162; at the scale of 1.12 in `empty` that is some 181
 * above the ground. Tail, body, ears and head share one paint and overlap, so they merge into one
 * outline: the head spans -149 to -93 and covers both the base of the ears and the top of the
 * body. The shade repeats the right edge of the body point for point, so a change to that edge
 * belongs in both paths. The face comes last, or the head would cover it.
 */
const cat =
  stroke('M-30 -7C-74 -2 -80 -50 -52 -54', accent, 13) +
  shape('M-38 0C-48 -44 -20 -84 0 -104H34C46 -70 44 -24 46 -5Q46 0 40 0Z', accent) +
  shape('M20 0C28 -36 28 -70 24 -100H34C46 -70 44 -24 46 -5Q46 0 40 0Z', shade) +
  shape('M-14 -124L-13 -158Q-12 -162 -8 -160L12 -146H30L49 -161Q53 -163 54 -158L56 -124Z', accent) +
  oval(21, -121, 72, 56, accent) +
  stroke('M24 -124Q28 -120 32 -124M42 -124Q46 -120 50 -124', paper, 4) +
  shape('M33 -115H41L37 -111Z', paper);

const butterfly =
  shape('M-2 0C-10 -26 -34 -24 -30 -8C-28 2 -12 4 -2 0ZM2 0C10 -26 34 -24 30 -8C28 2 12 4 2 0Z', brass) +
  shape('M-2 0C-20 0 -24 14 -16 18C-8 20 -2 8 -2 0ZM2 0C20 0 24 14 16 18C8 20 2 8 2 0Z', clay) +
  stroke('M0 -6V10', oak, 4);

/**
 * Drawn in the coordinates of "Healthy options", where the bowl's lowest point, y 276, is the top
 * of the table; to move the salad, wrap it all in `placed` instead of changing single numbers.
 * Each row gives a leaf's x, y and turn, and the turns run from -30 to 36 so that the leaves fan
 * out. The bowl follows the vegetables and hides what lies below its rim at 226: the first one
 * spans 206 to 238, so 20 of its 32 remain visible.
 */
const salad =
  [
    [330, 214, -30],
    [352, 204, -8],
    [384, 206, 14],
    [408, 218, 36],
  ]
    .map(([x, y, turn]) => placed(x!, y!, shape('M0 34C-24 20 -22 -14 0 -30C22 -14 24 20 0 34Z', leaf), 1, turn))
    .join('') +
  oval(346, 222, 32, 32, clay) +
  oval(392, 226, 30, 30, brass) +
  shape('M306 226H430C430 258 404 276 368 276S306 258 306 226Z', accent) +
  shape('M400 226H430C430 250 416 266 394 272C402 260 402 240 400 226Z', shade);

/**
 * Belongs to `mobile_sell` alone and uses its coordinates. Seven stripes of 25 run from 194 to
 * 369, wider than the phone below them, and their odd number gives both ends the same paint. The
 * bar that the scene paints afterwards hides their upper edge and extends 4 beyond either end, so
 * it must be resized if the number or width of the stripes changes.
 */
const awning = [0, 1, 2, 3, 4, 5, 6]
  .map((stripe) => {
    // The stripes touch without a gap: the last, number 6, starts at 344 and ends at 369.
    const left = 194 + stripe * 25;
    // After the first point the path is relative: 25 to the right, 34 down, then a half circle
    // back to the left that bulges downwards to y 162.5. Its radius of 12.5 is half the stripe's
    // width and has to change with it.
    return shape(`M${left} 116h25v34a12.5 12.5 0 0 1 -25 0z`, stripe % 2 ? paper : accent);
  })
  .join('');

/**
 * The parameter `awning` is a paint and hides the drawing of the same name above. Only the wall
 * follows the height; window, door and awning keep their distance from the ground, so the height
 * should exceed the 120 at which the awning begins. The width is shared out between window and
 * door: at 136 the window spans 14 to 82 and the door 94 to 122. The door takes half the width
 * less 40, so a shop needs more than 80.
 */
const shopFront = (x: number, width: number, height: number, paint: string, awning: string) => {
  // Picks the whole number of stripes that comes closest to 22 each. The two shops, 136 and 124
  // wide, give 6.2 and 5.6, so both get 6.
  const count = Math.round(width / 22);
  // Dividing the width again makes the stripes end exactly at the wall's edge: they are about 22.7
  // wide for the first shop and 20.7 for the second. Half of this is also the radius of the
  // scallops below.
  const strip = width / count;
  // Moves the shop so that x is its left edge and its foot is on the ground. The awning is painted
  // last because its scallops hang from -94 down to about -83, just over the top of the window at
  // -84. The bag and the heart above the awnings aren't part of the shop: `walking_around` draws
  // them at 116 and 254, the middles of its two walls, so they have to be moved along with a shop.
  return placed(
    x,
    348,
    block(0, -height, width, height, 5, paint) +
      box(14, -84, width * 0.5, 58, 4, paper) +
      box(width * 0.5 + 26, -84, width * 0.5 - 40, 84, 4, slate) +
      Array.from({ length: count }, (_, index) =>
        shape(
          `M${index * strip} -120H${(index + 1) * strip}V-94A${strip / 2} ${strip / 2} 0 0 1 ${index * strip} -94Z`,
          index % 2 ? paper : awning,
        ),
      ).join(''),
  );
};

/** Each by the name of its file. */
export const everydayScenes: Record<string, string> = {
  city_walk:
    tower(130, 348, 3, 5, soft) +
    tower(220, 348, 3, 7, accent) +
    tower(400, 348, 4, 4, soft) +
    sun(350, 90, 54) +
    cloud(420, 110, 90) +
    cloud(110, 90, 70) +
    tree(465, 348, 150) +
    lamp(80, 348, 170) +
    bush(150, 348, 80) +
    someone(300, 0.9, 'walking', { hair: ['long', brown], skin: skins[1], top: clay, bottom: linen, shoes: accent }),
  dream_world:
    moon(262, 196, 250, accent) +
    placed(
      284,
      332,
      person('resting', { hair: ['bob', auburn], skin: skins[0], top: paper, bottom: clay, shoes: slate }),
      0.8,
    ) +
    placed(
      448,
      122,
      stroke('M-16 36L-9 62M16 36L9 62', oak, 3) +
        ball(0, 0, 76, 84, clay) +
        oval(0, 0, 34, 84, linen) +
        block(-12, 60, 24, 17, 4, oak),
    ) +
    [
      [110, 90, 22],
      [176, 44, 12],
      [330, 60, 16],
      [390, 210, 14],
      [72, 200, 13],
    ]
      .map(([x, y, size]) => star(x!, y!, size!))
      .join('') +
    cloud(130, 316, 150) +
    cloud(420, 322, 170) +
    cloud(280, 334, 130),
  empty:
    shape('M226 244L176 216L250 204L272 244ZM412 244L464 218L392 204L368 244Z', oak) +
    shape('M226 244H412V234L392 218H250Z', '#8a5f3e') +
    block(226, 242, 186, 106, 4, '#d3a36d') +
    stroke('M246 330H286M246 318H272', '#a8764a', 5) +
    placed(152, 348, cat, 1.12) +
    stroke('M316 196C290 164 352 160 340 128', soft, 4) +
    placed(334, 104, butterfly, 1, 16),
  energizer:
    box(352, 70, 48, 22, 7, slate) +
    block(308, 86, 136, 262, 24, slate) +
    box(320, 98, 112, 238, 15, paper) +
    [278, 226, 174].map((y) => box(329, y, 94, 46, 8, accent)).join('') +
    box(329, 122, 94, 46, 8, pale) +
    bolt(376, 224, 108) +
    placed(
      176,
      334,
      person('running', {
        hair: ['bun', dark],
        skin: skins[3],
        top: accent,
        bottom: clay,
        shoes: brass,
        sleeves: 'short',
      }),
      0.94,
    ) +
    stroke('M52 150H96M40 190H78M60 234H92', soft, 6) +
    bolt(274, 84, 40) +
    bolt(480, 130, 34),
  environment:
    sun(196, 92, 56) +
    turbine(390, 348, 220, 20) +
    turbine(462, 348, 160, -14) +
    hill(395, 240, 90, soft) +
    hill(180, 280, 76, accent) +
    tree(110, 322, 150) +
    pine(456, 330, 116) +
    cloud(300, 72, 84) +
    placed(
      230,
      342,
      person('kneeling', { hair: ['curls', brown], skin: skins[2], top: clay, bottom: slate, shoes: linen }),
      0.98,
    ) +
    placed(
      322,
      348,
      stroke('M0 0V-50', leaf, 5) +
        shape(
          'M0 -40C-30 -40 -34 -62 -32 -70C-10 -70 0 -58 0 -40ZM0 -48C26 -48 32 -66 30 -76C10 -76 0 -66 0 -48Z',
          leaf,
        ) +
        shape('M-26 0Q0 -22 26 0Z', oak),
    ),
  farm_girl:
    sun(150, 96, 54) +
    shape('M270 348V190L300 132L376 96L452 132L482 190V348Z', accent) +
    shape('M376 96L452 132L482 190V348H440V190L420 132Z', shade) +
    stroke('M262 194L296 128L376 90L456 128L490 194', linen, 10) +
    box(352, 146, 48, 40, 4, paper) +
    box(328, 236, 96, 112, 3, linen) +
    stroke('M334 242L418 342M418 242L334 342M376 240V346', accent, 5) +
    sunflower(70, 348, 170) +
    sunflower(120, 348, 120) +
    sunflower(500, 348, 130) +
    someone(
      222,
      0.96,
      'carrying',
      { hair: ['long', blond], skin: skins[0], top: paper, bottom: clay, shoes: oak, skirt: true, hat: true },
      basket,
    ),
  'Healthy options':
    placed(
      300,
      60,
      card(
        136,
        104,
        [20, 50, 80]
          .map((y, index) => check(24, y, 18, [accent, leaf, leaf][index]) + lines(44, y - 4, [[70, 54, 62][index]!]))
          .join(''),
      ),
    ) +
    box(236, 276, 270, 14, 6, oak) +
    stroke('M262 290V346M480 290V346', '#a8764a', 10) +
    salad +
    placed(462, 276, apple, 1) +
    placed(
      270,
      276,
      block(-15, -70, 30, 70, 8, '#86b3b8') + box(-8, -86, 16, 20, 4, slate) + box(-15, -48, 30, 22, 0, paper),
    ) +
    someone(
      150,
      0.96,
      'carrying',
      { hair: ['bun', brown], skin: skins[1], top: accent, bottom: linen, shoes: clay },
      placed(10, -6, apple, 1.1),
    ),
  mobile_sell:
    placed(
      216,
      76,
      phone(
        box(12, 112, 86, 5, 2, oak) +
          box(12, 162, 86, 5, 2, oak) +
          oval(32, 98, 26, 28, clay) +
          block(56, 80, 28, 32, 4, brass) +
          block(18, 136, 32, 26, 4, slate) +
          oval(76, 149, 26, 26, accent) +
          button(12, 184, 86, 22),
      ),
      1.2,
    ) +
    awning +
    box(190, 106, 183, 13, 5, deep) +
    someone(
      446,
      -0.94,
      'carrying',
      { hair: ['short', dark], skin: skins[2], top: linen, bottom: slate, shoes: clay },
      placed(-8, -46, parcel(62, 48)),
    ) +
    shoppingBag(116, 348, 100) +
    shoppingBag(164, 348, 66, clay),
  nature:
    sun(176, 92, 62) +
    cloud(420, 82, 100) +
    shape('M60 348L186 166L300 348Z', soft) +
    shape('M150 348L318 96L496 348Z', accent) +
    shape('M318 96L496 348H370L330 220Z', shade) +
    shape('M318 96L354 147L336 172L318 150L298 178L278 156Z', paper) +
    shape('M186 166L210 202L196 214L184 204L172 216L160 204Z', paper) +
    pine(92, 348, 150) +
    pine(142, 348, 110) +
    pine(462, 348, 160) +
    pine(412, 348, 108) +
    oval(270, 350, 196, 26, '#8fb7c9') +
    stroke('M222 346H262M286 354H318', paper, 4) +
    stroke('M236 122Q246 112 254 122Q262 112 272 122M214 146Q221 139 227 146Q233 139 240 146', slate, 4),
  nature_on_screen:
    placed(
      118,
      118,
      laptop(
        oval(126, 36, 38, 38, brass) +
          shape('M0 108L64 40L116 100L150 72L240 132V145Q240 150 235 150H5Q0 150 0 145Z', accent) +
          shape('M0 128Q70 104 130 126T240 120V145Q240 150 235 150H5Q0 150 0 145Z', leaf),
        pale,
      ),
      1.36,
    ) +
    pine(176, 318, 176) +
    pine(226, 322, 112) +
    tree(394, 318, 228) +
    bush(340, 320, 70) +
    cloud(300, 92, 92) +
    stroke('M250 62Q260 52 268 62Q276 52 286 62M438 74Q446 66 452 74Q458 66 466 74', slate, 4),
  suburbs:
    sun(118, 88, 54) +
    cloud(230, 84, 96) +
    cloud(440, 104, 80) +
    tree(64, 348, 170) +
    tree(250, 348, 210) +
    house(166, 348, 150, linen, clay) +
    house(346, 348, 188, soft, accent) +
    tree(474, 348, 190) +
    Array.from({ length: 7 }, (_, index) =>
      shape(`M${40 + index * 17} 348V318L${45 + index * 17} 311L${50 + index * 17} 318V348Z`, linen),
    ).join('') +
    box(36, 326, 122, 6, 2, linen) +
    bush(438, 348, 70) +
    car(236, 352, 104, brass),
  takeout_boxes:
    stroke('M238 78C226 62 248 54 238 36M272 78C260 62 282 54 272 36', soft, 7) +
    stroke('M290 176L352 64M304 178L380 76', oak, 8) +
    shape('M186 150Q200 112 226 130Q246 98 270 124Q300 108 324 150Z', '#f0cd86') +
    stroke('M204 146Q222 122 240 146M236 142Q254 116 276 142M270 146Q290 126 308 146', brass, 6) +
    shape('M176 146H334L310 348H200Z', accent) +
    shape('M286 146H334L310 348H274Z', shade) +
    shape('M176 146L200 128L216 146ZM334 146L310 128L294 146Z', deep) +
    oval(250, 246, 76, 76, paper) +
    heart(250, 249, 44, clay) +
    shape('M374 196L386 188L398 196L410 188L422 196L434 188L446 196L458 188L470 196L482 188V348H374Z', oak) +
    shape('M452 192L458 188L470 196L482 188V348H452Z', shade) +
    oval(420, 252, 62, 62, linen) +
    stroke('M408 246V246M432 246V246M406 258Q420 272 434 258', slate, 6) +
    shape('M336 312H458L466 348H328Z', clay) +
    shape('M342 290Q344 284 350 284H444Q450 284 452 290L458 312H336Z', linen) +
    shape('M430 284H444Q450 284 452 290L458 312L466 348H436Z', shade) +
    box(384, 306, 26, 14, 4, brass) +
    stroke('M126 226L138 168L156 160', clay, 7) +
    shape('M78 232H160L148 348H90Z', linen) +
    shape('M81 264H157L151 316H87Z', brass) +
    shape('M134 232H160L148 348H126Z', shade) +
    box(70, 222, 98, 14, 6, slate),
  walking_around:
    shopFront(48, 136, 184, soft, accent) +
    shopFront(192, 124, 214, linen, clay) +
    sign(116, 194, 34, 'bag') +
    heart(254, 180, 30, clay) +
    tree(474, 348, 200) +
    cloud(340, 96, 90) +
    someone(
      398,
      0.88,
      'walking',
      { hair: ['short', dark], skin: skins[3], top: brass, bottom: slate, shoes: linen },
      stroke('M-7 4Q0 -6 7 4', slate, 3) + box(-15, 4, 30, 34, 4, accent),
    ),
  walking_outside:
    sun(404, 92, 58) +
    cloud(150, 96, 110) +
    shape('M40 348C110 250 210 248 290 348Z', soft) +
    shape('M230 348C320 230 440 240 520 348Z', soft) +
    tree(88, 348, 220) +
    pine(476, 348, 180) +
    bench(156, 348, 100) +
    stroke('M322 226C350 250 360 270 378 304', slate, 3) +
    dog(370, 348, 76, oak) +
    someone(276, 0.9, 'walking', { hair: ['bun', auburn], skin: skins[0], top: accent, bottom: linen, shoes: clay }),
};
