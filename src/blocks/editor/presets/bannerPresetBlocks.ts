import { newBlock } from '../../../model/block';
import { blankChildren, verticalPadding } from '../kinds/newContent';

const preset = (style: string, banners: number) =>
  newBlock({
    blockType: 'bannerPresets',
    style,
    children: blankChildren(banners),
    title: 'Banners',
    showTitle: false,
    backgroundColor: 0xffffffff,
    blockPadding: verticalPadding(),
    childHeight: 300,
    maxCrossAxisExtent: 100,
    mainAxisSpacing: 4,
    crossAxisSpacing: 4,
  });

/**
 * The chooser changes these blocks in place, so the owner finds their changes again until the application is closed.
 */
export const bannerPresetBlocks = [preset('STYLE1', 3), preset('STYLE2', 4), preset('STYLE3', 4), preset('STYLE4', 4)];
