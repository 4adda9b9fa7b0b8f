import type { Article } from '../pictures/goods';

interface Vendor {
  id: number;
  name: string;
  text: string;
  /** What the vendor sells. A block of vendors can be limited to some types. */
  type: string;
  article: Article;
}

/** The shop's vendors. There are more than ten, so that their list has a second page. */
export const vendors: Vendor[] = [
  {
    id: 1,
    name: 'Studio Marlow',
    text: 'Lamps that flatter everybody in the room.',
    type: 'lighting',
    article: 'mushroom-lamp',
  },
  {
    id: 2,
    name: 'Harbour Pottery',
    text: 'Cups, bowls and plates, thrown within sight of the sea.',
    type: 'tableware',
    article: 'speckled-mug',
  },
  {
    id: 3,
    name: 'The Green Corner',
    text: 'House plants with a good start in life.',
    type: 'plants',
    article: 'monstera',
  },
  {
    id: 4,
    name: 'Weave &amp; Wool',
    text: 'Cushions, throws and rugs from small mills.',
    type: 'textiles',
    article: 'blanket',
  },
  {
    id: 5,
    name: 'Old Mill Woodwork',
    text: 'Turned, carved and oiled by three brothers.',
    type: 'woodwork',
    article: 'pepper-mill',
  },
  {
    id: 6,
    name: 'Copper Street Kitchen',
    text: 'Pots and pans for people who cook every day.',
    type: 'kitchen',
    article: 'casserole',
  },
  {
    id: 7,
    name: 'Candle Lane',
    text: 'Beeswax and soy, poured on Tuesdays.',
    type: 'candles',
    article: 'pillar-candles',
  },
  {
    id: 8,
    name: 'Northlight Furniture',
    text: 'Chairs and shelves that come in one box.',
    type: 'furniture',
    article: 'armchair',
  },
  {
    id: 9,
    name: 'The Garden Shed',
    text: 'Everything for balconies, beds and muddy hands.',
    type: 'garden',
    article: 'watering-can',
  },
  {
    id: 10,
    name: 'Morning Roast Supplies',
    text: 'All you need for coffee, except the patience.',
    type: 'coffee',
    article: 'pour-over',
  },
  {
    id: 11,
    name: 'Paper &amp; Brass',
    text: 'Large lamps and slim mirrors.',
    type: 'lighting',
    article: 'paper-pendant',
  },
  {
    id: 12,
    name: 'Little Kiln',
    text: 'Vases in small numbers, never twice the same.',
    type: 'tableware',
    article: 'bud-vases',
  },
];
