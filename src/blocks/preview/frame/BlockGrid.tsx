import { observer } from 'mobx-react-lite';
import { SidewaysGrid } from '../../../toolkit/layouts/SidewaysGrid';
import { TileGrid } from '../../../toolkit/layouts/TileGrid';
import { BlockFrame } from './BlockFrame';
import type { BlockItemsProps } from './BlockItemsProps';

/** A block whose items stand in a grid: at its full height, or in a strip that scrolls sideways. */
export const BlockGrid = observer(function BlockGrid<Item>({ block, items, children }: BlockItemsProps<Item>) {
  const { blockPadding, mainAxisSpacing, crossAxisSpacing, childWidth, childHeight } = block;
  const { left, top, right, bottom } = blockPadding;
  if (block.horizontal) {
    return (
      <BlockFrame block={block} padding={{ top }} headerSides={{ left, right }}>
        <SidewaysGrid
          items={items}
          height={childHeight}
          rows={block.crossAxisCount}
          ratio={1 / block.childAspectRatio}
          rowGap={crossAxisSpacing}
          columnGap={mainAxisSpacing}
          padding={{ left, right, bottom }}
        >
          {children}
        </SidewaysGrid>
      </BlockFrame>
    );
  }
  const space = { left: mainAxisSpacing, right: mainAxisSpacing, bottom: mainAxisSpacing };
  return (
    <BlockFrame
      block={block}
      padding={{ ...space, top: block.headerAlign === 'none' ? mainAxisSpacing : 0 }}
      headerSides={{}}
    >
      <TileGrid
        items={items}
        widestTile={block.maxCrossAxisExtent}
        ratio={childWidth / childHeight}
        rowGap={mainAxisSpacing}
        columnGap={crossAxisSpacing}
        padding={{ left, top, right, bottom }}
      >
        {children}
      </TileGrid>
    </BlockFrame>
  );
});
