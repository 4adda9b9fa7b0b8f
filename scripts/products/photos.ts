import { box, darker, lighter, oval, shape, stroke, turned } from '../../demo_shop/pictures/brush';
import { twice } from './cloth';

const hills = (color: string, high: number) =>
  shape(`M0 ${high}C180 ${high - 90} 330 ${high - 70} 520 ${high}S840 ${high + 50} 1000 ${high - 50}V700H0Z`, color);

/** Both look to the right. */
function man(): string {
  const skin = '#b5714f';
  const hair = '#2c2430';
  const jacket = '#b97f35';
  return (
    shape('M-320 580C-310 340 -220 262 -96 232H76C210 258 280 350 292 580Z', jacket) +
    shape('M136 300C220 330 280 400 292 580H176Z', darker(jacket, 0.16)) +
    shape('M-84 30L-96 240C-60 296 40 296 70 240L58 110Z', darker(skin, 0.22)) +
    shape('M-108 200C-64 290 50 298 86 204L116 250C84 356 -84 356 -146 246Z', '#e6d5b8') +
    shape(
      'M64 -128C92 -104 94 -72 92 -44C98 -22 116 0 124 18C127 29 116 34 104 34C111 43 112 50 106 57C110 66 107 74 99 80C106 100 100 126 76 134C40 144 0 130 -40 96L-96 40C-130 -80 -20 -170 64 -128Z',
      skin,
    ) +
    shape(
      'M-34 -40C-24 30 0 66 40 62C58 38 84 30 105 34C111 43 112 50 106 57C110 66 107 74 99 81C109 104 102 138 74 146C20 158 -50 130 -86 74Z',
      hair,
    ) +
    shape('M74 56Q92 45 109 49L106 57Q109 63 104 68Q88 70 74 56Z', '#a3594a') +
    shape(
      'M86 -96C98 -150 42 -190 -28 -184C-108 -178 -146 -112 -132 -34C-126 20 -112 62 -82 84L-30 40C-22 0 -28 -30 -16 -62C20 -58 68 -68 86 -96Z',
      hair,
    ) +
    oval(-40, 6, 46, 66, skin) +
    stroke('M-48 -8Q-30 -2 -40 20', darker(skin, 0.28), 6) +
    stroke('M48 -52Q66 -64 84 -54', hair, 10) +
    oval(68, -26, 14, 18, hair)
  );
}

function woman(): string {
  const skin = '#c07a58';
  const hair = '#4a2436';
  const coat = '#2f6670';
  return (
    shape(
      'M20 -150C-60 -180 -150 -130 -146 -20C-146 60 -210 90 -214 180C-218 270 -170 300 -176 380L60 360C40 220 20 100 20 0Z',
      hair,
    ) +
    shape('M-290 640C-270 350 -190 270 -86 236H66C170 262 244 350 262 640Z', coat) +
    shape('M-66 40L-72 240C-40 330 30 330 54 240L44 110Z', darker(skin, 0.18)) +
    shape(
      'M-92 226C-60 300 -30 360 -10 430C10 360 40 300 62 226L120 262C90 350 40 470 4 640H-40C-60 470 -110 350 -150 262Z',
      lighter(coat, 0.14),
    ) +
    shape(
      'M58 -124C84 -102 88 -72 86 -44C92 -22 106 -4 112 12C114 22 106 28 97 29C104 36 107 44 100 51C106 58 102 66 94 70C98 88 90 110 70 118C36 126 -4 110 -40 76L-80 20C-110 -80 -20 -160 58 -124Z',
      skin,
    ) +
    shape('M72 53Q92 36 102 42Q107 48 100 52Q105 60 95 67Q82 66 72 53Z', '#96394a') +
    shape(
      'M74 -108C70 -170 0 -200 -66 -176C-140 -150 -160 -60 -140 20C-130 90 -180 130 -170 220C-160 290 -120 300 -118 370C-60 320 -70 230 -50 160C-36 110 -44 60 -34 10C-26 -50 40 -50 74 -108Z',
      lighter(hair, 0.07),
    ) +
    stroke('M-104 -110C-130 -50 -96 20 -116 90C-136 150 -130 210 -112 260M-60 -130C-100 -60 -64 30 -78 110', hair, 7) +
    oval(-28, 56, 22, 22, '#d9a441') +
    oval(-28, 82, 16, 30, '#d9a441') +
    stroke('M44 -56Q62 -70 80 -58', hair, 7) +
    stroke('M50 -26Q64 -14 78 -26M52 -24L44 -18', hair, 7) +
    oval(44, 34, 40, 26, '#b9604f')
  );
}

const manLookingRight =
  box(0, 0, 1000, 700, 0, '#2f5d73') +
  oval(196, 226, 400, 400, '#3f7187') +
  hills('#2a5064', 470) +
  hills('#23455a', 580) +
  turned(196, 220, 0, man(), 0.94);

const womanLookingLeft =
  box(0, 0, 1000, 700, 0, '#8a4257') +
  oval(850, 210, 380, 380, '#a25a6a') +
  hills('#7a374d', 470) +
  hills('#672c43', 580) +
  `<g transform="translate(856 200) scale(-.82 .82)">${woman()}</g>`;

const ink = '#2b2433';
/** Heads are drawn in the middle of a field that is 600 wide. */
function dog(): string {
  const coat = '#a8653a';
  return (
    shape('M180 560C170 420 230 380 300 380S430 420 420 560V760H180Z', darker(coat, 0.1)) +
    shape('M250 400H350L336 560Q300 600 264 560Z', '#ead6b8') +
    shape('M186 260C186 150 230 110 300 110S414 150 414 260C414 370 370 420 300 420S186 370 186 260Z', coat) +
    shape(
      'M282 112H318C322 200 340 230 372 280C390 360 350 420 300 420S210 360 228 280C260 230 278 200 282 112Z',
      '#ead6b8',
    ) +
    twice(
      shape('M214 146C160 130 130 190 128 270C128 330 160 350 184 330C206 300 200 220 236 150Z', darker(coat, 0.34)) +
        oval(246, 246, 28, 34, ink) +
        oval(241, 239, 9, 11, '#fffaf0'),
    ) +
    oval(300, 312, 66, 46, ink) +
    oval(288, 303, 18, 9, '#8b8595') +
    shape('M280 362Q300 372 320 362V394Q300 424 280 394Z', '#d0616a') +
    stroke('M300 334V352M252 346Q276 376 300 352Q324 376 348 346', ink, 8) +
    shape('M214 426Q300 470 386 426L392 462Q300 508 208 462Z', '#c9504a') +
    oval(300, 488, 42, 42, '#e0ab4a')
  );
}

function cat(): string {
  const coat = '#6d7486';
  return (
    shape('M200 560C190 430 240 380 300 380S410 430 400 560V760H200Z', darker(coat, 0.12)) +
    twice(
      shape('M190 240C176 170 180 110 196 92C232 106 268 130 286 164Z', coat) +
        shape('M208 190C200 150 202 130 208 120C230 130 246 144 258 160Z', '#c98a8a'),
    ) +
    shape('M176 270C176 180 230 146 300 146S424 180 424 270S370 400 300 400S176 360 176 270Z', coat) +
    stroke('M300 152V206M268 156L274 196M332 156L326 196', darker(coat, 0.4), 12) +
    shape(
      'M300 300C340 286 376 310 372 344C366 384 330 400 300 400S234 384 228 344C224 310 260 286 300 300Z',
      '#dcd8da',
    ) +
    twice(
      oval(242, 262, 46, 46, '#e0b84e') +
        oval(242, 262, 18, 40, ink) +
        oval(237, 252, 9, 10, '#fffaf0') +
        stroke('M214 326L146 314M214 344L150 352', '#dcd8da', 5),
    ) +
    shape('M282 308H318L300 328Z', '#c9686e') +
    stroke('M300 328V340M272 346Q288 360 300 342Q312 360 328 346', ink, 7) +
    shape('M226 400Q300 436 374 400L380 430Q300 470 220 430Z', '#3e8a80') +
    oval(300, 452, 32, 32, '#e0ab4a')
  );
}

const dogAndCat =
  box(0, 0, 1000, 700, 0, '#3f6b58') +
  oval(186, 330, 420, 420, '#4f7e69') +
  oval(822, 330, 420, 420, '#4f7e69') +
  hills('#365e4d', 560) +
  `<g transform="translate(-102 88) scale(.92)">${dog()}</g><g transform="translate(554 88) scale(.92)">${cat()}</g>`;

/** On cards with a white title across the middle: heads beside it, no bright tones behind it. */
export const photos: Record<string, string> = {
  'man-look-right': manLookingRight,
  'woman-look-left': womanLookingLeft,
  pet: dogAndCat,
};
