import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualGridProps<Item> extends VirtualItemsProps<Item> {
  /** Minimum number of columns, as on a phone. */
  columns: number;
  /** Maximum width of a tile in pixels; a wide grid gets more columns. */
  widestTile?: number;
}

/** A grid of square tiles to pick from. It fills its container and scrolls inside it. */
export function VirtualGrid<Item>({
  columns: fewest,
  widestTile = Number.POSITIVE_INFINITY,
  ...grid
}: VirtualGridProps<Item>) {
  const columns = (width: number) => Math.max(fewest, Math.ceil(width / widestTile));
  return (
    <VirtualItems
      {...grid}
      // A different number of entries means a new search, so the grid starts at the top again.
      key={grid.items.length}
      columns={columns}
      rowHeight={(width) => width / columns(width)}
    />
  );
}
