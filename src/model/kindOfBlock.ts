import type { Block, BlockType } from './block';
import { toTitleCase } from './toTitleCase';

/** Where it isn't called by the words of its stored name. */
const otherNames: Partial<Record<BlockType, string>> = {
  htmlList: 'HTML List',
  videoListWithController: 'Video with controller',
  youTubeVideo: 'Youtube video',
  interstitialAdBanner: 'Interstitial Banner Ad',
  interstitialAdFullScreen: 'Interstitial Full Screen Ad',
  buttonList: 'Buttons List',
  buttonGrid: 'Buttons Grid',
};

/** What the owner calls it: "Banner Slider". */
export const nameOfKind = (type: BlockType) => otherNames[type] ?? toTitleCase(type);

export const kindOfBlock = ({ blockType }: Pick<Block, 'blockType'>) => (blockType ? nameOfKind(blockType) : 'Block');
