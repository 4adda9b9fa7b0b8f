import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

export type DrawItem<Item> = (item: Item, index: number) => ReactNode;

interface ItemViewProps<Item> {
  item: Item;
  index: number;
  draw: DrawItem<Item>;
}

/** Draws one entry of a list and follows what it reads, so that an edited record redraws its own entry and no other. */
export const ItemView = observer(function ItemView<Item>({ item, index, draw }: ItemViewProps<Item>) {
  return draw(item, index);
});
