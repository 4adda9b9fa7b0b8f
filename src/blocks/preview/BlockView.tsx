import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import type { Block, BlockType } from '../../model/block';
import { ErrorBoundary } from '../../toolkit/content/ErrorBoundary';
import { BannerGrid } from './banners/BannerGrid';
import { BannerList } from './banners/BannerList';
import { BannerPresets } from './banners/BannerPresets';
import { BannerScroll } from './banners/BannerScroll';
import { BannerSlider } from './banners/BannerSlider';
import { CategoryScroll } from './categories/CategoryScroll';
import { kindOfBlock } from './nameOfBlock';
import { PlainBlock } from './PlainBlock';
import { ProductScroll } from './products/ProductScroll';

export interface BlockPreviewProps {
  block: Block;
}

const previews: Record<BlockType, ComponentType<BlockPreviewProps>> = {
  bannerList: BannerList,
  bannerGrid: BannerGrid,
  bannerScroll: BannerScroll,
  bannerSlider: BannerSlider,
  bannerPresets: BannerPresets,
  interstitialAdFullScreen: BannerList,
  interstitialAdBanner: BannerList,

  storeList: PlainBlock,
  storeScroll: PlainBlock,
  storeSlider: PlainBlock,
  storeListTile: PlainBlock,
  productList: PlainBlock,
  productGrid: PlainBlock,
  productScroll: ProductScroll,
  productSlider: PlainBlock,
  categoryListTile: PlainBlock,
  categoryPresets: PlainBlock,
  categoryList: PlainBlock,
  categoryGrid: PlainBlock,
  categoryScroll: CategoryScroll,
  categorySlider: PlainBlock,
  brandListTile: PlainBlock,
  brandPresets: PlainBlock,
  brandList: PlainBlock,
  brandGrid: PlainBlock,
  brandScroll: CategoryScroll,
  brandSlider: PlainBlock,
  postList: PlainBlock,
  postScroll: PlainBlock,
  postSlider: PlainBlock,
  postListTile: PlainBlock,
  textList: PlainBlock,
  htmlList: PlainBlock,
  videoList: PlainBlock,
  videoListWithController: PlainBlock,
  youTubeVideo: PlainBlock,
  iconsGrid: PlainBlock,
  iconsScroll: PlainBlock,
  listTile: PlainBlock,
  buttonList: PlainBlock,
  buttonGrid: PlainBlock,
  animatedText: PlainBlock,
};

export const hasPreview = (type: BlockType) => previews[type] !== PlainBlock;

/** A block as the shop's customers will see it. A tap opens its settings. */
export const BlockView = observer(function BlockView({ block }: BlockPreviewProps) {
  const Preview = block.blockType ? previews[block.blockType] : PlainBlock;
  return (
    <ErrorBoundary name={kindOfBlock(block)}>
      <Preview block={block} />
    </ErrorBoundary>
  );
});
