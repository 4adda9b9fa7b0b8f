import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualGridProps<Item> extends VirtualItemsProps<Item> {
  columns: number;
}

/** A long grid of squares to pick from; it fills its place and scrolls by itself. */
export function VirtualGrid<Item>({ columns, ...grid }: VirtualGridProps<Item>) {
  // Another number of entries is another search, whose best matches stand at the top.
  return <VirtualItems {...grid} key={grid.items.length} columns={columns} rowHeight={(width) => width / columns} />;
}
