import type { ReactNode } from 'react';
import { openBlockSettings } from '../../blocks/editor/openEditors';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import type { Block } from '../../model/block';
import { isEdited } from '../../toolkit/navigation/edited';
import type { Views } from '../../toolkit/navigation/useViews';

export interface OwnBlocksProps {
  blocks: Block[];
  children: ReactNode;
}

/** A block that is tapped in here is one of these: it can be deleted from them, and not from the home page. */
export function OwnBlocks({ blocks, children }: OwnBlocksProps) {
  const edit = (block: Block, views: Views) => {
    // Beside the phone its settings stay as they are when it is tapped again.
    if (!isEdited(block)) openBlockSettings(views, block, blocks);
  };
  return <BlockEditorContext value={edit}>{children}</BlockEditorContext>;
}
