import { newBlock } from '../../../model/block';
import { blankChildren, roomAboveAndBelow } from '../kinds/newContent';

const preset = (style: string, banners: number) =>
  newBlock({
    blockType: 'bannerPresets',
    style,
    children: blankChildren(banners),
    title: 'Banners',
    showTitle: false,
    backgroundColor: 0xffffffff,
    blockPadding: roomAboveAndBelow(),
    childHeight: 300,
    maxCrossAxisExtent: 100,
    mainAxisSpacing: 4,
    crossAxisSpacing: 4,
  });

/** What the owner changes here is found again until the application ends. */
export const bannerPresetBlocks = [preset('STYLE1', 3), preset('STYLE2', 4), preset('STYLE3', 4), preset('STYLE4', 4)];
