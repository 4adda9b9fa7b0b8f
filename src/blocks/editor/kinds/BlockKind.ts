import type { ReactElement } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block, BlockType, newBlock } from '../../../model/block';
import type { Platform } from '../../../model/site';
import type { ChildKind } from '../children/ChildKind';

/** What the editor knows of one type of block. */
export interface BlockKind {
  /** The heading under which the chooser offers it. */
  group: string;
  /** The shops that can show it; without a list all can. */
  platforms?: readonly Platform[];
  /** What a new one holds, where that isn't what every new block does. Made anew for each: blocks share nothing. */
  fresh?: () => Parameters<typeof newBlock>[0];
  /** A page that gives a ready-made block of this type. It opens when the type is chosen. */
  presets?: () => ReactElement;
  /** What its children are, where it shows children. */
  children?: ChildKind;
  /** What it shows instead: rows for the tab "Settings". */
  content?: Panel<Block>;
  /** How it shows that: rows for the tab "Style". */
  style?: Panel<Block>;
}

/** Types that stand under one heading, and what they have in common. */
export function kindsOf<Type extends BlockType>(
  shared: BlockKind,
  kinds: Record<Type, Partial<BlockKind>>,
): Record<Type, BlockKind> {
  const entries = Object.entries<Partial<BlockKind>>(kinds);
  return Object.fromEntries(entries.map(([type, kind]) => [type, { ...shared, ...kind }])) as Record<Type, BlockKind>;
}
