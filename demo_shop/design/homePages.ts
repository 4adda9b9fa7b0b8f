import { iconFamilies } from '../../src/catalogues/icons/iconFamilies';
import type { Block } from '../../src/model/block';
import { boxInsets } from '../../src/model/boxInsets';
import { carouselSettings } from '../../src/model/carouselSettings';
import { iconStyle, type MenuItem, menuItem } from '../../src/model/menuItem';
import { legacyTextStyle, textStyleSettings } from '../../src/model/textStyles';
import type { BannerName } from '../pictures/drawPicture';
import { banner, type PictureAddress, plainBlock, titled } from './blocks';

/**
 * Makes the home page of a ready-made design. Each one below is for another kind of shop, with its own blocks and
 * colours.
 */
export type HomePage = (address: PictureAddress) => Block[];

const sides = (space: number, top = 0, bottom = 0) => boxInsets.make({ left: space, top, right: space, bottom });

const heading = (title: string, color: number, style: Parameters<typeof textStyleSettings.make>[0] = {}) => ({
  ...titled(title),
  titleColor: color,
  titleStyle: textStyleSettings.make({ color, fontSize: 22, fontWeight: 700, ...style }),
});

/** A banner that reaches from one edge of the phone to the other. */
const wholeWidth = (address: PictureAddress, name: BannerName, childHeight: number, linkId: string) =>
  plainBlock('bannerList', {
    childHeight,
    headerAlign: 'none',
    mainAxisSpacing: 0,
    crossAxisSpacing: 0,
    children: [banner(address, name, 'category', linkId)],
  });

const pair = (children: MenuItem[], look: Parameters<typeof plainBlock>[1] = {}) =>
  plainBlock('bannerGrid', {
    headerAlign: 'none',
    maxCrossAxisExtent: 230,
    mainAxisSpacing: 0,
    crossAxisSpacing: 0,
    children,
    ...look,
  });

const withIcons = (color: number, entries: [icon: string, title: string, linkId: string][]) =>
  entries.map(([icon, title, linkId]) =>
    menuItem.make({
      title,
      linkType: 'category',
      linkId,
      leading: `${iconFamilies.remix}.${icon}`,
      iconStyle: iconStyle.make({ color, backgroundColor: 0 }),
    }),
  );

const phrases = (color: number, fontSize: number, texts: string[]) =>
  texts.map((description) =>
    menuItem.make({ description, textStyle: legacyTextStyle.make({ color, fontSize, fontWeight: 700 }) }),
  );

export const sale: HomePage = (address) => {
  const ink = 0xff2a1b3d;
  return [
    wholeWidth(address, 'half-price', 320, '1'),
    pair([banner(address, 'under-twenty', 'product_tag', '6'), banner(address, 'under-forty', 'product_tag', '4')]),
    plainBlock('productScroll', {
      ...heading('Ends soon', ink, { fontSize: 26, fontWeight: 800 }),
      backgroundColor: 0xffffcf33,
      linkType: 'onSale',
      flashSale: true,
      childWidth: 170,
      childHeight: 320,
      mainAxisSpacing: 12,
    }),
    plainBlock('productGrid', {
      ...heading('All offers', ink, { fontSize: 26, fontWeight: 800 }),
      linkType: 'onSale',
      maxCrossAxisExtent: 230,
      childWidth: 170,
      childHeight: 290,
      mainAxisSpacing: 12,
      crossAxisSpacing: 12,
    }),
  ];
};

export const lookbook: HomePage = (address) => {
  const ink = 0xff43392c;
  return [
    plainBlock('bannerSlider', {
      headerAlign: 'none',
      childWidth: 290,
      childHeight: 500,
      borderRadius: 28,
      mainAxisSpacing: 8,
      blockPadding: boxInsets.make({ top: 16, bottom: 8 }),
      blockSettings: carouselSettings.make({ swiperLayout: 'CUSTOM', autoplayDelay: 6000 }),
      children: [
        banner(address, 'linen-days', 'category', '13'),
        banner(address, 'soft-light', 'category', '11'),
        banner(address, 'slow-wool', 'category', '41'),
      ],
    }),
    plainBlock('productSlider', {
      ...heading('Just in', ink, { fontWeight: 500, letterSpacing: 1 }),
      headerAlign: 'top_center',
      linkType: 'newArrivals',
      childHeight: 320,
      borderRadius: 20,
      mainAxisSpacing: 16,
    }),
    plainBlock('categoryGrid', {
      ...heading('Room by room', ink, { fontWeight: 500, letterSpacing: 1 }),
      headerAlign: 'top_center',
      style: 'STYLE3',
      maxCrossAxisExtent: 230,
      childHeight: 120,
      borderRadius: 20,
      mainAxisSpacing: 16,
      crossAxisSpacing: 16,
    }),
  ];
};

export const makers: HomePage = (address) => {
  const ink = 0xff3f2d1a;
  return [
    plainBlock('brandPresets', {
      ...heading('Made by people', ink, { fontSize: 28 }),
      headerAlign: 'top_center',
      backgroundColor: 0xfff4ead9,
      maxCrossAxisExtent: 130,
      childWidth: 110,
      childHeight: 140,
      mainAxisSpacing: 16,
      crossAxisSpacing: 16,
    }),
    wholeWidth(address, 'made-by-hand', 220, '6'),
    plainBlock('storeList', {
      ...heading('Visit a workshop', ink),
      childHeight: 170,
      borderRadius: 4,
      mainAxisSpacing: 16,
    }),
    plainBlock('postListTile', { ...heading('How it is made', ink), borderRadius: 4, linkType: 'post_tag', linkId: 2 }),
  ];
};

export const gifts: HomePage = (address) => {
  const ink = 0xff7a1440;
  const pale = 0xfffff0f4;
  return [
    plainBlock('iconsScroll', {
      headerAlign: 'none',
      titleColor: ink,
      backgroundColor: pale,
      childWidth: 92,
      childHeight: 96,
      mainAxisSpacing: 8,
      blockPadding: sides(8, 8, 0),
      children: withIcons(ink, [
        ['heart_3_line', 'For two', '142'],
        ['home_heart_line', 'New home', '14'],
        ['cake_2_line', 'Birthday', '6'],
        ['cup_line', 'Coffee', '21'],
        ['plant_line', 'Plants', '31'],
      ]),
    }),
    plainBlock('bannerPresets', {
      ...heading('A gift for every day', ink, { fontSize: 26 }),
      headerAlign: 'top_center',
      backgroundColor: pale,
      style: 'STYLE3',
      childWidth: 184,
      childHeight: 430,
      borderRadius: 32,
      mainAxisSpacing: 10,
      blockPadding: sides(12, 0, 16),
      children: [
        banner(address, 'say-thanks', 'category', '6'),
        banner(address, 'just-because', 'category', '131'),
        banner(address, 'big-day', 'category', '223'),
        banner(address, 'new-home', 'category', '111'),
      ],
    }),
    wholeWidth(address, 'for-you', 220, '6'),
    plainBlock('productGrid', {
      ...heading('Under $40', ink),
      linkType: 'product_tag',
      linkId: 4,
      maxCrossAxisExtent: 230,
      childWidth: 170,
      childHeight: 290,
      borderRadius: 32,
      mainAxisSpacing: 16,
      crossAxisSpacing: 16,
    }),
  ];
};

export const cafe: HomePage = (address) => {
  const ink = 0xff4a2a1d;
  const cream = 0xfffbf3e6;
  return [
    wholeWidth(address, 'good-morning', 510, '21'),
    plainBlock('iconsGrid', {
      headerAlign: 'none',
      titleColor: ink,
      backgroundColor: cream,
      maxCrossAxisExtent: 110,
      childWidth: 90,
      childHeight: 90,
      mainAxisSpacing: 8,
      crossAxisSpacing: 0,
      children: withIcons(ink, [
        ['cup_line', 'Coffee', '213'],
        ['leaf_line', 'Tea', '212'],
        ['restaurant_line', 'Lunch', '22'],
        ['shopping_bag_3_line', 'To go', '211'],
      ]),
    }),
    plainBlock('productList', {
      ...heading('Fresh today', ink, { fontSize: 24 }),
      backgroundColor: cream,
      linkType: 'product_cat',
      linkId: 21,
      borderRadius: 28,
    }),
    wholeWidth(address, 'coffee-to-stay', 160, '21'),
    plainBlock('postScroll', {
      ...heading('From our kitchen', ink, { fontSize: 24 }),
      childHeight: 250,
      borderRadius: 12,
    }),
  ];
};

export const plants: HomePage = (address) => {
  const ink = 0xff1f4a38;
  return [
    plainBlock('animatedText', {
      headerAlign: 'top_center',
      childHeight: 70,
      backgroundColor: 0xffe6f0db,
      children: phrases(ink, 24, ['Green is good for you', 'Sent with roots and care']),
    }),
    plainBlock('bannerList', {
      headerAlign: 'none',
      childHeight: 400,
      borderRadius: 180,
      mainAxisSpacing: 16,
      crossAxisSpacing: 24,
      backgroundColor: 0xffe6f0db,
      children: [banner(address, 'small-jungle', 'category', '31')],
    }),
    pair([banner(address, 'sunny-spots', 'category', '312'), banner(address, 'shady-corners', 'category', '311')], {
      ...heading('Where will it live?', ink),
      headerAlign: 'top_center',
      borderRadius: 200,
      mainAxisSpacing: 16,
      crossAxisSpacing: 16,
    }),
    plainBlock('productScroll', {
      ...heading('Just arrived', ink),
      linkType: 'product_cat',
      linkId: 31,
      childWidth: 190,
      childHeight: 330,
      borderRadius: 28,
      mainAxisSpacing: 16,
    }),
    plainBlock('postListTile', { ...heading('Plant school', ink), borderRadius: 28, linkType: 'category', linkId: 3 }),
  ];
};

export const studio: HomePage = (address) => {
  const ink = 0xff141414;
  const spaced = { fontSize: 16, fontWeight: 500, letterSpacing: 4 } as const;
  return [
    wholeWidth(address, 'the-studio', 620, '12'),
    plainBlock('productGrid', {
      ...heading('NEW IN', ink, spaced),
      headerAlign: 'top_center',
      linkType: 'newArrivals',
      maxCrossAxisExtent: 230,
      childWidth: 170,
      childHeight: 280,
      mainAxisSpacing: 2,
      crossAxisSpacing: 2,
    }),
    wholeWidth(address, 'black-brass', 220, '113'),
    plainBlock('categoryList', {
      ...heading('ROOMS', ink, spaced),
      headerAlign: 'top_center',
      childHeight: 160,
      mainAxisSpacing: 2,
    }),
  ];
};

export const magazine: HomePage = (address) => {
  const ink = 0xff213f8c;
  return [
    plainBlock('postSlider', { headerAlign: 'none', style: 'STYLE2', childHeight: 300, mainAxisSpacing: 0 }),
    plainBlock('postListTile', {
      ...heading('This week', ink, { fontSize: 30, fontWeight: 800 }),
      style: 'STYLE2',
      borderRadius: 8,
    }),
    wholeWidth(address, 'slow-living', 620, '1'),
    plainBlock('productScroll', {
      ...heading('As seen in our stories', ink),
      childWidth: 170,
      childHeight: 320,
      borderRadius: 8,
      mainAxisSpacing: 12,
    }),
  ];
};

export const nightMarket: HomePage = (address) => {
  const ink = 0xff171c4a;
  return [
    wholeWidth(address, 'after-dark', 320, '1'),
    plainBlock('productScroll', {
      ...heading('Gone soon', ink, { fontSize: 24 }),
      backgroundColor: 0xffffe07a,
      linkType: 'onSale',
      flashSale: true,
      childWidth: 170,
      childHeight: 320,
      borderRadius: 10,
      mainAxisSpacing: 12,
    }),
    pair([banner(address, 'night-owls', 'category', '51'), banner(address, 'early-birds', 'category', '21')], {
      borderRadius: 10,
      mainAxisSpacing: 12,
      crossAxisSpacing: 12,
    }),
    plainBlock('categoryScroll', {
      ...heading('Stroll around', ink, { fontSize: 24 }),
      style: 'STYLE3',
      childWidth: 150,
      childHeight: 110,
      borderRadius: 10,
      mainAxisSpacing: 12,
    }),
  ];
};
