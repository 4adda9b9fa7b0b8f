import { observer } from 'mobx-react-lite';
import { TileRows } from '../../../toolkit/layouts/TileRows';
import { PlainBlock } from '../PlainBlock';
import { BlockFrame } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

/** A block whose items lie one below the other, each as high as it wants to be. */
export const BlockRows = observer(function BlockRows<Item>({ block, items, children }: BlockItemsProps<Item>) {
  if (items.length === 0) return <PlainBlock block={block} />;
  const { blockPadding, crossAxisSpacing, mainAxisSpacing: gap } = block;
  const hasHeader = block.headerAlign !== 'none';
  return (
    <BlockFrame block={block} headerSides={hasHeader ? undefined : null}>
      <TileRows
        items={items}
        gap={gap}
        padding={{
          left: blockPadding.left + crossAxisSpacing,
          top: blockPadding.top + (hasHeader ? gap / 2 : gap),
          right: blockPadding.right + crossAxisSpacing,
          bottom: blockPadding.bottom + gap,
        }}
      >
        {children}
      </TileRows>
    </BlockFrame>
  );
});
