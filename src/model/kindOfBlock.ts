import type { Block, BlockType } from './block';
import { toTitleCase } from './toTitleCase';

/** Names of block types that differ from the words of the type: "HTML List" for "htmlList". */
const otherNames: Partial<Record<BlockType, string>> = {
  htmlList: 'HTML List',
  videoListWithController: 'Video with controller',
  youTubeVideo: 'Youtube video',
  interstitialAdBanner: 'Interstitial Banner Ad',
  interstitialAdFullScreen: 'Interstitial Full Screen Ad',
  buttonList: 'Buttons List',
  buttonGrid: 'Buttons Grid',
};

/** What the owner calls a type of block: "Banner Slider" for "bannerSlider". */
export const nameOfKind = (type: BlockType) => otherNames[type] ?? toTitleCase(type);

export const kindOfBlock = ({ blockType }: Pick<Block, 'blockType'>) => (blockType ? nameOfKind(blockType) : 'Block');
