import { type Block, newBlock } from '../../../model/block';
import type { Design } from '../../../model/documents/Design';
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

const known = new WeakMap<Design, readonly Block[]>();

/**
 * The chooser changes these blocks in place, so the owner finds their changes again until another shop's app is opened.
 */
export function bannerPresetBlocks(design: Design): readonly Block[] {
  if (!known.has(design))
    known.set(design, [preset('STYLE1', 3), preset('STYLE2', 4), preset('STYLE3', 4), preset('STYLE4', 4)]);
  return known.get(design)!;
}
