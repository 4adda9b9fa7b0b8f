import { box, darker, lighter, oval, round, shape, stroke, turned } from '../../demo_shop/pictures/brush';
import { stitches, twice } from './cloth';

const shade = (width: number, y = 548) => oval(300, y, width, 36, '#e4e0dc');

const fox = '#dd7f46';
const cream = '#fbeeda';
const ink = '#2f3e4e';

const foxTail =
  shape('M392 500C500 520 574 440 540 330C530 300 506 296 496 322C478 380 440 420 388 430Z', round(darker(fox, 0.08))) +
  shape('M543 340C556 420 530 466 506 484C500 440 496 380 496 322C506 296 530 300 543 340Z', cream);
const foxEar = shape('M150 200C132 120 140 60 164 44C210 60 250 96 268 140Z', darker(fox, 0.1));

/** A fox that squeaks. */
export const plushFox: string =
  shade(380) +
  foxTail +
  shape('M206 330C170 400 170 540 230 546H370C430 540 430 400 394 330Z', round(fox)) +
  oval(300, 452, 130, 170, cream) +
  stitches('M300 376V530', '#d9b98c', 5) +
  twice(
    oval(216, 530, 108, 60, darker(fox, 0.16)) + turned(206, 410, 22, box(-26, -50, 52, 120, 26, lighter(fox, 0.1))),
  ) +
  twice(foxEar + shape('M172 172C160 126 164 92 174 80C200 92 222 116 234 140Z', '#5b3a3a')) +
  shape(
    'M120 236C120 150 200 112 300 112S480 150 480 236C480 300 390 356 300 366C210 356 120 300 120 236Z',
    round(fox),
  ) +
  twice(shape('M120 240C170 214 240 240 300 300V366C210 356 122 306 120 240Z', cream)) +
  twice(oval(222, 224, 30, 36, ink) + oval(216, 216, 10, 12, '#fffaf0')) +
  oval(300, 300, 52, 38, ink) +
  oval(290, 292, 14, 8, '#8997a0') +
  stroke('M300 320V334M276 338Q288 350 300 336Q312 350 324 338', ink, 6);

export const plushFoxBack: string =
  shade(380) +
  shape('M206 330C170 400 170 540 230 546H370C430 540 430 400 394 330Z', round(fox)) +
  twice(
    oval(216, 530, 108, 60, darker(fox, 0.16)) + turned(206, 410, 22, box(-26, -50, 52, 120, 26, lighter(fox, 0.1))),
  ) +
  twice(foxEar) +
  shape('M120 236C120 150 200 112 300 112S480 150 480 236C480 310 390 356 300 356S120 310 120 236Z', round(fox)) +
  stitches('M300 120V350', darker(fox, 0.3), 6) +
  shape('M256 520C220 450 240 380 300 372S380 450 344 520Q300 566 256 520Z', round(darker(fox, 0.08))) +
  shape('M300 372C350 366 372 420 362 464L330 444L300 470L270 444L238 464C228 420 250 366 300 372Z', cream) +
  box(404, 430, 56, 40, 4, '#fffaf0') +
  stroke('M416 444H448M416 456H438', '#c96f4a', 4);

/** It giggles when it rolls. */
export const giggleBall = (color: string, knobs: string, turn: number): string =>
  shade(330, 540) +
  oval(300, 300, 480, 480, round(color)) +
  turned(
    300,
    300,
    turn,
    stroke('M-238 0Q0 90 238 0M0 -238Q-90 0 0 238', darker(color, 0.2), 9) +
      (
        [
          [-122, -110, 1],
          [112, -122, 0.9],
          [-134, 112, 0.9],
          [108, 118, 1],
        ] as const
      )
        .map(([x, y, size]) =>
          turned(
            x,
            y,
            0,
            oval(0, 0, 124, 124, darker(color, 0.26)) +
              oval(0, 0, 100, 100, knobs) +
              [-24, 0, 24].map((at) => oval(at, 0, 15, 44, darker(knobs, 0.32))).join(''),
            size,
          ),
        )
        .join(''),
  ) +
  stroke('M118 190Q150 120 214 94', '#ffffffb0', 16);

const hide = '#b9713f';

const twist = (length: number, color = hide) =>
  box(-27, -length / 2, 54, length, 27, round(color)) +
  stroke(
    Array.from(
      { length: Math.floor(length / 44) - 1 },
      (_, index) =>
        `M-24 ${50 + index * 44 - length / 2}Q6 ${46 + index * 44 - length / 2} 24 ${22 + index * 44 - length / 2}`,
    ).join(''),
    darker(color, 0.34),
    8,
  );

export const twists: string =
  [
    [256, -28, 480, 0.16],
    [344, 28, 480, 0.24],
    [276, -14, 520, 0.04],
    [324, 14, 520, 0.12],
    [300, 0, 540, 0],
  ]
    .map(([x, turn, length, shadow]) => turned(x!, 300, turn!, twist(length!, darker(hide, shadow!))))
    .join('') +
  stroke('M220 306Q300 330 380 306M220 326Q300 350 380 326', '#e9d5b0', 13) +
  stroke('M300 336C250 290 220 330 300 340C380 330 350 290 300 336M294 342L262 400M306 342L344 396', '#f7e8c8', 10);

const pouch = (color: string, label: string) =>
  shade(400) +
  shape(
    'M132 64H468L456 120C476 260 480 420 486 520Q486 548 456 548H144Q114 548 114 520C120 420 124 260 144 120Z',
    round(color),
  ) +
  box(126, 50, 348, 54, 8, round(darker(color, 0.18))) +
  stitches('M140 78H460', lighter(color, 0.4), 5) +
  oval(300, 306, 270, 270, '#fff6e2') +
  label;

const duck =
  shape(
    'M206 318C236 330 260 318 268 296C250 250 274 214 312 216C346 218 362 250 346 284C380 300 396 296 414 276C420 340 384 386 312 386C250 386 216 362 206 318Z',
    '#d9a441',
  ) +
  shape('M268 250L222 262Q230 282 270 278Z', '#dd7f46') +
  oval(300, 250, 14, 16, ink) +
  stroke('M304 326Q340 350 374 326', darker('#d9a441', 0.25), 8);

export const twistsPouch: string =
  pouch('#3e6b66', duck) + turned(250, 496, 84, twist(250)) + turned(360, 520, 96, twist(230, darker(hide, 0.1)));

const bone = (color: string) =>
  [-1, 1].map((side) => oval(side * 44, -15, 42, 42, color) + oval(side * 44, 15, 42, 42, color)).join('') +
  box(-46, -17, 92, 34, 6, color);

const treats = (places: [number, number, number, number][]) =>
  places
    .map(([x, y, turn, size], index) => turned(x, y, turn, bone(['#c98a4b', '#b9713f', '#dba766'][index % 3]!), size))
    .join('');

export const treatsPouch: string =
  pouch('#b8566b', turned(300, 306, -24, bone('#b9713f'), 1.7)) +
  treats([
    [130, 524, 12, 0.72],
    [214, 540, -20, 0.72],
    [440, 532, 24, 0.72],
  ]);

export const treatsBowl: string =
  shade(470, 520) +
  treats([
    [180, 236, 20, 1],
    [300, 186, -14, 1],
    [410, 232, 40, 1],
    [240, 262, -40, 1],
    [350, 258, 8, 1],
    [140, 286, 60, 0.9],
    [456, 284, -30, 0.9],
    [296, 290, 24, 1],
  ]) +
  shape('M66 290H534L504 490Q500 520 468 520H132Q100 520 96 490Z', round('#6f93a8')) +
  box(54, 276, 492, 44, 22, round(lighter('#6f93a8', 0.2))) +
  turned(
    300,
    420,
    0,
    oval(0, 16, 62, 50, '#fffaf0') +
      [-38, -14, 14, 38].map((x, index) => oval(x, index % 3 ? -34 : -14, 24, 32, '#fffaf0')).join(''),
  );
