import type { ReactNode } from 'react';
import { VirtualItems, type VirtualItemsProps } from './VirtualItems';

export interface VirtualListProps<Item> extends VirtualItemsProps<Item> {
  rowHeight: number;
  /** Shown in place of a list without items. */
  empty?: ReactNode;
}

/** A list of any length to pick from. It fills its container and scrolls inside it. */
export function VirtualList<Item>({ rowHeight, empty, ...list }: VirtualListProps<Item>) {
  if (empty && list.items.length === 0) return empty;
  // A different number of entries means a new search, so the list starts at the top again.
  return <VirtualItems {...list} key={list.items.length} columns={() => 1} rowHeight={() => rowHeight} />;
}
