import { box, darker, lighter, oval, round, shape, stroke } from '../../demo_shop/pictures/brush';
import { band, inside, mirrored, stitches, twice } from './cloth';

/** The left one, from the hip around the hem to the middle, and how high its hem is sewn. */
const legs = {
  straight: { path: 'C160 300 154 440 152 574L272 574C276 440 288 320 300 226', hem: 548 },
  skinny: { path: 'C160 300 192 410 202 574L266 574C278 440 292 330 300 226', hem: 556 },
  bootcut: { path: 'C162 290 190 360 182 436C176 490 152 530 136 574L286 574C268 450 286 330 300 226', hem: 552 },
};

export interface Jeans {
  color: string;
  leg: keyof typeof legs;
  thread?: string;
  /** Turned up once at the hem. */
  cuffs?: boolean;
  /** Lies on the front or the back, whichever is seen. */
  details?: string;
}

function cloth({ color, leg, thread = '#e0a95a', cuffs }: Jeans) {
  const { path, hem } = legs[leg];
  const left = `M188 60C186 120 170 150 166 196${path}V60Z`;
  const edge = darker(color, 0.3);
  const one = (tone: string, faded: string) =>
    shape(left, tone) +
    inside(
      `leg-${leg}`,
      left,
      oval(226, 330, 44, 210, faded) +
        (cuffs
          ? box(100, 524, 200, 50, 0, lighter(color, 0.45)) + band('M100 524H300', edge, 5)
          : stitches(`M100 ${hem}H300`, thread)),
    );
  return (
    one(color, lighter(color, 0.09)) +
    mirrored(one(darker(color, 0.12), color)) +
    stroke('M300 70V226', edge, 5) +
    box(180, 36, 240, 42, 8, round(darker(color, 0.1))) +
    stitches('M186 46H414M186 70H414', thread, 3)
  );
}

const loops = (color: string, places: number[]) =>
  places.map((x) => box(x - 7, 30, 14, 54, 4, darker(color, 0.28))).join('');

export const jeans = (look: Jeans): string => {
  const { color, thread = '#e0a95a', details = '' } = look;
  const pocket = 'M182 78C186 120 212 134 248 134V78Z';
  return (
    cloth(look) +
    twice(shape(pocket, darker(color, 0.22)) + stitches('M178 126C190 146 216 148 257 147V82', thread)) +
    stitches('M330 80V164Q330 190 302 198', thread) +
    loops(color, [222, 378]) +
    oval(300, 57, 24, 24, '#d9a441') +
    details
  );
};

export const jeansBack = (look: Jeans): string => {
  const { color, thread = '#e0a95a', details = '' } = look;
  const pocket = 'M192 136H276V218L234 240L192 218Z';
  return (
    cloth(look) +
    twice(
      stitches('M178 98L300 122', thread) +
        shape(pocket, lighter(color, 0.06)) +
        band(pocket, darker(color, 0.25), 5) +
        stitches('M200 176Q218 200 234 176Q250 200 268 176', thread),
    ) +
    loops(color, [232, 300, 368]) +
    box(322, 40, 64, 44, 5, '#a8673f') +
    stroke('M336 56H372M336 68H362', '#6f4027', 4) +
    details
  );
};

/** Folded to a square, with a back pocket on top. */
export const foldedJeans = ({ color, thread = '#e0a95a' }: Pick<Jeans, 'color' | 'thread'>): string => {
  const pocket = 'M190 236H346V392L268 432L190 392Z';
  return (
    box(96, 446, 420, 96, 40, round(darker(color, 0.28))) +
    box(84, 410, 430, 100, 40, round(darker(color, 0.14))) +
    shape('M96 84H504V452Q504 476 480 476H120Q96 476 96 452Z', round(color)) +
    stitches('M96 176L504 206', thread) +
    shape(pocket, lighter(color, 0.07)) +
    band(pocket, darker(color, 0.28), 6) +
    stitches('M202 250H334M202 310Q236 356 268 310Q300 356 334 310', thread, 5) +
    box(88, 66, 424, 66, 10, round(darker(color, 0.1))) +
    stitches('M96 78H504M96 120H504', thread) +
    [140, 300].map((x) => box(x - 10, 58, 20, 84, 5, darker(color, 0.3))).join('') +
    box(364, 72, 108, 74, 6, '#a8673f') +
    stroke('M384 98H452M384 118H432', '#6f4027', 6)
  );
};

export interface Shorts {
  color: string;
  /** Over the left leg, and mirrored over the right one. */
  sides?: string;
  details?: string;
}

export const shorts = ({ color, sides = '', details = '' }: Shorts): string => {
  const left = 'M120 110C104 220 74 360 44 486L276 512L300 350V110Z';
  const one = (tone: string) =>
    shape(left, tone) + inside('short-leg', left, stitches('M40 464L290 490', darker(color, 0.35)) + sides);
  return (
    one(color) +
    mirrored(one(darker(color, 0.12))) +
    stroke('M300 130V346M300 350C290 330 268 320 244 318', darker(color, 0.28), 5) +
    box(112, 84, 376, 56, 12, round(darker(color, 0.08))) +
    details
  );
};

/** On a waist that stretches. */
export const drawstring = (color: string, cord: string): string =>
  stroke(Array.from({ length: 17 }, (_, index) => `M${132 + index * 21} 96V128`).join(''), darker(color, 0.25), 4) +
  stroke('M288 116C270 160 276 190 262 226M312 116C326 160 318 186 334 216', cord, 8);
