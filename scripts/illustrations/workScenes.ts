import { plant } from './outdoors';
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
import { auburn, brown, dark, type Look, person, skins, someone } from './person';
import { padlock, paperPlane, trail } from './symbols';
import { avatar, bolt, browserWindow, button, card, chair, check, heart, lines, photo, sign, star } from './things';

/** Drawn on a slanted plane, as parts that hang in the air one behind the other. */
const slanted = (x: number, y: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) skewY(-14)">${drawing}</g>`;

const rosette = (paint: string) =>
  [0, 30, 60].map((turn) => placed(0, 0, box(-46, -46, 92, 92, 14, paint), 1, turn)).join('');

const writer: Look = { hair: ['long', dark], skin: skins[2], top: accent, bottom: slate, shoes: clay };

const article = lines(12, 14, [50], accent, 8) + photo(12, 32, 76, 40) + lines(12, 82, [76, 60, 70]);

/** Each by the name of its file. */
export const workScenes: Record<string, string> = {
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
    someone(
      144,
      0.96,
      'carrying',
      { hair: ['short', brown], skin: skins[2], top: brass, bottom: slate, shoes: linen },
      block(-8, -58, 62, 62, 6, accent) + heart(22, -27, 32, paper),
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
    someone(104, 0.92, 'pointing', { hair: ['bob', auburn], skin: skins[1], top: accent, bottom: linen, shoes: clay }) +
    plant(488, 348, 96),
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
        (
          [
            [18, 60, accent],
            [34, 92, linen],
            [34, 66, brass],
            [50, 110, soft],
            [50, 74, clay],
            [34, 40, linen],
            [18, 30, accent],
          ] as const
        )
          .map(([x, width, paint], index) => lines(x, 20 + index * 25, [width], paint, 10))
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
    someone(108, 0.92, 'standing', {
      hair: ['short', brown],
      skin: skins[0],
      top: brass,
      bottom: slate,
      shoes: linen,
    }) +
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
    placed(316, 92, card(150, 150, photo(12, 12, 126, 96, clay) + lines(14, 122, [70])), 1, 9) +
    placed(190, 112, card(184, 196, photo(14, 14, 156, 126) + heart(28, 166, 28) + lines(50, 154, [92, 60])), 1, -7) +
    oval(372, 272, 76, 76, accent) +
    sign(372, 272, 48, 'up') +
    heart(440, 96, 34, clay) +
    heart(476, 142, 22, accent) +
    someone(
      112,
      0.92,
      'reading',
      { hair: ['curls', auburn], skin: skins[1], top: leaf, bottom: linen, shoes: clay },
      box(-6, -24, 20, 34, 4, slate),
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
    placed(
      122,
      86,
      card(232, 56, sign(30, 28, 30, 'up') + lines(60, 18, [90, 60], paper) + star(204, 28, 28), accent),
      1,
      -4,
    ) +
    someone(452, -0.94, 'pointing', { hair: ['scarf', clay], skin: skins[1], top: linen, bottom: slate, shoes: clay }),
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
    someone(112, 0.92, 'pointing', { hair: ['short', dark], skin: skins[3], top: brass, bottom: slate, shoes: linen }) +
    stroke('M270 294L252 346M428 294L446 346', slate, 8),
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
    placed(176, 126, card(100, 124, article), 1, -6) +
    placed(290, 118, card(100, 124, article), 1, 7) +
    someone(108, 0.9, 'pointing', {
      hair: ['short', brown],
      skin: skins[1],
      top: accent,
      bottom: slate,
      shoes: linen,
    }) +
    someone(456, -0.9, 'pointing', {
      hair: ['curls', dark],
      skin: skins[3],
      top: brass,
      bottom: leaf,
      shoes: linen,
      skirt: true,
    }),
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
};
