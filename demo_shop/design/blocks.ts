import { type BlockType, block } from '../../src/model/block';
import { boxInsets } from '../../src/model/boxInsets';
import { carouselSettings } from '../../src/model/carouselSettings';
import { menuItem } from '../../src/model/menuItem';
import { localTimeText } from '../../src/model/saleEndDate';
import type { BannerName } from '../pictures/drawPicture';

/** Gives the address of a picture or film by its name: `banners/new-vases`, `films/new-vases.webm`. */
export type PictureAddress = (name: string) => string;

type Look = Parameters<typeof block.make>[0];

const INK = 0xff3a3542;

/** The look of block titles. Blocks without a title have it, too, in case the owner switches the title on. */
const titleLook = { headerAlign: 'top_left', titleColor: INK };

export const titled = (title: string) => ({ title, showTitle: true });

export const banner = (address: PictureAddress, name: BannerName, linkType: string, linkId: string) =>
  menuItem.make({ image: address(`banners/${name}`), linkType, linkId });

/** Values for the blocks of the shop's own pages, chosen to suit its pictures. */
const looks = {
  hero: {
    blockType: 'bannerSlider',
    childHeight: 220,
    childWidth: 390,
    borderRadius: 18,
    mainAxisSpacing: 8,
    blockSettings: carouselSettings.make({ autoplayDelay: 5000 }),
  },
  strip: { blockType: 'bannerList', childHeight: 150, borderRadius: 18, crossAxisSpacing: 16 },
  trio: {
    blockType: 'bannerPresets',
    style: 'STYLE2',
    childHeight: 320,
    childWidth: 194,
    borderRadius: 18,
    mainAxisSpacing: 4,
    blockPadding: boxInsets.make({ left: 16, top: 8, right: 16, bottom: 8 }),
  },
  tiles: {
    blockType: 'bannerGrid',
    maxCrossAxisExtent: 200,
    borderRadius: 18,
    mainAxisSpacing: 16,
    crossAxisSpacing: 16,
  },
  sayings: { blockType: 'animatedText', headerAlign: 'top_center', childHeight: 90 },
  film: {
    blockType: 'videoList',
    childHeight: 207,
    blockPadding: boxInsets.make({ left: 16, top: 8, right: 16 }),
    mainAxisSpacing: 8,
  },
  signposts: { blockType: 'categoryScroll', childWidth: 112, childHeight: 96, borderRadius: 18, mainAxisSpacing: 12 },
  shelf: { blockType: 'productScroll', childWidth: 180, childHeight: 330, borderRadius: 14, elevation: 1 },
  cards: {
    blockType: 'productGrid',
    maxCrossAxisExtent: 200,
    childWidth: 170,
    childHeight: 290,
    borderRadius: 14,
    mainAxisSpacing: 16,
    crossAxisSpacing: 16,
  },
  signs: { blockType: 'brandScroll', childWidth: 110, childHeight: 110, borderRadius: 14, style: 'STYLE2' },
  makers: { blockType: 'storeScroll', borderRadius: 14 },
  stories: { blockType: 'postScroll', childHeight: 250, borderRadius: 14 },
} satisfies Record<string, Look & { blockType: BlockType }>;

/** The end of a sale. It stays the same all week, because a new date with each load would look like somebody's change. */
function nextTuesday(): string {
  const day = new Date(new Date().setHours(23, 59, 0, 0));
  day.setDate(day.getDate() + 9 - day.getDay());
  return localTimeText(day);
}

/** A block in a look of its own, as the ready-made designs for other shops need it. */
export const plainBlock = (blockType: BlockType, values: Look) =>
  block.make({ ...titleLook, saleEndDate: nextTuesday(), blockType, ...values });

/** A block in one of the looks that the demo shop's own pages have. */
export const styledBlock = (look: keyof typeof looks, values: Look = {}) =>
  plainBlock(looks[look].blockType, { ...looks[look], ...values });
