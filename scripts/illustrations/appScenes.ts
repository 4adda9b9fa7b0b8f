/*
 * Builds the pictures about apps and devices as strings of SVG, computed once when the module
 * loads. Each scene joins the fragments that the drawing helpers return, and the order of joining
 * is the order of painting: what comes later covers what came before, so backgrounds stand first
 * and held or overlapping things last. Parts drawn around an origin of their own are moved into
 * the scene with `placed`, while others, such as the hand and the wheels, already use the scene's
 * coordinates and only fit together where they are. Most figures and plants stand on a ground line
 * at y 348.
 */
import { bush, cloud, moon, plant } from './outdoors';
import {
  accent,
  block,
  box,
  brass,
  clay,
  deep,
  leaf,
  linen,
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
import { auburn, brown, dark, type Look, limb, person, pointsOf, skins, someone } from './person';
import { bell, gear, globe, rocket } from './symbols';
import {
  appIcon,
  browserWindow,
  button,
  card,
  check,
  cycle,
  document,
  heart,
  laptop,
  lines,
  phone,
  photo,
  type Sign,
  sign,
  smallPhone,
  star,
  tablet,
  toggle,
  watch,
} from './things';

/**
 * Serves as the screen of the dark phone and as the knob of its switch, so the knob looks like a
 * hole through to the screen. Both uses need the same paint for that.
 */
const night = `${accent} #241a2e/0.72`;

/**
 * Nine entries fill a grid of three by three in reading order. The paints repeat after four, one
 * more than a row holds, so equal paints meet only diagonally and never side by side or one above
 * the other. An ink is given just where the paint is paper.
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
 * Fits a screen 110 wide. The remainder of the index gives the column and the quotient the row:
 * "chart", at index 5, lands in column 2 of row 1, at 23 + 64 = 87 and 74 + 33 = 107. A tenth app
 * would be centred at y 173 and run into the dock, which begins at 180. The dock's bar precedes
 * its three blank icons, or it would cover them.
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
 * Eight entries for a grid of nine: "chart" is left out because the scene draws it apart, tilted
 * and away from the others. The order is that of the grid, row by row.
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
 * The circle takes two half arcs, since an SVG arc that ends where it starts draws nothing. For x
 * = 104 the first runs from 60 to 148 and the second goes back. The centre at y 302 is also where
 * the frame in "In sync" ends, so wheel and frame have to move together.
 */
const wheel = (x: number) =>
  stroke(`M${x - 44} 302A44 44 0 1 0 ${x + 44} 302A44 44 0 1 0 ${x - 44} 302`, slate, 7) + oval(x, 302, 14, 14, slate);
/**
 * Draws the seat post, the saddle and the chainring before the person, so that the legs pass in
 * front of them. The chainring sits at x + 18, 326: riders at 184 and 324 put theirs at 202 and
 * 342, which are corners of the frame's path in "In sync". Moving a rider means changing that path
 * as well.
 */
const rider = (x: number, look: Look) =>
  stroke(`M${x + 18} 326L${x - 8} 232`, accent, 8) +
  stroke(`M${x - 24} 234H${x + 8}`, slate, 10) +
  oval(x + 18, 326, 30, 30, slate) +
  placed(x, 356, person('cycling', look), 0.9);

/** It comes up from below, behind a phone at 214, 36. */
const hand =
  shape(limb(pointsOf('284 238, 284 312, 284 346'), [140, 100, 80], 'cut'), skins[1]) +
  shape(limb(pointsOf('322 296, 362 250, 368 212'), [64, 50, 40]), skins[1]) +
  box(232, 314, 104, 34, 8, clay) +
  box(232, 314, 104, 10, 5, shade);
/**
 * Kept apart from the hand because the phone has to be painted between the two: palm behind,
 * fingertips in front. Each finger starts left of the phone's edge at 214 and reaches over it, and
 * each is 2 narrower than the one above, from 34 down to 28. The last limb is the thumb, which
 * starts at 367, 222, close to where the hand's second limb ends, so the two must stay aligned.
 */
const fingers =
  [132, 165, 198, 229]
    .map((y, index) => placed(203, y, box(-9, -13, 34 - index * 2, 27, 13, skins[1]), 1, 8))
    .join('') + shape(limb(pointsOf('367 222, 363 192, 342 160'), [37, 34, 26]), skins[1]);

/**
 * Shaped for the foot of a screen of 110 by 220, with lower corners rounded by 13 to follow the
 * screen's own. Both phones in "Dark mode" use it, in different paints, so that they show the same
 * view by day and by night.
 */
const hills = (paint: string) => shape('M0 150L30 112L56 142L76 122L110 156V207Q110 220 97 220H13Q0 220 0 207Z', paint);

/**
 * One web page for three screen sizes: the margins and the bar on top are fixed, while the photo
 * and the blocks take shares of the height. At 240 by 150 the photo spans 26 to 89, the blocks 97
 * to 136 and the last line starts at 144. Its 0.68 is the sum of 0.42 and 0.26, so a change to
 * either share must be repeated there.
 */
const page = (width: number, height: number, columns: number) =>
  box(0, 0, width, 18, 4, accent) +
  lines(8, 7, [width * 0.25], paper, 5) +
  photo(8, 26, width - 16, height * 0.42) +
  Array.from({ length: columns }, (_, index) => {
    // The width of a block with the gap after it. For a width of 240 and three columns it is 232 /
    // 3, about 77.3, so the blocks are 69.3 wide and the last ends at 232, leaving the same margin
    // of 8 as on the left.
    const part = (width - 8) / columns;
    // There are three paints, so a page can have at most three columns; the exclamation mark
    // merely satisfies the type checker and supplies no paint for a fourth.
    return box(8 + index * part, 34 + height * 0.42, part - 8, height * 0.26, 5, [brass, soft, clay][index]!);
  }).join('') +
  lines(8, 42 + height * 0.68, [width * 0.7], linen, 6);

/**
 * The mark has to be drawn around 29, 29, the middle of the square at the left end of the card,
 * which is 58 high. The text begins where that square ends, and its longer line stops at 136 of
 * 154.
 */
const notice = (mark: string) => card(154, 58, mark + lines(58, 18, [78, 52]));

/** Each by the name of its file. */
export const appScenes: Record<string, string> = {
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
    someone(
      446,
      -0.92,
      'reading',
      { hair: ['bun', auburn], skin: skins[2], top: brass, bottom: slate },
      smallPhone(deep),
    ) +
    placed(184, 100, card(62, 62, sign(31, 31, 42, 'down', accent)), 1, -8),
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
        // Skips the first cell of the grid, whose icon is the tilted "chart" drawn after this.
        // Index 0 goes to cell 1, in the top row, and index 7 to cell 8, the last.
        const place = index + 1;
        // Cells are 76 apart and icons 64 wide, which leaves gaps of 12. Cell 8 is centred at 310
        // + 152 = 462 and 102 + 152 = 254.
        return appIcon(310 + (place % 3) * 76, 102 + Math.floor(place / 3) * 76, 64, name, ...paints);
      })
      .join('') +
    placed(246, 76, appIcon(0, 0, 64, 'chart'), 1, -10) +
    someone(170, 0.94, 'reaching', { hair: ['bun', brown], skin: skins[0], top: brass, bottom: slate, shoes: clay }) +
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
    someone(
      436,
      -0.94,
      'reading',
      { hair: ['long', dark], skin: skins[1], top: accent, bottom: clay, shoes: linen, skirt: true },
      smallPhone(),
    ) +
    plant(100, 348, 120),
  'Mobile web':
    globe(150, 136, 138) +
    plant(112, 348, 120) +
    placed(
      216,
      84,
      phone(
        box(10, 20, 90, 15, 7.5, linen) +
          oval(19, 27.5, 6, 6, accent) +
          photo(10, 44, 90, 62) +
          lines(10, 116, [80, 90, 56]) +
          box(10, 162, 42, 46, 6, soft) +
          box(58, 162, 42, 46, 6, brass),
      ),
      1.16,
    ) +
    someone(
      440,
      -0.92,
      'reading',
      { hair: ['short', dark], skin: skins[3], top: clay, bottom: slate, shoes: linen },
      smallPhone(deep),
    ),
  'My notifications':
    plant(96, 348, 110) +
    bush(452, 348, 90) +
    placed(
      216,
      76,
      phone(bell(55, 96, 74, paper) + lines(30, 160, [50], soft, 8) + lines(38, 178, [34], soft, 8), accent),
      1.19,
    ) +
    placed(56, 92, notice(appIcon(29, 29, 36, 'chat', clay))) +
    placed(322, 66, notice(oval(29, 29, 36, 36, pale) + heart(29, 30, 20))) +
    placed(70, 186, notice(appIcon(29, 29, 36, 'mail', brass))) +
    placed(334, 166, notice(appIcon(29, 29, 36, 'bag', leaf))) +
    oval(308, 146, 34, 34, clay) +
    stroke('M303 141L309 137V156', paper, 5),
  'Opened tabs':
    placed(66, 78, browserWindow(236, 150, photo(14, 14, 208, 120))) +
    placed(104, 126, browserWindow(236, 150, lines(16, 18, [120, 190, 160]))) +
    placed(
      142,
      174,
      browserWindow(
        236,
        158,
        box(14, 14, 96, 84, 6, soft) +
          heart(62, 56, 40) +
          lines(124, 20, [96, 70, 88, 50]) +
          button(124, 78, 74, 20) +
          [14, 86, 158].map((x, index) => box(x, 110, 62, 34, 5, [linen, brass, clay][index]!)).join(''),
      ),
    ) +
    someone(456, -0.92, 'pointing', { hair: ['bun', dark], skin: skins[2], top: linen, bottom: accent, shoes: clay }),
  'Progressive app':
    placed(206, 96, phone(star(24, 60, 14, paper) + star(88, 92, 12, paper) + star(22, 140, 10, paper), accent), 1.1) +
    rocket(268, 158, 216, 16) +
    [
      [196, 344, 92],
      [330, 346, 100],
      [262, 350, 110],
    ]
      .map(([x, y, size]) => cloud(x!, y!, size!))
      .join('') +
    placed(66, 104, card(104, 64, check(30, 32, 32) + lines(56, 24, [34, 24]))) +
    someone(436, -0.92, 'standing', {
      hair: ['bun', brown],
      skin: skins[0],
      top: clay,
      bottom: linen,
      shoes: accent,
      skirt: true,
    }) +
    plant(104, 348, 120),
  'Set preferences':
    gear(126, 130, 116) +
    gear(86, 226, 76, brass) +
    placed(
      182,
      88,
      tablet(
        [0, 1, 2]
          .map((row) => lines(16, 26 + row * 34, [64 - row * 10]) + toggle(112, 20 + row * 34, row !== 1))
          .join('') +
          [130, 160, 190]
            .map((y, index) => {
              // How far the slider is moved along its track, from 0 to 128, listed in the same
              // order as the heights above. The second slider, at y 160, is filled from 16 to 62.
              const at = [92, 46, 116][index]!;
              // The track comes first, then its filled part, then the knob, centred on the end of
              // the filling and, by the 3.5, on the middle of a track 7 high.
              return (
                box(16, y, 128, 7, 3.5, linen) + box(16, y, at, 7, 3.5, accent) + oval(16 + at, y + 3.5, 19, 19, clay)
              );
            })
            .join(''),
      ),
      1.1,
    ) +
    someone(456, -0.92, 'pointing', { hair: ['bob', dark], skin: skins[2], top: leaf, bottom: slate, shoes: linen }),
  'Web devices':
    placed(128, 112, laptop(page(240, 150, 3)), 1.28) +
    placed(70, 200, tablet(page(160, 220, 2)), 0.64) +
    placed(424, 186, phone(placed(0, 14, page(110, 200, 1))), 0.71),
};
