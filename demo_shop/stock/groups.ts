import type { Article } from '../pictures/goods';

export interface Group {
  id: number;
  name: string;
  parent?: number;
}

interface Pictured extends Group {
  article: Article;
}

const departments: Pictured[] = [
  { id: 1, name: 'Living', article: 'armchair' },
  { id: 11, name: 'Lighting', article: 'dome-pendant' },
  { id: 111, name: 'Table Lamps', article: 'mushroom-lamp' },
  { id: 112, name: 'Floor Lamps', article: 'arc-lamp' },
  { id: 113, name: 'Pendant Lamps', article: 'paper-pendant' },
  { id: 12, name: 'Furniture', article: 'ladder-shelf' },
  { id: 121, name: 'Chairs &amp; Stools', article: 'stool' },
  { id: 122, name: 'Tables &amp; Shelves', article: 'side-table' },
  { id: 13, name: 'Textiles', article: 'blanket' },
  { id: 131, name: 'Cushions', article: 'linen-cushion' },
  { id: 132, name: 'Blankets', article: 'blanket' },
  { id: 133, name: 'Rugs', article: 'jute-rug' },
  { id: 14, name: 'Decoration', article: 'ribbed-vase' },
  { id: 141, name: 'Vases', article: 'bud-vases' },
  { id: 142, name: 'Candles', article: 'pillar-candles' },
  { id: 143, name: 'Clocks &amp; Mirrors', article: 'wall-clock' },
  { id: 2, name: 'Kitchen', article: 'casserole' },
  { id: 21, name: 'Coffee &amp; Tea', article: 'pour-over' },
  { id: 211, name: 'Mugs &amp; Cups', article: 'speckled-mug' },
  { id: 212, name: 'Teapots &amp; Kettles', article: 'teapot' },
  { id: 213, name: 'Coffee Makers', article: 'french-press' },
  { id: 22, name: 'Tableware', article: 'noodle-bowl' },
  { id: 221, name: 'Bowls', article: 'noodle-bowl' },
  { id: 222, name: 'Plates', article: 'dinner-plates' },
  { id: 223, name: 'Carafes', article: 'carafe' },
  { id: 23, name: 'Cooking', article: 'iron-pan' },
  { id: 231, name: 'Pots &amp; Pans', article: 'casserole' },
  { id: 232, name: 'Boards &amp; Tools', article: 'beech-spoons' },
  { id: 3, name: 'Garden', article: 'watering-can' },
  { id: 31, name: 'House Plants', article: 'monstera' },
  { id: 311, name: 'Leafy Plants', article: 'snake-plant' },
  { id: 312, name: 'Cacti', article: 'flowering-cactus' },
  { id: 32, name: 'Pots &amp; Planters', article: 'terracotta-pots' },
  { id: 33, name: 'Garden Tools', article: 'garden-tools' },
];

/** Three levels: the parent of 111 is 11, and that of 11 is 1. */
export const categories = departments.map((group) => ({ ...group, parent: Math.floor(group.id / 10) }));

export const brands: Pictured[] = [
  { id: 1, name: 'Emberlight', article: 'mushroom-lamp' },
  { id: 2, name: 'Kilnhouse', article: 'ribbed-vase' },
  { id: 3, name: 'Loomfield', article: 'linen-cushion' },
  { id: 4, name: 'Fernway', article: 'monstera' },
  { id: 5, name: 'Hearthline', article: 'gooseneck-kettle' },
  { id: 6, name: 'Birchard', article: 'stool' },
];

export const tags: Group[] = [
  { id: 1, name: 'New this month' },
  { id: 2, name: 'Coffee corner' },
  { id: 3, name: 'Cosy evenings' },
  { id: 4, name: 'Gifts under $40' },
];

export const postCategories: Group[] = [
  { id: 1, name: 'At home' },
  { id: 2, name: 'In the kitchen' },
  { id: 3, name: 'Growing things' },
];

export const postTags: Group[] = [
  { id: 1, name: 'How to' },
  { id: 2, name: 'Makers' },
  { id: 3, name: 'Seasons' },
];

export const isWithin = (category: number, group: number): boolean =>
  category === group || (category > 0 && isWithin(Math.floor(category / 10), group));
