import type { Block } from '../../../model/block';
import type { DrawItem } from '../../../toolkit/lists/ItemView';

/** Props of blocks that show a list of items: their own children, or the shop's products, categories and so on. */
export interface BlockItemsProps<Item> {
  block: Block;
  items: readonly Item[];
  children: DrawItem<Item>;
}
