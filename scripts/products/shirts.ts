import { box, darker, lighter, oval, round, shape, stroke, turned } from '../../demo_shop/pictures/brush';
import { band, inside, mirrored, stitches, twice } from './cloth';

/** From the left end of the collar to the right one. */
const necklines = {
  crew: 'C242 140 358 140 372 76',
  scoop: 'C232 204 368 204 372 76',
  boat: 'Q300 118 372 76',
  v: 'L300 206L372 76',
  high: 'Q300 90 372 76',
};

/** From the right armpit around the hem to the left one. */
const fits = {
  straight: { path: 'L442 540Q300 560 158 540L168 246', hem: 'M140 516Q300 538 460 516' },
  waisted: {
    path: 'C414 320 408 380 434 528Q300 552 166 528C192 380 186 320 168 246',
    hem: 'M140 504Q300 530 460 504',
  },
  tunic: {
    path: 'C424 330 440 440 466 556Q300 600 134 556C160 440 176 330 168 246',
    hem: 'M120 530Q300 578 480 530',
  },
};

/** The left one. */
const sleeves = {
  short: { path: 'M190 112L148 112C104 132 70 200 28 276L116 326L176 250Z', cuff: 'M35 264L123 314' },
  long: { path: 'M190 112L148 112C100 136 84 230 66 320L24 508L102 526L180 260Z', cuff: 'M29 484L107 502' },
};

export interface Shirt {
  color: string;
  neck?: keyof typeof necklines;
  fit?: keyof typeof fits;
  sleeve?: keyof typeof sleeves;
  sleeveColor?: string;
  /** Of the collar and the cuffs, where they differ. */
  trim?: string;
  /** What is printed on or knitted into the cloth, over the whole field. */
  pattern?: string;
  /** Pockets, buttons and what else lies on it. */
  details?: string;
}

const bothSleeves = ({ color, sleeve = 'short', trim, sleeveColor = color, pattern = '' }: Shirt) => {
  const { path, cuff } = sleeves[sleeve];
  const one = (cloth: string) =>
    shape(path, cloth) +
    inside(`sleeve-${sleeve}`, path, pattern + band(cuff, trim ?? darker(cloth, 0.2), trim ? 46 : 5));
  return one(lighter(sleeveColor, 0.1)) + mirrored(one(darker(sleeveColor, 0.08)));
};

function body({ color, fit = 'straight', pattern = '' }: Shirt, neckline: string) {
  const path = `M228 76${neckline}L456 112C436 150 426 200 432 246${fits[fit].path}C174 200 164 150 144 112Z`;
  const seam = stroke('M146 114C166 150 176 200 168 246', darker(color, 0.24), 5);
  const folds = stroke('M182 262C206 286 226 294 246 294M176 300C190 316 202 322 216 324', darker(color, 0.16), 5);
  return (
    shape(path, round(color)) +
    inside(`body-${fit}`, path, pattern + band(fits[fit].hem, darker(color, 0.2), 5)) +
    twice(seam + folds)
  );
}

/** What is seen of the back through the neck. */
const lining = (color: string) =>
  shape('M228 76Q300 54 372 76V210H228Z', darker(color, 0.5)) + box(278, 78, 44, 22, 3, '#fffaf0');

export function front(shirt: Shirt): string {
  const { color, neck = 'crew', trim = darker(color, 0.22), details = '' } = shirt;
  return (
    lining(color) +
    bothSleeves(shirt) +
    body(shirt, necklines[neck]) +
    band(`M228 76${necklines[neck]}`, trim, 17) +
    details
  );
}

export const back = (shirt: Shirt, details = ''): string =>
  bothSleeves(shirt) +
  body(shirt, necklines.high) +
  band(`M228 76${necklines.high}`, shirt.trim ?? darker(shirt.color, 0.22), 17) +
  details;

/** As it lies on a shop's shelf. */
export function folded({
  color,
  neck = 'crew',
  trim = darker(color, 0.22),
  pattern = '',
  details = '',
}: Shirt): string {
  const path = `M228 76${necklines[neck]}L484 104Q502 110 502 130V424Q502 446 480 446H120Q98 446 98 424V130Q98 110 116 104Z`;
  const layers = [44, 22].map((down, index) =>
    box(98, 380 + down, 404, 66, 22, round(darker(color, 0.34 - index * 0.16))),
  );
  const drawing =
    layers.join('') +
    lining(color) +
    shape(path, round(color)) +
    inside('folded', path, pattern) +
    band(`M228 76${necklines[neck]}`, trim, 17) +
    details;
  return turned(-18, 12, 0, drawing, 1.06);
}

const buttons = (x: number, ys: number[], color: string) =>
  ys.map((y) => oval(x, y, 17, 17, color) + oval(x, y, 5, 5, darker(color, 0.5))).join('');

/** The buttoned opening below a round collar. */
export const placket = (color: string, button: string) =>
  box(281, 116, 38, 138, 5, lighter(color, 0.18)) +
  stitches('M287 122V248H313V122', darker(color, 0.25), 3) +
  buttons(300, [144, 184, 224], button);

export function chestPocket(color: string) {
  const outline = 'M336 202H408V272L372 292L336 272Z';
  return shape(outline, color) + band(`${outline}M336 218H408`, darker(color, 0.25), 5);
}
