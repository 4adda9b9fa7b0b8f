import { observer } from 'mobx-react-lite';
import { TileStrip, type TileStripProps } from '../../../toolkit/layouts/TileStrip';
import { PlainBlock } from '../PlainBlock';
import { BlockFrame } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

/** `height` and `tileWidth` replace the sizes that the block stores. `padding` adds room around the tiles. */
export type BlockStripProps<Item> = BlockItemsProps<Item> &
  Partial<Pick<TileStripProps<Item>, 'height' | 'tileWidth' | 'gapsInside' | 'padding'>>;

/** A block whose items stand side by side in a strip that scrolls sideways. */
export const BlockStrip = observer(function BlockStrip<Item>({ block, items, ...strip }: BlockStripProps<Item>) {
  if (items.length === 0) return <PlainBlock block={block} />;
  const { left, top, right, bottom } = block.blockPadding;
  return (
    <BlockFrame block={block} padding={{ left, top, right, bottom }}>
      <TileStrip
        height={block.childHeight}
        tileWidth={block.childWidth}
        gap={block.mainAxisSpacing}
        gapsInside
        {...strip}
        items={items}
      />
    </BlockFrame>
  );
});
