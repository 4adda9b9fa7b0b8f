import type { Block } from '../../../model/block';
import type { DrawItem } from '../../../toolkit/lists/ItemView';

/** For blocks that show many things of one kind: their own children, or what the shop has. */
export interface BlockItemsProps<Item> {
  block: Block;
  items: readonly Item[];
  /** Draws one of them; it fills its place. */
  children: DrawItem<Item>;
}
