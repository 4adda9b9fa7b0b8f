import { menuItem } from '../../src/model/menuItem';
import { legacyTextStyle } from '../../src/model/textStyles';
import { banner, type PictureAddress, styledBlock, titled } from './blocks';

export const homePage = (address: PictureAddress) => [
  styledBlock('hero', {
    children: [
      banner(address, 'slow-mornings', 'category', '21'),
      banner(address, 'evening-light', 'category', '11'),
      banner(address, 'green-rooms', 'category', '31'),
    ],
  }),
  styledBlock('signposts', titled('Shop by room')),
  styledBlock('trio', {
    children: [
      banner(address, 'table-is-set', 'category', '22'),
      banner(address, 'candle-hour', 'category', '142'),
      banner(address, 'soft-things', 'category', '13'),
    ],
  }),
  styledBlock('shelf', { ...titled('New this month'), linkType: 'newArrivals' }),
  styledBlock('strip', { children: [banner(address, 'weekend-sale', 'category', '2')] }),
  styledBlock('shelf', {
    ...titled('Ends soon'),
    backgroundColor: 0xfffbf0e4,
    linkType: 'onSale',
    flashSale: true,
  }),
  styledBlock('tiles', {
    ...titled('Ideas for your home'),
    children: [
      banner(address, 'new-vases', 'category', '141'),
      banner(address, 'for-cooks', 'category', '23'),
      banner(address, 'garden-days', 'category', '3'),
      banner(address, 'good-corners', 'category', '12'),
    ],
  }),
  styledBlock('sayings', {
    children: ['Made by hand', 'Sent within a day', 'Loved for years'].map((description) =>
      menuItem.make({
        description,
        textStyle: legacyTextStyle.make({ color: 0xffa9623f, fontSize: 26, fontWeight: 700 }),
      }),
    ),
  }),
  styledBlock('film', { children: [menuItem.make({ image: address('films/fresh-coffee.webm') })] }),
  styledBlock('cards', { ...titled('Best sellers'), linkType: 'bestSelling' }),
  styledBlock('strip', { children: [banner(address, 'free-delivery', 'page', '2')] }),
  styledBlock('signs', titled('Our brands')),
  styledBlock('makers', titled('Meet the makers')),
  styledBlock('stories', titled('Stories')),
];
