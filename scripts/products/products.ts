import { box, darker, lighter, oval, shape, stroke } from '../../demo_shop/pictures/brush';
import { band, closeUp, pile, stitches, stripes } from './cloth';
import { fleeceBack, fleeceJacket, rainJacket, rainJacketBack } from './jackets';
import { giggleBall, plushFox, plushFoxBack, treatsBowl, treatsPouch, twists, twistsPouch } from './pets';
import { cables, daisies, embroidery, sunset } from './prints';
import { back, chestPocket, folded, front, placket, type Shirt } from './shirts';
import { drawstring, foldedJeans, jeans, jeansBack, shorts } from './trousers';

const henley = (color: string, sleeveColor = color): Shirt => ({
  color,
  sleeveColor,
  details: placket(color, '#fffaf0'),
});

const vNeck = '#5f88a3';
const rose = '#e39a90';
const lilac = '#9d8abf';
const berry = '#9c4160';
const teal = '#3e6b66';
const fleece = { color: '#3f7d5a', yoke: '#2f3e4e' };
const tunic: Shirt = { color: lilac, fit: 'tunic', neck: 'boat', sleeve: 'long', pattern: cables(lilac) };
const breton = stripes(190, 44, 15, '#2f4a6b');

const racingStripes = band('M148 110L76 520M172 110L102 520', '#fffaf0', 12);

const cargoShorts = (color: string) =>
  shorts({
    color,
    sides:
      box(68, 300, 124, 132, 10, lighter(color, 0.1)) +
      band('M68 300V432H192V300M130 340V432', darker(color, 0.26), 5) +
      box(60, 288, 140, 46, 8, darker(color, 0.1)) +
      stitches('M70 324H190', lighter(color, 0.4), 3) +
      oval(130, 314, 15, 15, '#5b4a30') +
      stroke('M124 176Q170 216 226 146', darker(color, 0.28), 5),
    details:
      [180, 300, 420].map((x) => box(x - 9, 76, 18, 72, 4, darker(color, 0.2))).join('') +
      oval(300, 112, 24, 24, '#5b4a30'),
  });

const tornKnee =
  shape('M336 350Q370 336 404 352Q412 372 400 388Q368 400 338 386Q328 368 336 350Z', '#5f86a8') +
  stroke('M338 358H402M334 368H406M338 378H402', '#f3f1ea', 5);

/** The pictures of each product, the main one first, on fields of 600 × 600. */
export const products: Record<string, string[]> = {
  't-shirt': [
    front({ color: '#c96f4a', details: sunset(300, 300, 190) }),
    back({ color: '#c96f4a' }, sunset(300, 150, 64)),
    pile(['#c96f4a', '#3e6b66', '#e5b45c', '#41525f']),
  ],
  henley: [
    front(henley('#8fae8b')),
    back(henley('#8fae8b')),
    closeUp(front(henley('#8fae8b')), 300, 184, 2.3),
    front(henley('#efe0c6', '#41525f')),
  ],
  'v-neck': [
    front({ color: vNeck, neck: 'v', details: chestPocket(vNeck) }),
    folded({ color: vNeck, neck: 'v', details: chestPocket(vNeck) }),
  ],
  'stretch-jeans': [jeans({ color: '#5b7fa6', leg: 'straight' }), jeansBack({ color: '#5b7fa6', leg: 'straight' })],
  'straight-jeans': [jeans({ color: '#2f4a6b', leg: 'straight', cuffs: true }), foldedJeans({ color: '#2f4a6b' })],
  'sport-shorts': [
    shorts({ color: teal, sides: racingStripes, details: drawstring(teal, '#fffaf0') }),
    shorts({ color: '#c2553f', sides: racingStripes, details: drawstring('#c2553f', '#fffaf0') }),
  ],
  'cargo-shorts': [cargoShorts('#b39b6c'), cargoShorts('#5c6b84')],
  'fleece-jacket': [fleeceJacket(fleece), fleeceBack(fleece)],
  'rain-jacket': [rainJacket('#e5b045'), rainJacketBack('#e5b045')],
  'womens-crewneck': [
    front({ color: rose, fit: 'waisted', pattern: daisies }),
    folded({ color: rose, pattern: daisies }),
  ],
  tunic: [front(tunic), closeUp(front(tunic), 300, 200, 2.2)],
  'long-sleeve': [
    front({ color: '#f3e6d2', sleeve: 'long', fit: 'waisted', neck: 'boat', pattern: breton, trim: '#2f4a6b' }),
    front({ color: berry, sleeve: 'long', fit: 'waisted', neck: 'boat' }),
  ],
  'skinny-jeans': [
    jeans({ color: '#3d414c', leg: 'skinny', thread: '#8b909c' }),
    jeansBack({ color: '#3d414c', leg: 'skinny', thread: '#8b909c' }),
  ],
  'relaxed-jeans': [
    jeans({ color: '#8db0cd', leg: 'straight', cuffs: true, details: tornKnee }),
    jeansBack({ color: '#8db0cd', leg: 'straight', cuffs: true }),
  ],
  'bootcut-jeans': [
    jeans({ color: '#3f6391', leg: 'bootcut', details: embroidery }),
    closeUp(jeans({ color: '#3f6391', leg: 'bootcut', details: embroidery }), 216, 440, 1.9),
  ],
  'plush-toy': [plushFox, plushFoxBack],
  ball: [giggleBall('#7fae5a', '#f2a33c', -12), giggleBall('#6f93a8', '#e98a8a', 30)],
  'duck-twists': [twists, twistsPouch],
  'training-treats': [treatsPouch, treatsBowl],
};
