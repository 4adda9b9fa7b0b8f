import { menuTemplate } from '../../src/model/templates';
import { accountMenu, group, groupWithoutHeading, inLook, sideMenu } from './menus';

const white = 0xffffffff;
const dark = 0xff2b2a33;

const onCards = (cards: readonly number[], color: number, borderRadius: number, elevation = 0) =>
  cards.map((backgroundColor) => ({ backgroundColor, color, borderRadius, elevation }));

const candy = onCards([0xfff2545b, 0xfff2994a, 0xff2fa36b, 0xff2d8fd5, 0xff8a5cd6, 0xffd6568f], white, 9);
const pastel = onCards([0xffffe0d1, 0xffe3f1d8, 0xffd9eaf7, 0xfff3e2f5, 0xfffdf0c4], dark, 18);
const ink = onCards([dark], white, 4);
const paper = onCards([white], dark, 12, 3);

export const menuTemplates = () => [
  menuTemplate.make({
    name: 'Shop and help',
    description: 'Four ways into the shop, three to an answer.',
    menuGroup: sideMenu(),
  }),
  menuTemplate.make({
    name: 'Candy jar',
    description: 'A colour for each room, so that they are found at a glance.',
    menuGroup: inLook(candy, [
      groupWithoutHeading('Rooms', [
        ['fire_line', 'Offers', 'product_tag', '5'],
        ['home_heart_line', 'Living', 'category', '1'],
        ['restaurant_line', 'Kitchen', 'category', '2'],
        ['plant_line', 'Garden', 'category', '3'],
        ['hotel_bed_line', 'Bedroom', 'category', '4'],
        ['gift_line', 'Gifts', 'category', '6'],
      ]),
      group('Yours', [
        ['heart_3_line', 'Wish list', 'wishList'],
        ['shopping_bag_line', 'Orders', 'orders'],
      ]),
    ]),
  }),
  menuTemplate.make({
    name: 'All categories',
    description: 'The whole range, level by level.',
    menuGroup: inLook(ink, [
      groupWithoutHeading('Highlights', [
        ['fire_line', 'Offers', 'product_tag', '5'],
        ['store_2_line', 'Our makers', 'storeList'],
      ]),
      group('Categories', [], 'expandableCategories'),
    ]),
  }),
  menuTemplate.make({
    name: 'Magazine',
    description: 'For blogs and shops that tell stories.',
    menuGroup: inLook(pastel, [
      group('About', [
        ['home_line', 'Who we are', 'page', '1'],
        ['mail_line', 'Contact', 'page', '4'],
      ]),
      group('Read', [], 'postCategories'),
    ]),
  }),
  menuTemplate.make({
    name: 'Only words',
    description: 'No icons, no headings: for shops whose pictures speak.',
    menuGroup: [
      groupWithoutHeading('Shop', [
        ['', 'New this month', 'product_tag', '1'],
        ['', 'Lighting', 'category', '11'],
        ['', 'Coffee & Tea', 'category', '21'],
        ['', 'House Plants', 'category', '31'],
      ]),
      groupWithoutHeading('About us', [
        ['', 'Our story', 'page', '1'],
        ['', 'Contact', 'page', '4'],
      ]),
    ],
  }),
];

export const accountTemplates = () => [
  menuTemplate.make({
    name: 'Orders first',
    description: 'What customers look for most is at the top.',
    menuGroup: accountMenu(),
  }),
  menuTemplate.make({
    name: 'Short and quiet',
    description: 'Five entries and nothing else.',
    menuGroup: [
      groupWithoutHeading('My account', [
        ['shopping_bag_line', 'Orders', 'orders'],
        ['heart_line', 'Wish list', 'wishList'],
        ['map_pin_line', 'Addresses', 'address'],
        ['customer_service_2_line', 'Help', 'page', '4'],
        ['logout_box_line', 'Log out', 'logout'],
      ]),
    ],
  }),
  menuTemplate.make({
    name: 'Club',
    description: 'Points, vouchers and friends, for shops whose customers come back.',
    menuGroup: inLook(candy, [
      group('My club', [
        ['vip_crown_line', 'Reward points', 'rewardPoints'],
        ['wallet_3_line', 'Wallet', 'wallet'],
        ['gift_line', 'Refer a friend', 'referAndEarn'],
        ['star_line', 'Rate the app', 'rateApp'],
      ]),
      group('My shopping', [
        ['shopping_bag_line', 'Orders', 'orders'],
        ['heart_3_line', 'Wish list', 'wishList'],
      ]),
    ]),
  }),
  menuTemplate.make({
    name: 'Everything',
    description: 'Each setting has its place, under three headings.',
    menuGroup: inLook(paper, [
      group('Shopping', [
        ['shopping_bag_line', 'Orders', 'orders'],
        ['download_line', 'Downloads', 'downloads'],
      ]),
      group('Me', [
        ['settings_line', 'Settings', 'settings'],
        ['map_pin_line', 'Addresses', 'address'],
      ]),
      group('App', [
        ['translate_2', 'Language', 'language'],
        ['money_dollar_circle_line', 'Currency', 'currency'],
        ['logout_box_line', 'Log out', 'logout'],
      ]),
    ]),
  }),
];
