import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import type { Views } from '../../../toolkit/navigation/useViews';

/** Describes the children of a type of block: how they are made, filled and edited. */
export interface ChildKind {
  /** The rows that edit a child. They are a function if they depend on the block's settings. */
  rows: Panel<MenuItem> | ((block: Block) => Panel<MenuItem>);
  /** Whether lists show a child's icon instead of its picture. */
  hasIcons?: boolean;
  /** Asks the owner for a picture or text if the child is empty or a sample. Otherwise it does nothing. */
  fill?: (views: Views, child: MenuItem) => Promise<void>;
  /** Whether a child is still a sample from a new block. */
  isSample?: (child: MenuItem) => boolean;
  /** Makes new children. The list is empty if the owner cancels. */
  make: (views: Views, block: Block) => Promise<readonly MenuItem[]>;
}
