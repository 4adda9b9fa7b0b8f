import { box, picture } from './brush';
import { type Hand, lettered } from './lettering';
import { type Room, room } from './scenes';

export interface Banner extends Room {
  ink: string;
  above?: string;
  heading: string[];
  headingSize: number;
  button?: string;
  /** Where the words begin, as parts of width and height. */
  words: [number, number];
  /** They have their middle there instead. */
  isCentred?: boolean;
}

function words(banner: Banner): string {
  const { width, height, wall, ink, above, heading, headingSize, button, isCentred } = banner;
  const [left, top] = banner.words;
  const x = width * left;
  const small = headingSize * 0.26;
  let y = height * top;
  const line = (text: string, hand: Hand, size: number, fill: string, indent = 0, spacing = 0) => {
    const { path, width } = lettered(text, hand, size, spacing);
    return `<g transform="translate(${x + indent - (isCentred ? width / 2 : 0)} ${y})" fill="${fill}">${path}</g>`;
  };
  let drawn = '';
  if (above) {
    drawn += line(above, 'sans', small, ink, 0, small * 0.08);
    y += headingSize * 0.35;
  }
  for (const text of heading) {
    y += headingSize * 0.78;
    drawn += line(text, 'serif', headingSize, ink);
    y += headingSize * 0.2;
  }
  if (button) {
    y += headingSize * 0.26;
    drawn += box(x, y, lettered(button, 'sans', small).width + small * 2.4, small * 2.5, small * 1.25, ink);
    y += small * 1.6;
    drawn += line(button, 'sans', small, wall, small * 1.2);
  }
  return drawn;
}

export const drawBanner = (banner: Banner): string =>
  picture(banner.width, banner.height, room(banner) + words(banner));

type Format = Pick<Banner, 'width' | 'height' | 'headingSize' | 'words' | 'isCentred' | 'horizon'>;

/** What all banners of one place in the shop share. */
const wide: Format = { width: 1280, height: 720, headingSize: 118, words: [0.07, 0.2], horizon: 0.8 };
const strip: Format = { width: 1280, height: 520, headingSize: 104, words: [0.07, 0.17], horizon: 0.8 };
const tall: Format = { width: 760, height: 1080, headingSize: 112, words: [0.11, 0.09], horizon: 0.84 };
/** Cards of any shape may cut its edges off. */
const square: Format = {
  width: 720,
  height: 720,
  headingSize: 74,
  words: [0.5, 0.125],
  isCentred: true,
  horizon: 0.84,
};

export const banners = {
  'slow-mornings': {
    ...wide,
    wall: '#e9b98f',
    ground: '#a9623f',
    ink: '#4a2a22',
    above: 'COFFEE & TEA',
    heading: ['Slow', 'mornings'],
    button: 'See what’s new',
    light: [940, 330, 560],
    goods: [
      ['pour-over', 1096, 600, 460],
      ['french-press', 800, 626, 500],
      ['speckled-mug', 972, 650, 330],
    ],
  },
  'evening-light': {
    ...wide,
    wall: '#27425a',
    ground: '#1c3044',
    ink: '#fbe9c6',
    above: 'THIS WEEK ONLY',
    heading: ['Lamps,', '30% off'],
    button: 'Choose yours',
    light: [950, 330, 580],
    goods: [
      ['arc-lamp', 1010, 616, 720],
      ['armchair', 900, 640, 430],
      ['side-table', 690, 646, 280],
    ],
  },
  'green-rooms': {
    ...wide,
    wall: '#cfdcc0',
    ground: '#8aa583',
    ink: '#23453a',
    above: 'HOUSE PLANTS',
    heading: ['Green up', 'your home'],
    button: 'Meet the plants',
    light: [970, 330, 560],
    goods: [
      ['monstera', 960, 612, 500],
      ['snake-plant', 1150, 636, 400],
      ['flowering-cactus', 780, 644, 270],
    ],
  },
  'weekend-sale': {
    ...strip,
    wall: '#c2503f',
    ground: '#8f3a35',
    ink: '#fdeed8',
    above: 'UNTIL SUNDAY NIGHT',
    heading: ['Weekend', 'sale'],
    light: [940, 250, 420],
    goods: [
      ['teapot', 800, 460, 360],
      ['bud-vases', 1010, 452, 380],
      ['casserole', 1170, 474, 280],
    ],
  },
  'free-delivery': {
    ...strip,
    wall: '#f2dfbd',
    ground: '#d9b77f',
    ink: '#3b3a4f',
    above: 'ON ORDERS OVER $50',
    heading: ['Delivered', 'for free'],
    light: [960, 250, 420],
    goods: [
      ['ladder-shelf', 1130, 440, 440],
      ['blanket', 900, 466, 290],
      ['watering-can', 730, 470, 250],
    ],
  },
  'table-is-set': {
    ...tall,
    wall: '#8db0b5',
    ground: '#4f7480',
    ink: '#fff5e3',
    above: 'TABLEWARE',
    heading: ['The table', 'is set'],
    light: [400, 740, 600],
    goods: [
      ['carafe', 590, 930, 500],
      ['noodle-bowl', 300, 980, 540],
    ],
  },
  'candle-hour': {
    ...square,
    wall: '#5b3f5c',
    ground: '#432d46',
    ink: '#fbe3bd',
    heading: ['Candle hour'],
    light: [360, 460, 440],
    goods: [
      ['pillar-candles', 280, 640, 480],
      ['jar-candle', 540, 660, 330],
    ],
  },
  'soft-things': {
    ...square,
    wall: '#e8c3b9',
    ground: '#c48b84',
    ink: '#5a2f3a',
    heading: ['Soft things'],
    light: [360, 450, 440],
    goods: [
      ['blanket', 260, 644, 420],
      ['round-cushion', 500, 668, 370],
    ],
  },
  'new-vases': {
    ...square,
    wall: '#f0d9a8',
    ground: '#cf9f5a',
    ink: '#5b3b26',
    heading: ['New vases'],
    light: [360, 460, 440],
    goods: [
      ['ribbed-vase', 250, 640, 460],
      ['bud-vases', 500, 660, 370],
    ],
  },
  'for-cooks': {
    ...square,
    wall: '#d5dfe2',
    ground: '#8fa5ad',
    ink: '#2f4552',
    heading: ['For cooks'],
    light: [360, 460, 440],
    goods: [
      ['beech-spoons', 490, 640, 430],
      ['casserole', 280, 660, 420],
    ],
  },
  'garden-days': {
    ...square,
    wall: '#bcd2b5',
    ground: '#739a76',
    ink: '#24463a',
    heading: ['Garden days'],
    light: [360, 460, 440],
    goods: [
      ['terracotta-pots', 480, 650, 380],
      ['watering-can', 250, 664, 400],
    ],
  },
  'good-corners': {
    ...square,
    wall: '#c9c3dd',
    ground: '#8d85ab',
    ink: '#3a3358',
    heading: ['Good corners'],
    light: [360, 460, 440],
    goods: [
      ['armchair', 300, 650, 470],
      ['side-table', 570, 664, 330],
    ],
  },
} satisfies Record<string, Banner>;

export type BannerName = keyof typeof banners;
