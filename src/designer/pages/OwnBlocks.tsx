import type { ReactNode } from 'react';
import { openBlockSettings } from '../../blocks/editor/openBlockSettings';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import type { Block } from '../../model/block';
import type { Views } from '../../toolkit/navigation/useViews';

export interface OwnBlocksProps {
  blocks: Block[];
  children: ReactNode;
}

/**
 * Blocks tapped in here are edited as part of `blocks`, so that "Delete" removes them from there and not from the home
 * page.
 */
export function OwnBlocks({ blocks, children }: OwnBlocksProps) {
  const edit = (block: Block, views: Views, item?: object) => openBlockSettings(views, block, blocks, item);
  return <BlockEditorContext value={edit}>{children}</BlockEditorContext>;
}
