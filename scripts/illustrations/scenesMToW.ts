/*
 * Joins the strings that drawing helpers return into finished scenes of SVG markup, kept in one
 * table under their names. The whole table is built once, while the module loads, and holds plain
 * strings from then on. SVG paints in document order, so a part that comes earlier in a sum lies
 * behind the later ones, and reordering a sum changes what covers what. Figures, houses and shop
 * fronts stand on y = 348, the shared ground line, so a new one should use it too. The helpers
 * above the table draw parts in their own coordinates, and the scenes then move, scale or turn
 * them into place.
 */
import { bush, cloud, house, pine, plant, sun, tree } from './outdoors';
import {
  accent,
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
import { auburn, brown, dark, type Look, person, skins } from './person';
import { bell, bench, car, dog, gear, globe, padlock, paperPlane, rocket, trail } from './symbols';
import {
  appIcon,
  avatar,
  bolt,
  browserWindow,
  button,
  card,
  chair,
  check,
  heart,
  laptop,
  lines,
  phone,
  photo,
  sign,
  smallPhone,
  star,
  tablet,
  toggle,
} from './things';

/**
 * Tilts a card without resizing it: placed takes the scale before the turn, so a scale of 1 has to
 * be passed to reach the turn. A card is drawn from 0, 0 to the right and down, which makes x and
 * y the place of its top left corner and not of its middle. The order of calls decides the
 * overlap: in 'Posting photo' the card at x = 316 comes first, so the 184 wide one at x = 190,
 * which reaches about x = 374, lies partly over it.
 */
const turnedCard = (x: number, y: number, turn: number, drawing: string) => placed(x, y, drawing, 1, turn);

/** Drawn on a slanted plane, as parts that hang in the air one behind the other. */
const slanted = (x: number, y: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) skewY(-14)">${drawing}</g>`;

/**
 * Three squares of 92 units, centred on 0, 0 and turned by 0, 30 and 60 degrees, give an outline
 * with twelve evenly spaced corners. A square looks the same after 90 degrees, so a fourth one
 * turned by 90 would only lie on the first. The squares have to stay centred, or the corners would
 * no longer share one circle. 'verified' uses it twice: a paper one scaled by 1.13 goes first, and
 * since 46 × 1.13 is about 52, it shows as a rim about 6 units wide around the accent one.
 */
const rosette = (paint: string) =>
  [0, 30, 60].map((turn) => placed(0, 0, box(-46, -46, 92, 92, 14, paint), 1, turn)).join('');

/**
 * Draws a shop from its bottom left corner upwards, so y runs from 0 at the ground to -height at
 * the roof. The pane, the door and the awning sit at fixed distances from the ground, and a
 * greater height only adds wall above them; below 120 the awning would stick out over the roof.
 * The pane starts 14 from the left and the door ends 14 from the right, with 12 between them. At a
 * width of 136 the pane runs from 14 to 82 and the door from 94 to 122. The width must be above
 * 80, or the door has no width left.
 */
const shopFront = (x: number, width: number, height: number, paint: string, awning: string) => {
  // Rounds to a whole number of strips, each near 22 units wide, so that the awning doesn't end in
  // a cut strip. A width of 136 gives 6.18 and so 6 strips; 124 gives 5.64 and also 6. The colours
  // alternate from the left, beginning with the awning colour, so an even count ends on paper and
  // an odd one would end on the awning colour again. A width below 11 rounds to 0 and leaves the
  // shop without an awning.
  const count = Math.round(width / 22);
  // Dividing by the rounded count makes the strips fill the front exactly: 136 / 6 is about 22.67,
  // and 124 / 6 about 20.67. Half of this is also the radius of the arc that closes a strip, which
  // makes the lower edge a half circle hanging down from -94. At 22.67 it hangs to about -82.7,
  // just past the top of the pane and door at -84, so much wider strips would cover more of them.
  const strip = width / count;
  // The wall has to come first in this sum and the awning last, because the lobes overlap the pane
  // and the door. Signs are not part of the shop: 'walking_around' adds them afterwards, centred
  // by hand. The shop at 48 is 136 wide, so its sign is at x = 116, and the one at 192 is 124
  // wide, so its heart is at x = 254. Both sit between the roof and the awning top at y = 228.
  // Moving or resizing a shop therefore means moving its sign as well.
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

/**
 * The type is written out because a separate constant gets no type from the call it is later
 * passed to. Without it the hair pair would be inferred as a plain array of strings, losing both
 * its length and the exact word 'long'. Looks written directly inside a call to person don't need
 * this. Only 'Post online' uses this one, where the figure shares its coordinates with the chair
 * and the desk.
 */
const writer: Look = { hair: ['long', dark], skin: skins[2], top: accent, bottom: slate, shoes: clay };

/**
 * Sized by hand for the 100 × 124 cards in 'sharing_articles', which both show this same string.
 * The photo is 76 wide and starts at 12, which leaves 12 on the right as well. The three lines
 * below it start at 82 and step by 7 × 1.9 = 13.3, so the last begins at 108.6 and ends at 115.6,
 * above the lower edge at 124. A fourth line would start at 121.9 and run out of the card.
 */
const article = lines(12, 14, [50], accent, 8) + photo(12, 32, 76, 40) + lines(12, 82, [76, 60, 70]);

/**
 * Lays out one page for the three screens of 'Web devices', with 3, 2 and 1 columns. The photo
 * takes 0.42 of the height and the columns 0.26, while the bar, the gaps of 8 and the last line
 * are fixed, so the content ends at 48 + 0.68 × height. That fits only from a height of 150
 * upwards: the laptop's 150 is filled to the last unit, and the tablet's 220 ends at 197.6. The
 * phone gets its page moved down by 14, since the dark strip at the top of its screen reaches y =
 * 12.
 */
const page = (width: number, height: number, columns: number) =>
  box(0, 0, width, 18, 4, accent) +
  lines(8, 7, [width * 0.25], paper, 5) +
  photo(8, 26, width - 16, height * 0.42) +
  Array.from({ length: columns }, (_, index) => {
    // One column together with the gap of 8 after it. Taking 8 off the width first accounts for
    // the left margin, and the last column's own gap then serves as the right margin. With a width
    // of 240 and 3 columns, a part is about 77.3 and a box about 69.3 wide; the boxes start at 8,
    // 85.3 and 162.7, and the last one ends at 232.
    const part = (width - 8) / columns;
    // There are three paints, so columns must not go above 3: the exclamation mark only quiets the
    // compiler, and a fourth box would get undefined as its paint. The top, 34 + height × 0.42, is
    // the lower edge of the photo plus a gap of 8. At a height of 150 the boxes run from 97 to
    // 136, and the last line follows at 144.
    return box(8 + index * part, 34 + height * 0.42, part - 8, height * 0.26, 5, [brass, soft, clay][index]!);
  }).join('') +
  lines(8, 42 + height * 0.68, [width * 0.7], linen, 6);

/** Each by the name of its file. */
export const scenesMToW: Record<string, string> = {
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
    placed(
      440,
      348,
      person(
        'reading',
        { hair: ['short', dark], skin: skins[3], top: clay, bottom: slate, shoes: linen },
        smallPhone(deep),
      ),
      -0.92,
    ),
  'Modern design':
    stroke('M240 262L204 346M400 262L436 346M320 262V346', oak, 9) +
    placed(
      190,
      60,
      card(
        260,
        200,
        oval(76, 76, 96, 96, accent) +
          shape('M76 28A48 48 0 0 1 76 124Z', shade) +
          shape('M130 176V84A92 92 0 0 0 38 176Z', brass) +
          box(146, 24, 90, 60, 4, clay) +
          shape('M146 176L191 98L236 176Z', soft) +
          stroke('M150 100H236', slate, 6),
      ),
    ) +
    box(184, 258, 272, 12, 4, oak) +
    placed(
      104,
      348,
      person('pointing', { hair: ['bob', auburn], skin: skins[1], top: accent, bottom: linen, shoes: clay }),
      0.92,
    ) +
    plant(488, 348, 96),
  'My notifications':
    plant(96, 348, 110) +
    bush(452, 348, 90) +
    placed(
      216,
      76,
      phone(bell(55, 96, 74, paper) + lines(30, 160, [50], soft, 8) + lines(38, 178, [34], soft, 8), accent),
      1.19,
    ) +
    [
      [56, 92, 'chat', clay],
      [322, 66, 'heart', accent],
      [70, 186, 'mail', brass],
      [334, 166, 'bag', leaf],
    ]
      .map(([x, y, name, paint]) =>
        placed(
          x as number,
          y as number,
          card(
            154,
            58,
            (name === 'heart'
              ? oval(29, 29, 36, 36, pale) + heart(29, 30, 20)
              : appIcon(29, 29, 36, name as 'chat', paint as string)) + lines(58, 18, [78, 52]),
          ),
        ),
      )
      .join('') +
    oval(308, 146, 34, 34, clay) +
    stroke('M303 141L309 137V156', paper, 5),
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
    placed(
      456,
      348,
      person('pointing', { hair: ['bun', dark], skin: skins[2], top: linen, bottom: accent, shoes: clay }),
      -0.92,
    ),
  'Open source':
    stroke('M320 200L430 96M320 200H476M320 200L424 296', soft, 7) +
    avatar(430, 96, 72, skins[3], clay) +
    avatar(476, 200, 72, skins[0], accent) +
    avatar(424, 296, 72, skins[1], leaf) +
    placed(
      66,
      112,
      browserWindow(
        262,
        204,
        [
          [18, 60, accent],
          [34, 92, linen],
          [34, 66, brass],
          [50, 110, soft],
          [50, 74, clay],
          [34, 40, linen],
          [18, 30, accent],
        ]
          .map(([x, width, paint], index) =>
            lines(x as number, 20 + index * 25, [width as number], paint as string, 10),
          )
          .join('') +
          lines(136, 45, [70], soft, 10) +
          lines(110, 70, [54], leaf, 10),
      ),
    ) +
    padlock(290, 262, 116, true),
  permission_denied:
    block(206, 74, 196, 274, 12, deep) +
    block(222, 90, 164, 258, 6, accent) +
    padlock(304, 186, 112) +
    oval(372, 96, 70, 70, clay) +
    stroke('M359 83L385 109M385 83L359 109', paper, 9) +
    stroke('M190 348V268M436 348V268', slate, 10) +
    box(170, 270, 288, 30, 6, paper) +
    Array.from({ length: 6 }, (_, index) =>
      shape(`M${178 + index * 46} 300L${196 + index * 46} 270H${218 + index * 46}L${200 + index * 46} 300Z`, clay),
    ).join('') +
    placed(
      108,
      348,
      person('standing', { hair: ['short', brown], skin: skins[0], top: brass, bottom: slate, shoes: linen }),
      0.92,
    ) +
    plant(488, 348, 96),
  'Post online':
    trail('M292 214C320 130 380 150 428 92') +
    paperPlane(456, 76, 84, -6) +
    placed(232, 62, card(136, 84, oval(24, 26, 26, 26, soft) + lines(46, 18, [74, 46]) + lines(14, 52, [108, 80]))) +
    placed(
      160,
      348,
      chair() +
        person('sitting', writer) +
        box(34, -119, 236, 10, 4, oak) +
        stroke('M250 -110V0M112 -110V0', oak, 9) +
        stroke('M52 -123H108', slate, 7) +
        stroke('M110 -124L128 -176', slate, 7) +
        box(176, -146, 20, 27, 4, clay) +
        stroke('M197 -139Q206 -134 197 -126', clay, 4),
      1.06,
    ) +
    plant(488, 348, 96),
  'Posting photo':
    turnedCard(316, 92, 9, card(150, 150, photo(12, 12, 126, 96, clay) + lines(14, 122, [70]))) +
    turnedCard(190, 112, -7, card(184, 196, photo(14, 14, 156, 126) + heart(28, 166, 28) + lines(50, 154, [92, 60]))) +
    oval(372, 272, 76, 76, accent) +
    sign(372, 272, 48, 'up') +
    heart(440, 96, 34, clay) +
    heart(476, 142, 22, accent) +
    placed(
      112,
      348,
      person(
        'reading',
        { hair: ['curls', auburn], skin: skins[1], top: leaf, bottom: linen, shoes: clay },
        box(-6, -24, 20, 34, 4, slate),
      ),
      0.92,
    ) +
    plant(472, 348, 110),
  Prioritise:
    [leaf, brass, clay]
      .map((paint, rank) =>
        placed(
          86,
          158 + rank * 64,
          card(
            216,
            52,
            box(0, 0, 12, 52, 5, paint) +
              lines(28, 16, [92 - rank * 14, 62]) +
              [150, 172, 194]
                .slice(rank)
                .map((x) => star(x, 26, 20))
                .join(''),
          ),
        ),
      )
      .join('') +
    turnedCard(
      122,
      86,
      -4,
      card(232, 56, sign(30, 28, 30, 'up') + lines(60, 18, [90, 60], paper) + star(204, 28, 28), accent),
    ) +
    placed(
      452,
      348,
      person('pointing', { hair: ['scarf', clay], skin: skins[1], top: linen, bottom: slate, shoes: clay }),
      -0.94,
    ),
  'Product teardown':
    stroke('M84 168L480 70M84 330L480 232', soft, 4) +
    slanted(62, 142, block(0, 0, 94, 186, 16, accent) + box(12, 12, 34, 34, 10, deep) + oval(24, 24, 12, 12, paper)) +
    slanted(
      170,
      116,
      box(0, 0, 94, 186, 14, leaf) +
        box(14, 16, 36, 36, 4, slate) +
        box(58, 16, 22, 20, 3, paper) +
        box(14, 64, 20, 28, 3, brass) +
        stroke('M50 34H58M32 52V64M44 78H76V120M24 92V150H60', paper, 3) +
        box(48, 122, 34, 46, 4, slate),
    ) +
    slanted(278, 90, block(8, 24, 78, 138, 8, brass) + box(34, 14, 26, 12, 3, slate) + bolt(47, 94, 74, paper)) +
    slanted(
      386,
      64,
      box(0, 0, 94, 186, 16, slate) +
        box(6, 6, 82, 174, 11, paper) +
        photo(14, 22, 66, 56) +
        lines(14, 90, [66, 50, 60]) +
        button(14, 140, 66, 20),
    ) +
    placed(356, 330, box(-64, -7, 52, 14, 7, clay) + box(-14, -3, 50, 6, 2, slate), 1.1),
  'Progress overview':
    placed(
      204,
      86,
      browserWindow(
        290,
        206,
        stroke('M70 24A44 44 0 1 0 70.1 24', linen, 17) +
          stroke('M70 24A44 44 0 1 1 28 55', accent, 17) +
          stroke('M57 68L67 78L85 58', accent, 7) +
          lines(138, 26, [124, 90, 108], linen, 9) +
          box(138, 88, 130, 14, 7, linen) +
          box(138, 88, 92, 14, 7, brass) +
          [44, 62, 36, 74, 54, 66]
            .map((height, index) =>
              box(
                22 + index * 43,
                196 - height * 0.95,
                30,
                height * 0.95,
                5,
                index === 3 ? accent : [soft, clay][index % 2]!,
              ),
            )
            .join(''),
      ),
    ) +
    placed(
      112,
      348,
      person('pointing', { hair: ['short', dark], skin: skins[3], top: brass, bottom: slate, shoes: linen }),
      0.92,
    ) +
    stroke('M270 294L252 346M428 294L446 346', slate, 8),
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
    placed(
      436,
      348,
      person('standing', {
        hair: ['bun', brown],
        skin: skins[0],
        top: clay,
        bottom: linen,
        shoes: accent,
        skirt: true,
      }),
      -0.92,
    ) +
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
              // How far the knob stands along its track, matched to the y of the same index, so a
              // fourth track would need a fourth number here. The accent bar is this long and the
              // knob is centred on its end: 92 fills from x = 16 to 108 and puts the knob's middle
              // at 108. The track is 128 long and the knob 19 across, so values from 9.5 to 118.5
              // keep the knob within it. The bar and the knob have to follow the full track in the
              // sum, or it would cover them.
              const at = [92, 46, 116][index]!;
              return (
                box(16, y, 128, 7, 3.5, linen) + box(16, y, at, 7, 3.5, accent) + oval(16 + at, y + 3.5, 19, 19, clay)
              );
            })
            .join(''),
      ),
      1.1,
    ) +
    placed(
      456,
      348,
      person('pointing', { hair: ['bob', dark], skin: skins[2], top: leaf, bottom: slate, shoes: linen }),
      -0.92,
    ),
  'Setup wizard':
    placed(
      244,
      92,
      browserWindow(
        244,
        200,
        stroke('M44 36H200', soft, 6) +
          check(44, 36, 38) +
          check(122, 36, 38) +
          oval(200, 36, 38, 38, brass) +
          oval(200, 36, 14, 14, paper) +
          lines(24, 76, [140, 196, 170], linen, 10) +
          box(24, 140, 92, 36, 8, soft) +
          button(132, 142, 92, 32),
      ),
    ) +
    placed(
      116,
      348,
      person('pointing', {
        hair: ['long', '#b9a9a0'],
        skin: skins[0],
        top: accent,
        bottom: deep,
        shoes: clay,
        skirt: true,
      }) +
        placed(
          3,
          -273,
          shape('M-19 0C-14 -26 -10 -44 -20 -66C2 -60 14 -32 20 0Z', accent) +
            oval(0, 0, 62, 13, deep) +
            star(-1, -20, 15),
          1,
          -6,
        ) +
        stroke('M80 -232L108 -262', oak, 6) +
        star(114, -270, 30),
      0.9,
    ) +
    star(258, 46, 18) +
    star(204, 50, 13, clay) +
    star(170, 76, 11),
  sharing_articles:
    stroke('M280 92L214 130M280 92L346 130', soft, 6) +
    oval(280, 84, 62, 62, accent) +
    stroke('M270 84L290 73M270 84L290 95', paper, 4) +
    [
      [269, 84],
      [291, 72],
      [291, 96],
    ]
      .map(([x, y]) => oval(x!, y!, 12, 12, paper))
      .join('') +
    turnedCard(176, 126, -6, card(100, 124, article)) +
    turnedCard(290, 118, 7, card(100, 124, article)) +
    placed(
      108,
      348,
      person('pointing', { hair: ['short', brown], skin: skins[1], top: accent, bottom: slate, shoes: linen }),
      0.9,
    ) +
    placed(
      456,
      348,
      person('pointing', {
        hair: ['curls', dark],
        skin: skins[3],
        top: brass,
        bottom: leaf,
        shoes: linen,
        skirt: true,
      }),
      -0.9,
    ),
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
  'Web devices':
    placed(128, 112, laptop(page(240, 150, 3)), 1.28) +
    placed(70, 200, tablet(page(160, 220, 2)), 0.64) +
    placed(424, 186, phone(placed(0, 14, page(110, 200, 1))), 0.71),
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
  verified:
    plant(100, 348, 130) +
    plant(468, 348, 100, brass) +
    placed(
      168,
      70,
      card(
        218,
        262,
        box(0, 0, 218, 76, 10, accent) +
          box(0, 60, 218, 20, 0, accent) +
          oval(109, 84, 102, 102, paper) +
          avatar(109, 84, 90, skins[2], clay) +
          lines(54, 150, [110], slate, 10) +
          lines(74, 172, [70], linen, 9) +
          [73, 109, 145].map((x) => star(x, 210, 26)).join('') +
          lines(40, 236, [138], linen, 8),
      ),
    ) +
    placed(390, 112, placed(0, 0, rosette(paper), 1.13) + rosette(accent) + stroke('M-22 2L-6 18L24 -16', paper, 13)),
  walking_around:
    shopFront(48, 136, 184, soft, accent) +
    shopFront(192, 124, 214, linen, clay) +
    sign(116, 194, 34, 'bag') +
    heart(254, 180, 30, clay) +
    tree(474, 348, 200) +
    cloud(340, 96, 90) +
    placed(
      398,
      348,
      person(
        'walking',
        { hair: ['short', dark], skin: skins[3], top: brass, bottom: slate, shoes: linen },
        stroke('M-7 4Q0 -6 7 4', slate, 3) + box(-15, 4, 30, 34, 4, accent),
      ),
      0.88,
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
    placed(
      276,
      348,
      person('walking', { hair: ['bun', auburn], skin: skins[0], top: accent, bottom: linen, shoes: clay }),
      0.9,
    ),
};
