/*
 * Holds the written content of the blog: the shop's posts, the tips for shop owners, and a few
 * fixed pages. Posts carry no id, date or address of their own. postData derives all three from a
 * post's position in its list, so the order of the entries is data: putting a post at the top of
 * the shop's posts moves every later one to the next id, link and picture address, and makes it
 * six days older. withStock filters the posts by category or tag, but looks up each position in
 * the full list, so a post keeps its id in every selection.
 */
import type { Article } from '../pictures/goods';

/**
 * One entry of the blog, as postData takes it together with an index and an album. With index 0 a
 * post gets id 1 and yesterday's date; with index 23, the last of the shop's posts, it gets id 24
 * and a date 139 days back, from 1 + 23 * 6. The entries of a list in the text must follow each
 * other without a paragraph between them: the HTML is wrapped from the first entry to the last in
 * a single list, so a paragraph in the middle would end up inside it.
 */
export interface ShopPost {
  /**
   * Sent as rendered HTML without any escaping or wrapping, so an ampersand or angle bracket has
   * to be written as an entity here. The title plays no part in the link, which is made of the
   * album and the post's number; rewording it leaves the address as it was.
   */
  title: string;
  /**
   * Becomes a single paragraph, whatever it holds. The list syntax of the text does not work here:
   * a leading "- " would be shown as it is. It is written by hand and not cut from the text, so a
   * change to the text does not reach it. Like the title it goes out unescaped.
   */
  excerpt: string;
  /** The paragraphs of the post. A line that begins with "- " is an entry of a list. */
  text: string[];
  /**
   * For the shop's posts, an id from postCategories. withStock compares it by equality, so
   * category 3 selects the posts at positions 1, 7, 11 and 18, which go out with the ids 2, 8, 12
   * and 19. The type accepts any number, and a wrong one raises no error: the post just drops out
   * of its category's selection. The tips use 12, which is not in postCategories; for such an id
   * postData finds no group and leaves category_name undefined instead of throwing.
   */
  category: number;
  /**
   * An id from postTags, and one per post; postData wraps it in an array because the sent format
   * has room for several. A block linked to a tag shows at most MAX_SHOWN posts, taken from the
   * top of the list. Tag 1 has 14 posts, so such a block shows 12 of them and leaves out the two
   * oldest, with the ids 20 and 21. Tags 2 and 3 have five each and appear in full. Adding a newer
   * post with tag 1 would push another old one out of the block.
   */
  tag: number;
  /**
   * Two colours, then the articles in the picture. The order counts, since the places in the tuple
   * tell the wall from the ground. The compiler checks the article names against Article, but
   * takes any string as a colour, and would accept a picture without articles; the entries here
   * name two or three. postData does not send this field. It sends an address made of the album
   * and the post's number, such as posts/1 with .svg added, so the picture served there has to be
   * found by the same position in the list.
   */
  picture: [wall: string, ground: string, ...articles: Article[]];
}

/** The posts of the shop's blog, the newest one first. There are more than 20, so that their list has a second page. */
export const posts: ShopPost[] = [
  {
    title: 'Five lamps are better than one',
    excerpt: 'Why the ceiling light should be the last one you switch on.',
    text: [
      'One bright lamp in the middle of the ceiling shows you everything and flatters nothing. Small lights at different heights give a room corners, and corners are where evenings happen.',
      'Begin with three: one to read by, one that shines on a wall, and one that is simply nice to look at. Add the rest when you miss them.',
      '- Put the reading lamp behind your shoulder.',
      '- Choose warm bulbs, 2,700 kelvin or less.',
      '- Leave one corner dark.',
    ],
    category: 1,
    tag: 1,
    picture: ['#304a60', '#213448', 'arc-lamp', 'armchair', 'mushroom-lamp'],
  },
  {
    title: 'How to water a plant that hates water',
    excerpt: 'Most house plants don’t die of thirst. They drown.',
    text: [
      'Push a finger into the soil. If it comes out clean, water. If it comes out dirty, wait. That is the whole art, and it works for nine plants out of ten.',
      'Snake plants and cacti are the tenth. In winter, forget them on purpose.',
    ],
    category: 3,
    tag: 1,
    picture: ['#d3e0c6', '#93ad8b', 'snake-plant', 'watering-can', 'flowering-cactus'],
  },
  {
    title: 'A visit to Harbour Pottery',
    excerpt: 'Where our speckled mugs come from, and why no two are alike.',
    text: [
      'The workshop smells of wet clay and coffee. Ida throws about sixty mugs on a good day, and keeps the crooked ones for herself.',
      'The speckles are iron that melts out of the clay in the kiln. Nobody decides where they go.',
    ],
    category: 2,
    tag: 2,
    picture: ['#e7c9ab', '#b5805d', 'speckled-mug', 'teapot', 'espresso-cups'],
  },
  {
    title: 'Better coffee with what you have',
    excerpt: 'Four small changes that cost nothing.',
    text: [
      'You don’t need a machine the size of a suitcase. You need fresh beans, and a little patience.',
      '- Grind just before you brew.',
      '- Let the boiling water rest for half a minute.',
      '- Warm the cup first.',
      '- Weigh the coffee once, then remember the spoon.',
    ],
    category: 2,
    tag: 1,
    picture: ['#e9b98f', '#a9623f', 'pour-over', 'gooseneck-kettle', 'speckled-mug'],
  },
  {
    title: 'The first candle of autumn',
    excerpt: 'How to make it burn evenly, down to the last hour.',
    text: [
      'Let a new candle burn until the whole top has melted. It remembers that edge, and every later flame will follow it.',
      'Cut the wick to half a centimetre before you light it again. The smoke you don’t see is soot that you don’t have to wipe off.',
    ],
    category: 1,
    tag: 3,
    picture: ['#5b3f5c', '#432d46', 'pillar-candles', 'jar-candle'],
  },
  {
    title: 'Season a pan once, use it for life',
    excerpt: 'Cast iron is not difficult. It only has a long memory.',
    text: [
      'Rub the pan with a thin film of oil, inside and out, and bake it upside down for an hour. Do it twice if you have time.',
      'After that, cook with it. Every egg makes it smoother.',
    ],
    category: 2,
    tag: 1,
    picture: ['#f0d7a3', '#c89652', 'iron-pan', 'casserole', 'beech-spoons'],
  },
  {
    title: 'Small hall, big mirror',
    excerpt: 'The quickest way to a second window.',
    text: [
      'Hang or lean a mirror across from the brightest spot you have, not beside it. The light travels once through the room and comes back.',
      'Keep what it shows tidy. A mirror doubles the coats, too.',
    ],
    category: 1,
    tag: 1,
    picture: ['#dccfd9', '#a892a6', 'arched-mirror', 'stool', 'bud-vases'],
  },
  {
    title: 'Repotting without tears',
    excerpt: 'One size up, fresh soil, and a day in the shade.',
    text: [
      'Spring is the time. Choose a pot two fingers wider than the old one; more is not kinder.',
      'Loosen the roots gently, fill up with soil, press a little, water once. Then leave the plant alone. It has moved house.',
    ],
    category: 3,
    tag: 3,
    picture: ['#bcd2b5', '#739a76', 'terracotta-pots', 'monstera', 'garden-tools'],
  },
  {
    title: 'Three brothers and a lathe',
    excerpt: 'Old Mill Woodwork turns what storms leave behind.',
    text: [
      'The oak for our pepper mills fell in a storm eleven years ago. It has been drying in the mill ever since.',
      'Tom turns, Jonas oils, and Emil answers the phone. Ask for Emil.',
    ],
    category: 2,
    tag: 2,
    picture: ['#d8c3a2', '#a07f55', 'pepper-mill', 'olive-board', 'stool'],
  },
  {
    title: 'How many cushions?',
    excerpt: 'An odd number. Fewer than you think.',
    text: [
      'Three on a sofa look like a decision. Five look like a bed. Mix one pattern, one texture and one plain colour.',
      'If guests have to move them to sit down, take one away.',
    ],
    category: 1,
    tag: 1,
    picture: ['#e8c3b9', '#c48b84', 'linen-cushion', 'round-cushion', 'blanket'],
  },
  {
    title: 'Set the table in five minutes',
    excerpt: 'Plates, a branch from the garden, and candles. Done.',
    text: [
      'Nothing has to match. Put the largest plate down first, then whatever you like best on top of it.',
      'A jug of water with lemon looks like effort and isn’t.',
    ],
    category: 2,
    tag: 1,
    picture: ['#8db0b5', '#4f7480', 'dinner-plates', 'carafe', 'noodle-bowl'],
  },
  {
    title: 'A garden on the windowsill',
    excerpt: 'Herbs, a cactus, and room for one mistake.',
    text: [
      'South-facing sills are for herbs and cacti, north-facing ones for ferns. In between, almost anything goes.',
      'Turn the pots once a week. Plants lean towards the light, like all of us.',
    ],
    category: 3,
    tag: 1,
    picture: ['#cfe0e2', '#8fb0b3', 'flowering-cactus', 'terracotta-pots', 'watering-can'],
  },
  {
    title: 'What to do with a vase and no flowers',
    excerpt: 'Dried grasses, one twig, or nothing at all.',
    text: [
      'Grasses last for years if they never see water. Shake them out of the window once a season.',
      'And a good vase may stand empty. It is still a good vase.',
    ],
    category: 1,
    tag: 3,
    picture: ['#f0d9a8', '#cf9f5a', 'ribbed-vase', 'bud-vases'],
  },
  {
    title: 'One pot, six dinners',
    excerpt: 'A week with the yellow casserole.',
    text: [
      'Monday beans, Tuesday the same beans with pasta, Wednesday soup. By Thursday nobody remembers how it began.',
      'The heavy lid keeps the steam inside, so the cheapest cuts turn out best.',
    ],
    category: 2,
    tag: 1,
    picture: ['#d5dfe2', '#8fa5ad', 'casserole', 'beech-spoons', 'pepper-mill'],
  },
  {
    title: 'A chair of one’s own',
    excerpt: 'How to build a reading corner in two square metres.',
    text: [
      'A chair with arms, a table for the cup, a lamp behind the shoulder. Put a plant between you and the rest of the flat.',
      'Leave the phone in the kitchen.',
    ],
    category: 1,
    tag: 1,
    picture: ['#c9c3dd', '#8d85ab', 'armchair', 'side-table', 'snake-plant'],
  },
  {
    title: 'Wool, washed rarely',
    excerpt: 'Fresh air does most of the work.',
    text: [
      'Hang the blanket outside on a damp day. The fibres take up the moisture and let the smells go.',
      'When it has to be washed: cold, short, and flat on a towel to dry.',
    ],
    category: 1,
    tag: 1,
    picture: ['#dfe0cf', '#a9ab8c', 'blanket', 'jute-rug'],
  },
  {
    title: 'Tea for people in a hurry',
    excerpt: 'Make a whole pot, and the hurry is over.',
    text: [
      'Black tea wants boiling water and four minutes. Green tea wants eighty degrees and two.',
      'The pot stays warm for half an hour. That is the idea.',
    ],
    category: 2,
    tag: 1,
    picture: ['#cfdcc0', '#8aa583', 'teapot', 'speckled-mug', 'gooseneck-kettle'],
  },
  {
    title: 'Who makes our lamps?',
    excerpt: 'Two sisters, one press, and a great many sketches.',
    text: [
      'Studio Marlow draws every lamp at full size on the workshop wall. What still looks right after a month gets built.',
      'The mushroom lamp hung there for a year.',
    ],
    category: 1,
    tag: 2,
    picture: ['#f1cfa6', '#c98f57', 'desk-lamp', 'mushroom-lamp'],
  },
  {
    title: 'Winter on the balcony',
    excerpt: 'What may stay outside, and what would rather not.',
    text: [
      'Terracotta that was fired hot survives a mild winter if it stands dry. Turn the empty pots upside down.',
      'Bring the watering can in. Ice is stronger than brass.',
    ],
    category: 3,
    tag: 3,
    picture: ['#d4dfe8', '#93a9ba', 'terracotta-pots', 'garden-tools'],
  },
  {
    title: 'A wooden board is not a dish',
    excerpt: 'Keep it out of the water and it keeps for decades.',
    text: [
      'Wipe it, dry it standing up, and give it a drop of oil when it looks thirsty.',
      'Lemon and salt take out the smell of onions, and most of the stains.',
    ],
    category: 2,
    tag: 1,
    picture: ['#e9d9c0', '#b99468', 'olive-board', 'pepper-mill', 'carafe'],
  },
  {
    title: 'Books, plants, baskets',
    excerpt: 'The rule of thirds for open shelves.',
    text: [
      'One third books, one third useful things in baskets, one third air. The air is the part that most shelves lack.',
      'Put what you touch daily at the height of your hands.',
    ],
    category: 1,
    tag: 1,
    picture: ['#cdd9dc', '#8ba0a6', 'ladder-shelf', 'stool', 'monstera'],
  },
  {
    title: 'Time without ticking',
    excerpt: 'Inside a clock that keeps quiet.',
    text: [
      'Most clocks step from second to second. Ours glides. There is no noise, because nothing ever stops.',
      'It needs one battery a year, usually in spring.',
    ],
    category: 1,
    tag: 2,
    picture: ['#e5d2bd', '#b18d6b', 'wall-clock', 'side-table', 'bud-vases'],
  },
  {
    title: 'Soup is a reason',
    excerpt: 'For a large bowl, and for staying in.',
    text: [
      'Warm the bowls in the oven while the soup is finishing. It stays hot twice as long.',
      'Serve the noodles first and pour the broth over them. They keep their bite.',
    ],
    category: 2,
    tag: 3,
    picture: ['#e4b2a0', '#b06f5f', 'noodle-bowl', 'dinner-plates'],
  },
  {
    title: 'We are open',
    excerpt: 'Hello. Forty things for a calm home, and a few words about them.',
    text: [
      'We sell what we use ourselves: lamps, cups, cushions and plants, made by people whose names we know.',
      'Write to us if something is missing.',
    ],
    category: 1,
    tag: 2,
    picture: ['#f2dfbd', '#d9b77f', 'monstera', 'mushroom-lamp', 'speckled-mug'],
  },
];

/** Posts by the makers of this editor, with tips for owners who design their app. */
export const tips: ShopPost[] = [
  {
    title: 'Begin with the home page',
    excerpt: 'It is what your customers see first, and what sells most.',
    text: [
      'Open the first tab and look at your page as a customer would. Tap a block to change it, or add another one below.',
      'Three kinds of blocks are enough for a start: a banner that says what is new, your categories, and the products that sell best.',
    ],
    category: 12,
    tag: 1,
    picture: ['#dbe3f4', '#93a3cf', 'ladder-shelf', 'armchair', 'bud-vases'],
  },
  {
    title: 'Banners that get tapped',
    excerpt: 'One picture, few words, and a place to go.',
    text: [
      'A banner is read in a second. Four words are better than ten, and a picture of one thing is better than a picture of everything.',
      'Give every banner a link. A customer who taps and gets nothing doesn’t tap again.',
    ],
    category: 12,
    tag: 1,
    picture: ['#e9b98f', '#a9623f', 'french-press', 'espresso-cups'],
  },
  {
    title: 'Choose a theme before you choose colours',
    excerpt: 'A colour scheme makes dozens of decisions at once.',
    text: [
      'Pick a scheme that comes near your shop’s colours, then change the main colour to yours. Buttons, bars and backgrounds follow by themselves.',
      'Look at the dark version, too. Many of your customers never see the light one.',
    ],
    category: 12,
    tag: 1,
    picture: ['#e3d5ee', '#a68fc0', 'round-cushion', 'mushroom-lamp', 'ribbed-vase'],
  },
  {
    title: 'Keep the menu short',
    excerpt: 'Orders, wish list, help. The rest can wait.',
    text: [
      'Put what customers look for most at the top, and leave out what your home page already shows.',
      'An icon helps only if everybody knows what it means. When in doubt, use a word.',
    ],
    category: 12,
    tag: 1,
    picture: ['#cfe3d8', '#86ad98', 'snake-plant', 'stool'],
  },
  {
    title: 'A sale needs an end',
    excerpt: 'The countdown does the rest.',
    text: [
      'Switch on the flash sale of a product block and set the day on which it ends. Your customers see the hours run down beside the title.',
      'Don’t start the next one on the same day. People notice.',
    ],
    category: 12,
    tag: 1,
    picture: ['#f0b9a8', '#c2705d', 'wall-clock', 'casserole', 'teapot'],
  },
  {
    title: 'Publish early, publish often',
    excerpt: 'Nothing reaches your customers before you press “Publish” or “Save”.',
    text: [
      'So try things out. When a page looks right, publish it, and go on from there.',
      'Small steps are easier to take back than large ones.',
    ],
    category: 12,
    tag: 1,
    picture: ['#f2dfbd', '#d9b77f', 'watering-can', 'monstera'],
  },
];

/**
 * Simpler than posts: the text is one string instead of a list of paragraphs, and there is no
 * category, tag or picture. Titles are written as HTML, with the ampersand as an entity, just like
 * the names of groups. The figures in the sentences are plain words that nothing calculates: the
 * forty things do not follow the number of products, and the delivery price and the limit for free
 * delivery are stated here by hand. Whoever changes the stock has to adjust the text as well, and
 * also the excerpt of the shop's oldest post, which names the same forty.
 */
export const pages = [
  { title: 'About us', text: 'We are a small shop for things that make a home calm. Forty of them, at the moment.' },
  {
    title: 'Delivery',
    text: 'Orders leave us on the next working day. Delivery is free from $50; below that it is $4.90.',
  },
  { title: 'Returns', text: 'Send back what you don’t like within 30 days. We pay for the parcel.' },
  { title: 'Contact', text: 'Write to hello@shop.example. We answer on the same day, except on Sundays.' },
  { title: 'Privacy', text: 'We keep what we need to send your parcel, and delete it when the law lets us.' },
  { title: 'Terms &amp; conditions', text: 'The usual ones, in as few words as our lawyer would allow.' },
];
