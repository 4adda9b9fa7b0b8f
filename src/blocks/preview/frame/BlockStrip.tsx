import { observer } from 'mobx-react-lite';
import type { Insets } from '../../../toolkit/layouts/sizes';
import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { BlockFrame } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

export interface BlockStripProps<Item> extends BlockItemsProps<Item> {
  /** Where it isn't the stored one. */
  height?: number;
  /** Free room over and under the items. */
  padding?: Insets;
}

/** A block whose items stand side by side in a strip that scrolls sideways. */
export const BlockStrip = observer(function BlockStrip<Item>(props: BlockStripProps<Item>) {
  const { block, items, height = block.childHeight, padding, children } = props;
  const { left, top, right, bottom } = block.blockPadding;
  return (
    <BlockFrame block={block} padding={{ left, top, right, bottom }}>
      <TileStrip
        items={items}
        height={height}
        tileWidth={block.childWidth}
        gap={block.mainAxisSpacing}
        gapsInside
        padding={padding}
      >
        {children}
      </TileStrip>
    </BlockFrame>
  );
});
