import { ReorderList, type ReorderListProps } from '../../toolkit/lists/ReorderList';
import { exchangeEntries } from './exchangeEntries';

export interface ExchangeListProps<Item> extends Omit<ReorderListProps<Item>, 'items' | 'onDrop' | 'swapsOnDrop'> {
  /** The edited array itself, not a copy. */
  items: Item[];
}

/** A dragged entry swaps places with the one that it is dropped on. */
export const ExchangeList = <Item,>({ items, ...list }: ExchangeListProps<Item>) => (
  <ReorderList {...list} items={items} onDrop={(position, gap) => exchangeEntries(items, position, gap)} swapsOnDrop />
);
