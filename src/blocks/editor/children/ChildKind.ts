import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import type { Views } from '../../../toolkit/navigation/useViews';

/** What the children of a type of block are. */
export interface ChildKind {
  /** With which one is edited; some go by the block. */
  rows: Panel<MenuItem> | ((block: Block) => Panel<MenuItem>);
  /** Its icon stands for one, not its picture. */
  hasIcons?: boolean;
  /** Lets the owner put something of their own in the place of nothing, or of a sample. Elsewhere it does nothing. */
  fill?: (views: Views, child: MenuItem) => Promise<void>;
  /** Whether one is still as it came with a new block. */
  isSample?: (child: MenuItem) => boolean;
  /** Gives new ones, or none where the owner thinks better of it. */
  make: (views: Views, block: Block) => Promise<readonly MenuItem[]>;
}
