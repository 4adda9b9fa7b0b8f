import type { ReactElement } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block, BlockType, newBlock } from '../../../model/block';
import type { Platform } from '../../../model/site';
import type { ChildKind } from '../children/ChildKind';

/** Describes a type of block for the editor. */
export interface BlockKind {
  /** The heading under which the chooser shows this type. */
  group: string;
  /** The platforms whose apps can show this type. Default: all. */
  platforms?: readonly Platform[];
  /**
   * Values of a new block, where the general defaults don't suit the type. A function, because blocks must not share
   * records.
   */
  initialValues?: () => Parameters<typeof newBlock>[0];
  /** The page with ready-made blocks of this type. It opens when the owner chooses the type. */
  presets?: () => ReactElement;
  children?: ChildKind;
  /** Rows for the tab "Settings" that say which of the shop's products, categories or posts the block shows. */
  content?: Panel<Block>;
  /** Rows for the tab "Style". */
  style?: Panel<Block>;
}

/** Adds the properties that a group of types shares to the description of each type. */
export function kindsOf<Type extends BlockType>(
  shared: BlockKind,
  kinds: Record<Type, Partial<BlockKind>>,
): Record<Type, BlockKind> {
  const entries = Object.entries<Partial<BlockKind>>(kinds);
  return Object.fromEntries(entries.map(([type, kind]) => [type, { ...shared, ...kind }])) as Record<Type, BlockKind>;
}
