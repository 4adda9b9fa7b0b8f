import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { ReorderChildrenPage } from '../reorder/ReorderChildrenPage';
import { BlockChildrenList } from './BlockChildrenList';
import type { ChildKind } from './ChildKind';
import { ChildPictures } from './ChildPictures';

/** The children of a block, and the way to their list. */
export const childrenRows = (label: string, kind: ChildKind): Panel<Block> => [
  { control: 'page', label, open: (block, { open }) => open(<BlockChildrenList block={block} kind={kind} />) },
  { control: 'custom', draw: (block) => <ChildPictures block={block} kind={kind} /> },
  {
    control: 'page',
    label: 'Reorder',
    open: (block, { open }) => open(<ReorderChildrenPage block={block} kind={kind} />),
  },
];
