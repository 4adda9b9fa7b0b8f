import { boxInsets } from './boxInsets';
import { carouselSettings } from './carouselSettings';
import {
  boolean,
  color,
  ignored,
  integer,
  leftOutWhen,
  list,
  named,
  nullable,
  number,
  onUnlessFalse,
  optional,
  orBlank,
  readOnly,
  text,
  wholeNumber,
} from './fields';
import { linkKey } from './goods';
import { menuItem } from './menuItem';
import { product } from './product';
import { type RecordOf, record, withJsonCache } from './record';
import { localTimeText } from './saleEndDate';
import { post, store } from './storeData';
import { textStyleSettings } from './textStyles';

export const blockTypes = [
  'bannerList',
  'bannerGrid',
  'bannerScroll',
  'bannerSlider',
  'storeList',
  'storeScroll',
  'storeSlider',
  'storeListTile',
  'productList',
  'productGrid',
  'productScroll',
  'productSlider',
  'categoryListTile',
  'categoryPresets',
  'categoryList',
  'categoryGrid',
  'categoryScroll',
  'categorySlider',
  'brandListTile',
  'brandPresets',
  'brandList',
  'brandGrid',
  'brandScroll',
  'brandSlider',
  'postList',
  'postScroll',
  'postSlider',
  'postListTile',
  'bannerPresets',
  'textList',
  'htmlList',
  'videoList',
  'videoListWithController',
  'youTubeVideo',
  'interstitialAdFullScreen',
  'interstitialAdBanner',
  'iconsGrid',
  'iconsScroll',
  'listTile',
  'buttonList',
  'buttonGrid',
  'animatedText',
] as const;
export type BlockType = (typeof blockTypes)[number];

const storedName = (type: BlockType) => (type === 'animatedText' ? 'animatedTextList' : type);

/** Reads as null for a block type that this editor doesn't know. */
const blockType = named(null, Object.fromEntries(blockTypes.map((type) => [storedName(type), type])), null);

export const isKnownBlockType = (stored: string) => blockType.show!(stored) !== null;

const writtenAnew = record(
  'Block',
  {
    id: nullable(wholeNumber),
    status: nullable(boolean(true)),
    blockType,
    title: text(),
    description: text(),
    showTitle: boolean(false),
    children: orBlank(list(menuItem)),
    headerAlign: text('none'),
    titleColor: orBlank(color(0)),
    blockMargin: orBlank(boxInsets),
    blockPadding: orBlank(boxInsets),
    backgroundColor: orBlank(color(0)),
    linkId: wholeNumber,
    linkType: orBlank(text()),
    borderRadius: number(0),
    childWidth: number(200),
    childHeight: number(200),
    elevation: number(0),
    saleEndDate: { ...leftOutWhen('', orBlank(text())), initialValue: () => localTimeText() },
    flashSale: orBlank(boolean(false)),
    maxCrossAxisExtent: number(300),
    mainAxisSpacing: number(10),
    crossAxisSpacing: number(10),
    style: optional(text()),
    storeType: optional(text()),
    horizontal: boolean(false),
    crossAxisCount: integer(2),
    childAspectRatio: number(1),
    showExcerpt: onUnlessFalse,
    textStyle: optional(textStyleSettings),
    titleStyle: optional(textStyleSettings),
    blockSettings: carouselSettings,

    // The goods that the block shows: products, stores or posts. The site sends them along, and saves leave them out.
    products: orBlank(list(product)),
    stores: list(store),
    posts: list(post),
    categories: ignored,
    /** The link for which the site sent these goods. They are outdated once the owner has changed the block's link. */
    goodsLink: readOnly({
      ...text(),
      read: (stored, siblings = {}) => (typeof stored === 'string' ? stored : linkKey(siblings)),
    }),
  },
  {
    isForeign: ({ blockType }) => typeof blockType === 'string' && blockType !== '' && !isKnownBlockType(blockType),
  },
);

export const block = withJsonCache(writtenAnew);
export interface Block extends RecordOf<typeof block> {}

/** A block that the owner adds. It has no id until the site gives it one. */
export const newBlock = (values: Parameters<typeof block.make>[0]): Block =>
  block.make({
    id: null,
    status: null,
    blockType: 'bannerGrid',
    showTitle: true,
    headerAlign: 'top_center',
    titleColor: 0xff000000,
    ...values,
  });
