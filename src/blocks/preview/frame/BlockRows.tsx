import { observer } from 'mobx-react-lite';
import { TileRows, type TileRowsProps } from '../../../toolkit/layouts/TileRows';
import { PlainBlock } from '../PlainBlock';
import { BlockFrame } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

interface RowsProps<Item> extends BlockItemsProps<Item> {
  layout?: Pick<TileRowsProps<Item>, 'gap' | 'padding'>;
}

const Rows = observer(function Rows<Item>({ block, items, layout, children }: RowsProps<Item>) {
  if (items.length === 0) return <PlainBlock block={block} />;
  return (
    <BlockFrame block={block} headerSides={block.headerAlign === 'none' ? null : undefined}>
      <TileRows {...layout} items={items}>
        {children}
      </TileRows>
    </BlockFrame>
  );
});

export interface BlockRowsProps<Item> extends BlockItemsProps<Item> {
  /** The padding on both sides of the cards. */
  sides?: number;
}

/** A block whose items stand below each other on cards. Each card is as high as its content. */
export const BlockRows = observer(function BlockRows<Item>(props: BlockRowsProps<Item>) {
  const { block, sides = block.crossAxisSpacing } = props;
  const { blockPadding, mainAxisSpacing: gap, headerAlign } = block;
  const padding = {
    left: blockPadding.left + sides,
    top: blockPadding.top + (headerAlign === 'none' ? gap : gap / 2),
    right: blockPadding.right + sides,
    bottom: blockPadding.bottom + gap,
  };
  return <Rows {...props} layout={{ gap, padding }} />;
});

/** A block whose items are rows without gaps between them. Draw each item with `BlockTile`. */
export const BlockTiles = <Item,>(props: BlockItemsProps<Item>) => <Rows {...props} />;
