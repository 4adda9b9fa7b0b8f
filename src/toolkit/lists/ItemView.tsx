import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

export type DrawItem<Item> = (item: Item, index: number) => ReactNode;

interface ItemViewProps<Item> {
  item: Item;
  index: number;
  draw: DrawItem<Item>;
}

/** Every entry of a list observes what it reads itself, so that an edited record renders only its own entry again. */
export const ItemView = observer(function ItemView<Item>({ item, index, draw }: ItemViewProps<Item>) {
  return draw(item, index);
});
