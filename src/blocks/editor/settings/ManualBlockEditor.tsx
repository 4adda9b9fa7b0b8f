import type { ReactNode } from 'react';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { childrenRows } from '../children/childrenRows';
import { blockKinds } from '../kinds/blockKinds';
import { BlockPanelsPage } from './BlockPanelsPage';
import { alignments, colors, elevation, header, margin, padding, sizes, status, title } from './sharedRows';

/** Types of blocks whose content can be edited here as well. */
const withContent = /^(banner|product|category)(Scroll|Grid|List|Slider)$/;

function contentOf({ blockType }: Block): Panel<Block> {
  if (!blockType || !withContent.test(blockType)) return [];
  const { children, content = [] } = blockKinds[blockType];
  return [...(children ? childrenRows('Banners', children) : []), ...content];
}

const panelsOf = (block: Block) => ({
  Padding: padding('number'),
  Margin: margin('number'),
  Dimension: [...sizes('number', 300), ...elevation('number')],
  Color: colors,
  Title: [title('Text', block), ...header(alignments)],
  Settings: [...status, ...contentOf(block)],
});

export interface ManualBlockEditorProps {
  block: Block;
  /** The tab that is open at first. */
  tab: keyof ReturnType<typeof panelsOf>;
  actions?: ReactNode;
}

/** Edits a block's settings with number fields instead of sliders. */
export const ManualBlockEditor = (editor: ManualBlockEditorProps) => (
  <BlockPanelsPage {...editor} panels={panelsOf(editor.block)} />
);
