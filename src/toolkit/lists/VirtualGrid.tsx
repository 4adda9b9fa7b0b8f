import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualGridProps<Item> extends VirtualItemsProps<Item> {
  /** As many as a phone shows. */
  columns: number;
  /** Where tiles would be wider than this, in pixels, there are more columns. */
  widestTile?: number;
}

/** A long grid of squares to pick from; it fills its place and scrolls by itself. */
export function VirtualGrid<Item>({
  columns: fewest,
  widestTile = Number.POSITIVE_INFINITY,
  ...grid
}: VirtualGridProps<Item>) {
  const columns = (width: number) => Math.max(fewest, Math.ceil(width / widestTile));
  return (
    <VirtualItems
      {...grid}
      // Another number of entries is another search, whose best matches stand at the top.
      key={grid.items.length}
      columns={columns}
      rowHeight={(width) => width / columns(width)}
    />
  );
}
