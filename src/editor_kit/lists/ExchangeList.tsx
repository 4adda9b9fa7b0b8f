import { ReorderList, type ReorderListProps } from '../../toolkit/lists/ReorderList';
import { exchangeEntries } from './exchangeEntries';

export interface ExchangeListProps<Item> extends Omit<ReorderListProps<Item>, 'items' | 'onDrop' | 'exchanges'> {
  /** Changed in place. */
  items: Item[];
}

/** A list whose entries are dragged into each other's places. */
export const ExchangeList = <Item,>({ items, ...list }: ExchangeListProps<Item>) => (
  <ReorderList {...list} items={items} onDrop={(position, gap) => exchangeEntries(items, position, gap)} exchanges />
);
