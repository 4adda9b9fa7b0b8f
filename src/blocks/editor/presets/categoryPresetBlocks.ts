import { type Block, newBlock } from '../../../model/block';
import { boxInsets } from '../../../model/boxInsets';

const around = (room: number) => boxInsets.make({ left: room, top: room, right: room, bottom: room });

export type GroupPresets = 'categoryPresets' | 'brandPresets';

/** Two ready-made blocks: one with round pictures, one with large coloured cards. */
export const categoryPresetBlocks = (blockType: GroupPresets): Block[] => {
  const shared = {
    blockType,
    title: blockType === 'brandPresets' ? 'Brands' : 'Categories',
    backgroundColor: 0xffffffff,
  };
  return [
    newBlock({
      ...shared,
      style: 'STYLE1',
      blockPadding: around(10),
      blockMargin: around(10),
      borderRadius: 10,
      childHeight: 300,
      maxCrossAxisExtent: 100,
      mainAxisSpacing: 0,
    }),
    newBlock({
      ...shared,
      style: 'STYLE2',
      blockPadding: around(6),
      borderRadius: 8,
      childHeight: 100,
      maxCrossAxisExtent: 200,
      mainAxisSpacing: 4,
      crossAxisSpacing: 4,
    }),
  ];
};
