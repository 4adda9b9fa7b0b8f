/*
 * Holds the shop's categories and brands as flat lists whose tree is written into the ids, and the
 * tags and blog groupings as lists without a tree. Dropping the last digit of an id yields its
 * parent. withParents writes that parent into copies of the entries once, when the module loads,
 * while isWithin walks the same path upwards on each call. The product filter and the product
 * counts of categories rest on isWithin, so a product filed under 111 also counts for 11 and 1.
 * Renumbering an entry therefore moves it in the tree.
 */
import type { Article } from '../pictures/goods';

/**
 * Ids are unique within one list but not across lists: 11 is Lighting among the categories and
 * Wickwell among the brands. An id means nothing without the list it belongs to.
 */
export interface Group {
  /**
   * In categories and brands each digit is one step down the tree, which leaves room for ten
   * children: 11 can hold 110 to 119.
   */
  id: number;
  /**
   * Written as HTML, because groupData passes it on unchanged. An ampersand has to be spelled as
   * an entity.
   */
  name: string;
  /**
   * May be left out; groupData then sends an empty description.
   */
  text?: string;
  /**
   * 0 for an entry at the top. The lists without a tree leave it out, and groupData fills in the
   * same 0.
   */
  parent?: number;
}

interface Pictured extends Group {
  /**
   * Several entries may share an article: 22 and 221 both use the noodle bowl. groupData does not
   * send it on; the image address there is built from the album and the id.
   */
  article: Article;
}

/**
 * Each parent stands before its children, and categoryData sends the entries in this order, but
 * the tree depends on the ids alone. A gap, as between 131 and 133, does no harm. A new entry
 * needs its parent in the list too, or its parent number points at nothing.
 */
const departments: Pictured[] = [
  { id: 1, name: 'Living', article: 'armchair', text: 'For evenings on the sofa and everything around it.' },
  { id: 11, name: 'Lighting', article: 'dome-pendant', text: 'Warm light, from the bedside to the ceiling.' },
  { id: 111, name: 'Table Lamps', article: 'mushroom-lamp', text: 'Small lamps for shelves, desks and bedsides.' },
  { id: 112, name: 'Floor Lamps', article: 'arc-lamp' },
  {
    id: 113,
    name: 'Pendant Lamps',
    article: 'paper-pendant',
    text: 'To hang over the table, low enough to talk under.',
  },
  { id: 12, name: 'Furniture', article: 'ladder-shelf', text: 'Solid wood, and no more screws than it needs.' },
  { id: 121, name: 'Chairs &amp; Stools', article: 'stool', text: 'Seats that people come back to.' },
  { id: 122, name: 'Tables &amp; Shelves', article: 'side-table' },
  { id: 13, name: 'Textiles', article: 'blanket', text: 'Soft things for hard days.' },
  { id: 131, name: 'Cushions', article: 'linen-cushion' },
  { id: 133, name: 'Rugs', article: 'jute-rug' },
  { id: 14, name: 'Decoration', article: 'ribbed-vase', text: 'What makes a room yours.' },
  { id: 141, name: 'Vases', article: 'bud-vases', text: 'For one stem or for the whole meadow.' },
  { id: 142, name: 'Candles', article: 'pillar-candles', text: 'Beeswax and soy, from an hour to a weekend.' },
  { id: 2, name: 'Kitchen', article: 'casserole', text: 'For people who cook, and for people who are hungry.' },
  { id: 21, name: 'Coffee &amp; Tea', article: 'pour-over', text: 'All that a slow morning needs, except the time.' },
  { id: 211, name: 'Mugs &amp; Cups', article: 'speckled-mug', text: 'Thrown by hand, so no two are alike.' },
  { id: 212, name: 'Teapots &amp; Kettles', article: 'teapot' },
  { id: 213, name: 'Coffee Makers', article: 'french-press', text: 'Press, pour or drip: it’s your morning.' },
  { id: 22, name: 'Tableware', article: 'noodle-bowl', text: 'Bowls and plates that can take a dishwasher.' },
  { id: 221, name: 'Bowls', article: 'noodle-bowl' },
  { id: 222, name: 'Plates', article: 'dinner-plates' },
  { id: 223, name: 'Carafes', article: 'carafe' },
  { id: 23, name: 'Cooking', article: 'iron-pan', text: 'Pots, pans and boards that outlive most kitchens.' },
  { id: 231, name: 'Pots &amp; Pans', article: 'casserole', text: 'Cast iron and enamel, for every kind of stove.' },
  { id: 232, name: 'Boards &amp; Tools', article: 'beech-spoons' },
  { id: 3, name: 'Garden', article: 'watering-can', text: 'Green things, indoors and out.' },
  { id: 31, name: 'House Plants', article: 'monstera', text: 'Plants that forgive a holiday.' },
  { id: 311, name: 'Leafy Plants', article: 'snake-plant' },
  { id: 312, name: 'Cacti', article: 'flowering-cactus', text: 'Water them when you remember.' },
  {
    id: 32,
    name: 'Pots &amp; Planters',
    article: 'terracotta-pots',
    text: 'With a hole for the water, and a saucer for the floor.',
  },
  {
    id: 33,
    name: 'Garden Tools',
    article: 'garden-tools',
    text: 'Small enough for balconies, strong enough for clay.',
  },
  // A category without products.
  { id: 34, name: 'Outdoor Furniture', article: 'stool', text: 'Comes with the first warm weekend.' },
  { id: 4, name: 'Bedroom', article: 'arched-mirror', text: 'The quietest room of all.' },
  { id: 41, name: 'Blankets', article: 'blanket', text: 'Wool and cotton, heavy enough to stay put.' },
  { id: 42, name: 'Mirrors', article: 'arched-mirror' },
  { id: 5, name: 'Workspace', article: 'desk-lamp', text: 'For a desk that you like to come back to.' },
  { id: 51, name: 'Desk Lamps', article: 'desk-lamp' },
  { id: 52, name: 'Clocks', article: 'wall-clock', text: 'Quiet ones.' },
  { id: 6, name: 'Gifts', article: 'jar-candle', text: 'Small things with a story.' },
];

/**
 * Copies each entry, so the lists passed in stay without a parent. 113 gets 11, 11 gets 1, and 1
 * gets 0. isWithin divides in the same way, so the two have to change together. Since each path
 * ends at 0, isWithin(113, 0) is true: group 0 acts as a root that holds every positive id.
 */
const withParents = (groups: Pictured[]) => groups.map((group) => ({ ...group, parent: Math.floor(group.id / 10) }));

/** The shop's categories, in three levels. Their ids tell the parents: 111 is in 11, and 11 in 1. */
export const categories = withParents(departments);

/** The shop's brands, in two levels. Their ids tell the parents: 11 is in 1. */
export const brands = withParents([
  { id: 1, name: 'Emberlight', article: 'mushroom-lamp', text: 'Light that flatters everybody in the room.' },
  { id: 11, name: 'Wickwell', article: 'pillar-candles', text: 'Candles that burn evenly, down to the last hour.' },
  { id: 12, name: 'Tallglow', article: 'tripod-lamp' },
  { id: 2, name: 'Kilnhouse', article: 'ribbed-vase', text: 'Stoneware from a small kiln by the sea.' },
  { id: 21, name: 'Saltglaze', article: 'speckled-mug', text: 'Cups for every size of morning.' },
  { id: 22, name: 'Stemhouse', article: 'bud-vases' },
  { id: 3, name: 'Loomfield', article: 'linen-cushion', text: 'Linen, wool and jute, woven slowly.' },
  { id: 4, name: 'Fernway', article: 'monstera', text: 'Plants with a good start in life.' },
  { id: 5, name: 'Hearthline', article: 'casserole', text: 'For people who cook every day.' },
  { id: 51, name: 'Slowpour', article: 'gooseneck-kettle', text: 'Coffee as the roaster meant it.' },
  { id: 52, name: 'Panwright', article: 'iron-pan' },
  { id: 6, name: 'Birchard', article: 'stool', text: 'Oak and walnut, oiled by hand.' },
]);

/**
 * hasTag has the ids 5 and 6 built in and works them out from the price: a product at 24 with a
 * sale price of 18 has both. Renumber them here and there together. The other tags hold just for
 * products that list them, so a changed price does not update tag 4.
 */
export const tags: Group[] = [
  { id: 1, name: 'New this month' },
  { id: 2, name: 'Coffee corner' },
  { id: 3, name: 'Cosy evenings' },
  { id: 4, name: 'Gifts under $40' },
  { id: 5, name: 'Offers' },
  { id: 6, name: 'Under $20' },
];

/**
 * A post matches by equality, with no levels as in the product categories. postData looks up the
 * name here to send it along with the id.
 */
export const postCategories: Group[] = [
  { id: 1, name: 'At home' },
  { id: 2, name: 'In the kitchen' },
  { id: 3, name: 'Growing things' },
];

/**
 * Numbered independently of postCategories, so 3 means something different in each. postData sends
 * a post's tag as an id without its name.
 */
export const postTags: Group[] = [
  { id: 1, name: 'How to' },
  { id: 2, name: 'Makers' },
  { id: 3, name: 'Seasons' },
];

/** Whether a category or brand is `group` itself, or is anywhere below it. */
export const isWithin = (id: number, group: number): boolean =>
  id === group || (id > 0 && isWithin(Math.floor(id / 10), group));
