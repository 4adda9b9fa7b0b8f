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
  /** What an empty one asks for where it is seen: lets the owner choose its picture or film. */
  choose?: (views: Views, child: MenuItem) => Promise<void>;
  /** Gives new ones, or none where the owner thinks better of it. */
  make: (views: Views, block: Block) => Promise<readonly MenuItem[]>;
}
