import type { Block, BlockType } from '../../model/block';
import { LazyCode } from '../../toolkit/content/LazyCode';
import * as bannerPreviews from './banners/bannerPreviews';
import * as categoryPreviews from './categories/categoryPreviews';
import type { PreviewFamily } from './PreviewFamily';
import * as productPreviews from './products/productPreviews';
import * as storePreviews from './stores/storePreviews';

// Nearly every page has these, so they are here from the start, with what all previews share. Of stores hardly anything
// would come later: they are drawn as products are.
const banners = new LazyCode(async () => bannerPreviews);
const categories = new LazyCode(async () => categoryPreviews);
const products = new LazyCode(async () => productPreviews);
const stores = new LazyCode(async () => storePreviews);
const texts = new LazyCode(() => import('./texts/textPreviews'));
/** Apart from other texts, since what makes foreign HTML harmless is large. */
const html = new LazyCode(() => import('./texts/htmlPreviews'));
const posts = new LazyCode(() => import('./posts/postPreviews'));
const videos = new LazyCode(() => import('./videos/videoPreviews'));
const buttons = new LazyCode(() => import('./buttons/buttonPreviews'));
const icons = new LazyCode(() => import('./icons/iconPreviews'));
/** Apart from the others of their kind, since what moves their pages is large. */
const sliders = new LazyCode(() => import('./sliders/sliderPreviews'));

/** Who draws a type of block. */
const families: { [Type in BlockType]: PreviewFamily<Type> } = {
  bannerList: banners,
  bannerGrid: banners,
  bannerScroll: banners,
  bannerSlider: sliders,
  bannerPresets: banners,
  interstitialAdFullScreen: banners,
  interstitialAdBanner: banners,

  storeList: stores,
  storeScroll: stores,
  storeSlider: sliders,
  storeListTile: stores,
  productList: products,
  productGrid: products,
  productScroll: products,
  productSlider: sliders,
  categoryListTile: categories,
  categoryPresets: categories,
  categoryList: categories,
  categoryGrid: categories,
  categoryScroll: categories,
  categorySlider: sliders,
  brandListTile: categories,
  brandPresets: categories,
  brandList: categories,
  brandGrid: categories,
  brandScroll: categories,
  brandSlider: sliders,
  postList: posts,
  postScroll: posts,
  postSlider: sliders,
  postListTile: posts,
  textList: texts,
  htmlList: html,
  videoList: videos,
  videoListWithController: videos,
  youTubeVideo: videos,
  iconsGrid: icons,
  iconsScroll: icons,
  listTile: icons,
  buttonList: buttons,
  buttonGrid: buttons,
  animatedText: texts,
};

/** Null for a type that only a newer application knows. */
export const previewFamilyOf = ({ blockType }: Block): PreviewFamily<string> | null => blockType && families[blockType];

const familiesOf = (blocks: readonly Block[]) =>
  new Set(blocks.map(previewFamilyOf).filter((family) => family !== null));

/** Brings what these blocks need to be drawn, as far as it can be had. */
export async function loadPreviews(blocks: readonly Block[]): Promise<void> {
  await Promise.allSettled([...familiesOf(blocks)].map((family) => family.load()));
}

/** Those in the file that nearly every page needs, before it is known what this one needs. */
export const loadLikelyPreviews = (): Promise<void> => sliders.load().catch(() => {});

export const canBeDrawn = (blocks: readonly Block[]) => [...familiesOf(blocks)].every(({ code }) => code);
