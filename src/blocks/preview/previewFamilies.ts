import type { Block, BlockType } from '../../model/block';
import { LazyCode } from '../../toolkit/content/LazyCode';
import * as bannerPreviews from './banners/bannerPreviews';
import * as categoryPreviews from './categories/categoryPreviews';
import type { PreviewFamily } from './PreviewFamily';
import * as productPreviews from './products/productPreviews';
import * as storePreviews from './stores/storePreviews';

// The previews of banners, categories, products and stores load with this file, because nearly every page needs some of
// them. Those of stores add hardly any code: they are drawn like products.
const banners = new LazyCode(async () => bannerPreviews);
const categories = new LazyCode(async () => categoryPreviews);
const products = new LazyCode(async () => productPreviews);
const stores = new LazyCode(async () => storePreviews);
const texts = new LazyCode(() => import('./texts/textPreviews'));
/** HTML texts have a chunk of their own, because the code that cleans HTML is large. */
const html = new LazyCode(() => import('./texts/htmlPreviews'));
const posts = new LazyCode(() => import('./posts/postPreviews'));
const videos = new LazyCode(() => import('./videos/videoPreviews'));
const buttons = new LazyCode(() => import('./buttons/buttonPreviews'));
const icons = new LazyCode(() => import('./icons/iconPreviews'));
const sliders = new LazyCode(() => import('./sliders/sliderPreviews'));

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

/** Null for blocks of an unknown type, which a newer version of the application may have added. */
export const previewFamilyOf = ({ blockType }: Block): PreviewFamily<string> | null => blockType && families[blockType];

const familiesOf = (blocks: readonly Block[]) =>
  new Set(blocks.map(previewFamilyOf).filter((family) => family !== null));

/** Loads the code that draws these blocks. It never rejects: each block reports by itself that its code is missing. */
export async function loadPreviews(blocks: readonly Block[]): Promise<void> {
  await Promise.allSettled([...familiesOf(blocks)].map((family) => family.load()));
}

/** Loads the previews of sliders before the design arrives, because nearly every page has one. */
export const loadLikelyPreviews = (): Promise<void> => sliders.load().catch(() => {});

export const canBeDrawn = (blocks: readonly Block[]) => [...familiesOf(blocks)].every(({ code }) => code);
