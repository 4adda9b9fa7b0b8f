import { menuItem } from '../../src/model/menuItem';
import { legacyTextStyle } from '../../src/model/textStyles';
import { banner, made, type PictureAddress, titled } from './blocks';

export const homePage = (address: PictureAddress) => [
  made('hero', {
    children: [
      banner(address, 'slow-mornings', 'category', '21'),
      banner(address, 'evening-light', 'category', '11'),
      banner(address, 'green-rooms', 'category', '31'),
    ],
  }),
  made('signposts', titled('Shop by room')),
  made('trio', {
    children: [
      banner(address, 'table-is-set', 'category', '22'),
      banner(address, 'candle-hour', 'category', '142'),
      banner(address, 'soft-things', 'category', '13'),
    ],
  }),
  made('shelf', { ...titled('New this month'), linkType: 'newArrivals' }),
  made('strip', { children: [banner(address, 'weekend-sale', 'category', '2')] }),
  made('shelf', {
    ...titled('Ends soon'),
    backgroundColor: 0xfffbf0e4,
    linkType: 'onSale',
    flashSale: true,
  }),
  made('tiles', {
    ...titled('Ideas for your home'),
    children: [
      banner(address, 'new-vases', 'category', '141'),
      banner(address, 'for-cooks', 'category', '23'),
      banner(address, 'garden-days', 'category', '3'),
      banner(address, 'good-corners', 'category', '12'),
    ],
  }),
  made('sayings', {
    children: ['Made by hand', 'Sent within a day', 'Loved for years'].map((description) =>
      menuItem.make({
        description,
        textStyle: legacyTextStyle.make({ color: 0xffa9623f, fontSize: 26, fontWeight: 700 }),
      }),
    ),
  }),
  made('film', { children: [menuItem.make({ image: address('films/fresh-coffee.webm') })] }),
  made('cards', { ...titled('Best sellers'), linkType: 'bestSelling' }),
  made('strip', { children: [banner(address, 'free-delivery', 'webView')] }),
  made('signs', titled('Our brands')),
  made('makers', titled('Meet the makers')),
  made('stories', titled('Stories')),
];
