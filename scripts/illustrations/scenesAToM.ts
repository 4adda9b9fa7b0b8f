/*
 * Composes whole scenes as strings of SVG markup and keeps them in one table by name. The
 * constants above the table hold things too long to write inside a scene; they are computed once,
 * from top to bottom, when the module loads, so each must stand before its first use. A scene is a
 * sum of strings in which a later part covers an earlier one, so moving a term changes what is in
 * front. Some parts are drawn around 0, 0 and need placed, while others already have their
 * coordinates in the scene.
 */
import { bush, cloud, hill, lamp, moon, pine, plant, sun, sunflower, tower, tree, turbine } from './outdoors';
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
import { auburn, blond, brown, dark, type Look, limb, person, pointsOf, skins } from './person';
import {
  appIcon,
  bolt,
  browserWindow,
  button,
  card,
  check,
  cycle,
  document,
  heart,
  laptop,
  lines,
  parcel,
  phone,
  photo,
  type Sign,
  shoppingBag,
  sign,
  smallPhone,
  star,
  watch,
} from './things';

/**
 * A dark layer over the accent rather than a fixed color, so that it still follows the theme. With
 * the accent as written it comes out near rgb(56, 46, 105).
 */
const night = `${accent} #241a2e/0.72`;

/**
 * Stands on 0, 0 and is even on both sides, so that it can be set on a table top at y = 276 or
 * moved a little, by 10, -6, into a hand.
 */
const apple =
  shape('M0 -34C-30 -42 -32 0 -10 0Q-4 0 0 -3Q4 0 10 0C32 0 30 -42 0 -34Z', clay) +
  stroke('M0 -34Q0 -44 5 -48', oak, 4) +
  shape('M5 -40C10 -52 22 -52 26 -48C22 -38 12 -36 5 -40Z', leaf);

/**
 * Made to be held: 0, 0 is the hand, and the basket reaches mostly to the right of it, away from
 * the body. The fruit comes first, so that the basket hides what lies below y = -16; the first
 * apple spans -32 to -8 and loses its lowest third.
 */
const basket =
  oval(6, -20, 24, 24, clay) +
  oval(28, -22, 24, 24, leaf) +
  oval(46, -18, 22, 22, brass) +
  shape('M-10 -16H62L54 16Q53 20 48 20H4Q-1 20 -2 16Z', oak);

/**
 * Sits on 0, 0 with the tail behind the body. The shade belongs to the body alone, so it comes
 * before the head. The head in turn covers the lower ends of the ears, and the face comes last.
 * Body and head share the accent, so only the shade and the outline tell them apart.
 */
const cat =
  stroke('M-30 -7C-74 -2 -80 -50 -52 -54', accent, 13) +
  shape('M-38 0C-48 -44 -20 -84 0 -104H34C46 -70 44 -24 46 -5Q46 0 40 0Z', accent) +
  shape('M20 0C28 -36 28 -70 24 -100H34C46 -70 44 -24 46 -5Q46 0 40 0Z', shade) +
  shape('M-14 -124L-13 -158Q-12 -162 -8 -160L12 -146H30L49 -161Q53 -163 54 -158L56 -124Z', accent) +
  oval(21, -121, 72, 56, accent) +
  stroke('M24 -124Q28 -120 32 -124M42 -124Q46 -120 50 -124', paper, 4) +
  shape('M33 -115H41L37 -111Z', paper);

/**
 * Each pair of wings is a single path mirrored at x = 0. The wings begin 2 to either side, and the
 * stroke of the body, 4 wide, closes that gap, so it has to come last.
 */
const butterfly =
  shape('M-2 0C-10 -26 -34 -24 -30 -8C-28 2 -12 4 -2 0ZM2 0C10 -26 34 -24 30 -8C28 2 12 4 2 0Z', brass) +
  shape('M-2 0C-20 0 -24 14 -16 18C-8 20 -2 8 -2 0ZM2 0C20 0 24 14 16 18C8 20 2 8 2 0Z', clay) +
  stroke('M0 -6V10', oak, 4);

/**
 * Drawn straight at its place in the scene, unlike the apple, so it is added without placed. The
 * bowl comes after the leaves and hides all that is below its rim at y = 226: the first leaf runs
 * from about 184 to 248 before it is turned. The foot of the bowl is at y = 276, the top of the
 * table, so the two must be moved together.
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
 * Nine entries for three rows of three, filled from left to right. Whatever follows the name is
 * handed on to appIcon as it stands, so an entry without ink leaves that argument out.
 */
const apps: [Sign, paint: string, ink?: string][] = [
  ['mail', paper, accent],
  ['music', brass],
  ['camera', clay],
  ['chat', leaf],
  ['pin', paper, accent],
  ['chart', brass],
  ['sun', clay],
  ['play', leaf],
  ['bag', paper, accent],
];
/**
 * Measured for the inside of a phone, 110 wide, so x = 55 is the middle. Index 5 is column 2 of
 * row 1, which puts its icon at 87, 107. The columns at 23, 55 and 87 lie evenly around the
 * middle, as do the three places of the bar below, at 27, 55 and 83.
 */
const homeScreen =
  lines(30, 28, [50], paper, 9) +
  apps
    .map(([name, ...paints], index) =>
      appIcon(23 + (index % 3) * 32, 74 + Math.floor(index / 3) * 33, 25, name, ...paints),
    )
    .join('') +
  box(8, 180, 94, 32, 12, soft) +
  [27, 55, 83].map((x) => box(x - 10, 186, 20, 20, 6, paper)).join('');

/**
 * Eight entries, because the grid of nine leaves its first place empty for the icon in the hand.
 * One more entry would begin a fourth row.
 */
const icons: [Sign, paint: string, ink?: string][] = [
  ['chat', clay],
  ['music', brass],
  ['camera', soft],
  ['mail', accent],
  ['pin', leaf],
  ['play', slate],
  ['sun', brass],
  ['bag', accent],
];

/**
 * An arc cannot end where it began, so the circle is made of two halves with a radius of 44. The
 * axle is fixed at y = 302, and the frame of the bicycle starts from the same height at 104 and
 * 446.
 */
const wheel = (x: number) =>
  stroke(`M${x - 44} 302A44 44 0 1 0 ${x + 44} 302A44 44 0 1 0 ${x - 44} 302`, slate, 7) + oval(x, 302, 14, 14, slate);
/**
 * The numbers tie the pose to the bicycle. At 0.9 and with its foot at 356, the seat at -134 comes
 * to 356 - 120.6 = 235.4, right at the saddle on 234. The pedals turn around x + 18, 326, so x
 * must be 184 or 324 to meet the frame at 202 and 342. A change to the cycling pose or to the size
 * has to be carried over here.
 */
const rider = (x: number, look: Look) =>
  stroke(`M${x + 18} 326L${x - 8} 232`, accent, 8) +
  stroke(`M${x - 24} 234H${x + 8}`, slate, 10) +
  oval(x + 18, 326, 30, 30, slate) +
  placed(x, 356, person('cycling', look), 0.9);

/**
 * Seven stripes, an odd number, so that both outer ones have the accent.
 */
const awning = [0, 1, 2, 3, 4, 5, 6]
  .map((stripe) => {
    // Stripes are 25 wide and touch: the last begins at 194 + 6 * 25 = 344 and ends at 369. The
    // bar over them, from 190 to 373, sticks out 4 on both sides.
    const left = 194 + stripe * 25;
    // A radius of 12.5 is half the stripe, so its lower end is a half circle, which reaches from y
    // = 150 down to 162.5.
    return shape(`M${left} 116h25v34a12.5 12.5 0 0 1 -25 0z`, stripe % 2 ? paper : accent);
  })
  .join('');

/** It comes up from below, behind a phone at 214, 36. */
const hand =
  shape(limb(pointsOf('284 238, 284 312, 284 346'), [140, 100, 80], 'cut'), skins[1]) +
  shape(limb(pointsOf('322 296, 362 250, 368 212'), [64, 50, 40]), skins[1]) +
  box(232, 314, 104, 34, 8, clay) +
  box(232, 314, 104, 10, 5, shade);
/**
 * Added after the phone, while the hand is added before it, so that the phone lies in the grip.
 * The four fingers reach over the left edge, each 2 shorter than the one above. The last limb
 * begins at 367 222, close to where the second limb of the hand ends at 368 212, and with nearly
 * the same width, so that the two look like one thumb.
 */
const fingers =
  [132, 165, 198, 229]
    .map((y, index) => placed(203, y, box(-9, -13, 34 - index * 2, 27, 13, skins[1]), 1, 8))
    .join('') + shape(limb(pointsOf('367 222, 363 192, 342 160'), [37, 34, 26]), skins[1]);

/**
 * Fills the lower part of a phone 110 by 220, with lower corners rounded by 13 to match its
 * screen. The paint is left open because the light and the dark phone show the same hills in
 * different colors.
 */
const hills = (paint: string) => shape('M0 150L30 112L56 142L76 122L110 156V207Q110 220 97 220H13Q0 220 0 207Z', paint);

/** Each by the name of its file. */
export const scenesAToM: Record<string, string> = {
  'App installation':
    plant(122, 348, 130) +
    placed(
      232,
      88,
      phone(
        appIcon(55, 70, 62, 'bag') +
          lines(25, 116, [60]) +
          lines(35, 132, [40], soft) +
          box(15, 166, 80, 12, 6, linen) +
          box(15, 166, 52, 12, 6, accent) +
          lines(38, 190, [34], soft),
      ),
      1.13,
    ) +
    placed(
      446,
      348,
      person('reading', { hair: ['bun', auburn], skin: skins[2], top: brass, bottom: slate }, smallPhone(deep)),
      -0.92,
    ) +
    placed(184, 100, card(62, 62, sign(31, 31, 42, 'down', accent)), 1, -8),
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
    placed(
      300,
      348,
      person('walking', { hair: ['long', brown], skin: skins[1], top: clay, bottom: linen, shoes: accent }),
      0.9,
    ),
  'Home screen':
    hand +
    placed(214, 36, phone(homeScreen, accent), 1.18) +
    fingers +
    placed(92, 104, card(92, 66, oval(24, 24, 22, 22, brass) + lines(42, 18, [36, 24], soft) + lines(14, 46, [64]))) +
    placed(408, 84, card(78, 78, sign(39, 39, 44, 'chart', accent))) +
    heart(450, 220, 34, clay) +
    star(126, 232, 30),
  Apps:
    icons
      .map(([name, ...paints], index) => {
        // Skips place 0, the upper left corner, which the tilted chart icon has left for the
        // raised hand.
        const place = index + 1;
        // Three columns and three rows in steps of 76. Index 0 becomes place 1 at 386, 102; index
        // 2 becomes place 3, the start of the second row, at 310, 178; and index 7 becomes place 8
        // at 462, 254.
        return appIcon(310 + (place % 3) * 76, 102 + Math.floor(place / 3) * 76, 64, name, ...paints);
      })
      .join('') +
    placed(246, 76, appIcon(0, 0, 64, 'chart'), 1, -10) +
    placed(
      170,
      348,
      person('reaching', { hair: ['bun', brown], skin: skins[0], top: brass, bottom: slate, shoes: clay }),
      0.94,
    ) +
    plant(84, 348, 110, slate),
  'Dark mode':
    cloud(96, 128, 80) +
    placed(
      136,
      112,
      phone(oval(68, 66, 38, 38, brass) + hills(soft) + box(19, 166, 72, 34, 17, slate) + oval(36, 183, 25, 25, paper)),
      1.03,
    ) +
    placed(
      286,
      62,
      phone(
        moon(66, 62, 50) +
          star(26, 44, 10) +
          star(38, 84, 7) +
          star(92, 98, 8) +
          hills(accent) +
          box(19, 166, 72, 34, 17, paper) +
          oval(74, 183, 25, 25, night),
        night,
      ),
      1.26,
    ) +
    star(464, 92, 24) +
    star(492, 150, 14) +
    star(452, 196, 11) +
    plant(480, 348, 120),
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
  'Building blocks':
    placed(
      244,
      76,
      browserWindow(
        236,
        268,
        photo(12, 12, 212, 82) +
          [12, 158]
            .map((x) => box(x, 106, 66, 66, 6, linen) + oval(x + 33, 139, 32, 32, x === 12 ? clay : brass))
            .join('') +
          box(86, 107, 64, 64, 6, pale) +
          lines(12, 188, [150, 110], soft) +
          box(12, 224, 212, 32, 6, accent) +
          lines(80, 236, [76], paper, 8),
      ),
    ) +
    placed(
      144,
      348,
      person(
        'carrying',
        { hair: ['short', brown], skin: skins[2], top: brass, bottom: slate, shoes: linen },
        block(-8, -58, 62, 62, 6, accent) + heart(22, -27, 32, paper),
      ),
      0.96,
    ),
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
    placed(
      222,
      348,
      person(
        'carrying',
        { hair: ['long', blond], skin: skins[0], top: paper, bottom: clay, shoes: oak, skirt: true, hat: true },
        basket,
      ),
      0.96,
    ),
  'File sync':
    stroke('M170 186V160Q170 140 190 140M390 140Q414 140 414 160V176', `${accent}/0.5`, 5) +
    placed(
      70,
      186,
      laptop(photo(14, 16, 94, 70) + lines(124, 22, [100, 80, 94, 60]) + lines(14, 106, [210, 160], soft)),
      0.96,
    ) +
    placed(
      366,
      166,
      phone(photo(10, 26, 90, 70) + lines(10, 112, [90, 70, 80, 50]) + box(10, 174, 90, 32, 8, pale)),
      0.8,
    ) +
    cloud(284, 116, 230, accent) +
    cycle(280, 106, 58, paper) +
    placed(170, 156, document(), 0.9, -10) +
    placed(414, 136, document(clay), 0.9, 10),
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
    placed(
      150,
      348,
      person(
        'carrying',
        { hair: ['bun', brown], skin: skins[1], top: accent, bottom: linen, shoes: clay },
        placed(10, -6, apple, 1.1),
      ),
      0.96,
    ),
  'In sync':
    cloud(100, 90, 80) +
    cloud(470, 70, 70) +
    wheel(104) +
    wheel(446) +
    stroke('M104 302L176 240L318 250L404 238M104 302L202 326H342L408 250M202 326L318 250', accent, 8) +
    stroke('M446 302L398 214H382M322 240L260 216H242', accent, 8) +
    rider(184, { hair: ['short', brown], skin: skins[2], top: brass, bottom: slate, shoes: clay }) +
    rider(324, { hair: ['bun', auburn], skin: skins[0], top: accent, bottom: slate, shoes: clay }),
  'Mobile apps':
    placed(
      274,
      84,
      phone(
        photo(10, 26, 90, 90) +
          lines(20, 128, [70], soft) +
          box(10, 150, 90, 5, 2.5, linen) +
          box(10, 150, 50, 5, 2.5, accent) +
          oval(55, 186, 40, 40, accent) +
          sign(56, 186, 26, 'play'),
      ),
      1.16,
    ) +
    placed(
      428,
      160,
      phone(
        box(0, 0, 110, 220, 13, pale) +
          stroke('M20 190C20 130 90 150 80 80', paper, 12) +
          sign(80, 66, 60, 'pin', clay),
      ),
      0.82,
    ) +
    appIcon(232, 112, 54, 'chat', clay) +
    appIcon(448, 108, 54, 'music', brass) +
    block(106, 274, 78, 74, 16, accent) +
    sign(140, 311, 46, 'chart') +
    placed(
      140,
      350,
      person(
        'sitting',
        { hair: ['short', dark], skin: skins[3], top: linen, bottom: clay, shoes: slate },
        smallPhone(),
      ),
      0.94,
    ),
  'Mobile devices':
    placed(
      168,
      348,
      shape(
        'M-84 -20C-92 -70 -84 -128 -48 -134C-20 -138 -10 -100 6 -70C30 -66 62 -50 60 -16Q58 0 40 0H-62Q-80 0 -84 -20Z',
        accent,
      ) +
        person(
          'lounging',
          { hair: ['curls', brown], skin: skins[2], top: paper, bottom: clay, shoes: slate },
          placed(16, -34, box(-5, -2, 10, 62, 4, slate), 1, 24),
        ) +
        shape(
          'M-84 -20C-86 -34 -86 -46 -84 -56C-60 -30 -20 -44 10 -40C30 -38 58 -40 60 -16Q58 0 40 0H-62Q-80 0 -84 -20Z',
          accent,
        ) +
        shape('M30 -39C46 -38 59 -34 60 -16Q58 0 40 0H18C30 -10 34 -26 30 -39Z', shade),
      1.1,
    ) +
    placed(
      312,
      112,
      phone(
        photo(10, 26, 90, 78) +
          lines(10, 118, [90, 60]) +
          [20, 40, 60].map((x) => star(x, 158, 16)).join('') +
          button(10, 186, 90),
      ),
      1.03,
    ) +
    placed(478, 294, watch(heart(0, -4, 26) + lines(-12, 14, [24], linen, 5)), 1.03),
  'Mobile feed':
    placed(180, 70, phone(lines(36, 26, [38], soft)), 1.24) +
    placed(164, 116, card(168, 96, photo(8, 8, 152, 58) + heart(18, 81, 15, clay) + lines(34, 78, [60]))) +
    placed(196, 226, card(104, 96, photo(8, 8, 88, 58, clay) + heart(18, 81, 15) + lines(34, 78, [40]))) +
    heart(364, 110, 34, clay) +
    heart(396, 70, 22) +
    heart(130, 96, 26) +
    placed(
      436,
      348,
      person(
        'reading',
        { hair: ['long', dark], skin: skins[1], top: accent, bottom: clay, shoes: linen, skirt: true },
        smallPhone(),
      ),
      -0.94,
    ) +
    plant(100, 348, 120),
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
    placed(
      446,
      348,
      person(
        'carrying',
        { hair: ['short', dark], skin: skins[2], top: linen, bottom: slate, shoes: clay },
        placed(-8, -46, parcel(62, 48)),
      ),
      -0.94,
    ) +
    shoppingBag(116, 348, 100) +
    shoppingBag(164, 348, 66, clay),
};
