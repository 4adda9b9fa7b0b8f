import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualListProps<Item> extends VirtualItemsProps<Item> {
  rowHeight: number;
}

/** A long list to pick from; it fills its place and scrolls by itself. */
export function VirtualList<Item>({ rowHeight, ...list }: VirtualListProps<Item>) {
  // Another number of entries is another search, whose best matches stand at the top.
  return <VirtualItems {...list} key={list.items.length} columns={() => 1} rowHeight={() => rowHeight} />;
}
