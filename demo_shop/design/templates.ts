import { block } from '../../src/model/block';
import { bottomNavBarSettings } from '../../src/model/navigationSettings';
import { blockTemplate, menuTemplate } from '../../src/model/templates';
import { banner, made, type PictureAddress, titled } from './blocks';
import { homePage } from './homePage';
import { accountTemplates, menuTemplates } from './menuTemplates';
import { storedTheme } from './themes';

export const pageTemplates = (address: PictureAddress) => [
  blockTemplate.make({
    name: 'Weekend sale',
    description: 'A large banner, a countdown and everything that is reduced.',
    blocks: [
      made('strip', { children: [banner(address, 'weekend-sale', 'category', '2')] }),
      made('shelf', { ...titled('Ends soon'), linkType: 'onSale', flashSale: true }),
      made('cards', { ...titled('All offers'), linkType: 'onSale' }),
    ],
  }),
  blockTemplate.make({
    name: 'New season',
    description: 'Three large pictures, then what has just come in.',
    blocks: [
      made('hero', {
        children: [banner(address, 'green-rooms'), banner(address, 'slow-mornings'), banner(address, 'evening-light')],
      }),
      made('shelf', { ...titled('Just in'), linkType: 'newArrivals' }),
      made('tiles', { children: [banner(address, 'new-vases'), banner(address, 'garden-days')] }),
    ],
  }),
  blockTemplate.make({
    name: 'All makers',
    description: 'For shops with many vendors.',
    blocks: [made('makers', titled('Meet the makers')), made('signs', titled('Our brands')), made('stories')],
  }),
  blockTemplate.make({
    name: 'Gift guide',
    description: 'Small things with a story.',
    blocks: [
      made('trio', {
        ...titled('For somebody special'),
        children: [banner(address, 'table-is-set'), banner(address, 'candle-hour'), banner(address, 'soft-things')],
      }),
      made('cards', { ...titled('Under $40'), linkType: 'product_tag', linkId: 4 }),
    ],
  }),
];

/** Whole designs: a theme, a home page and the bar at the bottom. */
const themeTemplates = (address: PictureAddress) => {
  const design = (
    name: string,
    description: string,
    theme: ReturnType<typeof storedTheme>,
    blocks: ReturnType<typeof homePage>,
  ) => ({
    name,
    description,
    bottomNavigationBar: bottomNavBarSettings.write(bottomNavBarSettings.make()),
    lumeno_theme: theme,
    lumeno_blocks: blocks.map(block.write),
  });
  const [weekend, season, makers, gifts] = pageTemplates(address).map(({ blocks }) => blocks);
  return [
    design(
      'Clay',
      'Warm and round, for things made by hand.',
      storedTheme('vesuviusBurn', { defaultRadius: 16 }),
      homePage(address),
    ),
    design('Greenhouse', 'Leaf green on soft white.', storedTheme('mallardGreen', { defaultRadius: 12 }), season!),
    design(
      'Night market',
      'Deep blue, with offers that glow.',
      storedTheme('bahamaBlue', { defaultRadius: 8 }),
      weekend!,
    ),
    design('Raspberry', 'Sweet, but not too sweet.', storedTheme('barossa', { defaultRadius: 20 }), gifts!),
    design('Workshop', 'Square corners and honest wood.', storedTheme('espresso', { defaultRadius: 2 }), makers!),
  ];
};

/** The four lists of ready-made designs, by the names under which they are fetched. */
export const templateLists: Record<string, (address: PictureAddress) => unknown[]> = {
  templates: (address) => pageTemplates(address).map(blockTemplate.write),
  'menu-templates': () => menuTemplates().map(menuTemplate.write),
  'account-templates': () => accountTemplates().map(menuTemplate.write),
  'theme-templates': themeTemplates,
};
