import { observer } from 'mobx-react-lite';
import { SidewaysGrid } from '../../../toolkit/layouts/SidewaysGrid';
import { TileGrid } from '../../../toolkit/layouts/TileGrid';
import { PlainBlock } from '../PlainBlock';
import { BlockFrame, type BlockFrameProps } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

export interface BlockGridProps<Item> extends BlockItemsProps<Item> {
  /** Takes the bottom padding of a strip from the height of its tiles, instead of adding it below them. */
  isPaddedInside?: boolean;
}

/** A block whose items stand in a grid: at its full height, or in a strip that scrolls sideways. */
export const BlockGrid = observer(function BlockGrid<Item>({ isPaddedInside, ...props }: BlockGridProps<Item>) {
  const { block, items, children } = props;
  if (!block.horizontal) return <UprightBlockGrid {...props} />;
  if (items.length === 0) return <PlainBlock block={block} />;
  const { left, top, right, bottom } = block.blockPadding;
  return (
    <BlockFrame block={block} padding={{ top, bottom: isPaddedInside ? 0 : bottom }} headerSides={{ left, right }}>
      <SidewaysGrid
        items={items}
        height={block.childHeight}
        rows={block.crossAxisCount}
        ratio={1 / block.childAspectRatio}
        rowGap={block.crossAxisSpacing}
        columnGap={block.mainAxisSpacing}
        padding={{ left, right, bottom: isPaddedInside ? bottom : 0 }}
      >
        {children}
      </SidewaysGrid>
    </BlockFrame>
  );
});

export type UprightBlockGridProps<Item> = BlockItemsProps<Item> & Pick<BlockFrameProps, 'radius' | 'headerSides'>;

/** A grid at its full height, for blocks that never become a strip. */
export const UprightBlockGrid = observer(function UprightBlockGrid<Item>(props: UprightBlockGridProps<Item>) {
  const { block, items, radius, headerSides = {}, children } = props;
  if (items.length === 0) return <PlainBlock block={block} />;
  const { mainAxisSpacing: gap } = block;
  const { left, top, right, bottom } = block.blockPadding;
  return (
    <BlockFrame
      block={block}
      padding={{ left: gap, top: block.headerAlign === 'none' ? gap : 0, right: gap, bottom: gap }}
      radius={radius}
      headerSides={headerSides}
    >
      <TileGrid
        items={items}
        widestTile={block.maxCrossAxisExtent}
        ratio={block.childWidth / block.childHeight}
        rowGap={gap}
        columnGap={block.crossAxisSpacing}
        padding={{ left, top, right, bottom }}
      >
        {children}
      </TileGrid>
    </BlockFrame>
  );
});
