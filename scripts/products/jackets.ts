import { box, darker, lighter, oval, round, shape, stroke } from '../../demo_shop/pictures/brush';
import { band, mirrored, stitches, twice } from './cloth';
import { back, front } from './shirts';

const zip = (from: number, to: number, color: string) =>
  band(`M300 ${from}V${to}`, darker(color, 0.45), 14) +
  `<path d="M300 ${from}V${to}" stroke="#f3e6d2" stroke-width="7" stroke-dasharray="5 5"/>` +
  box(293, from + 4, 14, 34, 6, '#d9a441');

const collar = (color: string) =>
  shape('M222 92C224 60 230 40 240 30Q300 16 360 30C370 40 376 60 378 92Q300 118 222 92Z', round(color)) +
  stroke('M230 84Q300 106 370 84', darker(color, 0.25), 5);

const curls = stroke(
  Array.from({ length: 110 }, (_, index) => {
    const [column, row] = [index % 11, Math.floor(index / 11)];
    return `M${24 + column * 54 + (row % 2) * 27} ${100 + row * 46}q7 10 14 0`;
  }).join(''),
  '#ffffff50',
  5,
);

interface Fleece {
  color: string;
  /** Of the shoulders. */
  yoke: string;
}

const fleece = ({ color, yoke }: Fleece) => ({
  color,
  neck: 'high' as const,
  sleeve: 'long' as const,
  pattern: box(0, 0, 600, 196, 0, yoke) + curls,
});

export const fleeceJacket = (look: Fleece): string =>
  front({
    ...fleece(look),
    details:
      collar(look.yoke) +
      zip(40, 548, look.color) +
      box(338, 214, 76, 72, 8, look.yoke) +
      band('M344 232H408', '#e2904e', 7) +
      twice(stroke('M196 410L228 486', darker(look.color, 0.4), 8)),
  });

export const fleeceBack = (look: Fleece): string => back(fleece(look), collar(look.yoke));

const hood = (color: string) =>
  shape('M190 118C170 40 226 10 300 10S430 40 410 118Q300 170 190 118Z', round(darker(color, 0.08)));

const drops = (places: [number, number][]) =>
  places.map(([x, y]) => shape(`M${x} ${y}c11 17 13 28 0 30c-13 -2 -11 -13 0 -30Z`, '#bfe0ee')).join('');

export const rainJacket = (color: string): string => {
  const pocket =
    box(184, 386, 88, 92, 8, lighter(color, 0.08)) +
    band('M184 390V470Q184 478 192 478H264Q272 478 272 470V390', darker(color, 0.25), 5) +
    box(178, 376, 100, 34, 8, darker(color, 0.12));
  return (
    hood(color) +
    front({
      color,
      neck: 'high',
      sleeve: 'long',
      details:
        shape('M208 112C194 50 240 32 300 32S406 50 392 112Q300 158 208 112Z', darker(color, 0.5)) +
        stroke('M208 112C194 50 240 32 300 32S406 50 392 112', lighter(color, 0.25), 12) +
        shape('M206 106Q250 132 300 134Q350 132 394 106L400 134Q340 162 300 162T200 134Z', round(color)) +
        box(280, 136, 40, 410, 6, darker(color, 0.1)) +
        stitches('M288 140V540', darker(color, 0.35), 3) +
        [180, 270, 360, 450].map((y) => oval(302, y, 18, 18, '#fffaf0')).join('') +
        pocket +
        mirrored(pocket) +
        stroke('M262 150V214M338 150V214', '#fffaf0', 7),
    })
  );
};

export const rainJacketBack = (color: string): string =>
  back(
    { color, sleeve: 'long' },
    shape(
      'M196 92C186 40 236 16 300 16S414 40 404 92C396 170 350 214 300 226C250 214 204 170 196 92Z',
      round(lighter(color, 0.1)),
    ) +
      stroke('M300 22V220', darker(color, 0.22), 5) +
      stroke('M176 300Q300 326 424 300', darker(color, 0.22), 5) +
      box(186, 400, 228, 18, 0, '#f3f1e6') +
      drops([
        [220, 250],
        [372, 262],
        [250, 340],
        [340, 350],
        [206, 452],
        [300, 470],
        [392, 446],
        [78, 360],
        [520, 330],
      ]),
  );
