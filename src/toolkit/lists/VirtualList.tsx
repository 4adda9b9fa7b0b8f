import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualListProps<Item> extends VirtualItemsProps<Item> {
  rowHeight: number;
}

/** A list of any length to pick from. It fills its container and scrolls inside it. */
export function VirtualList<Item>({ rowHeight, ...list }: VirtualListProps<Item>) {
  // A different number of entries means a new search, so the list starts at the top again.
  return <VirtualItems {...list} key={list.items.length} columns={() => 1} rowHeight={() => rowHeight} />;
}
