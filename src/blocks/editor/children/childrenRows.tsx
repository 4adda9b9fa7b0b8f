import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { BlockChildrenList, type ChildKind } from './BlockChildrenList';
import { ChildPictures } from './ChildPictures';
import { reorderChildren } from './reorderChildren';

/** The children of a block, and the way to their list. */
export const childrenRows = (label: string, kind: ChildKind): Panel<Block> => [
  { control: 'page', label, open: (block, { open }) => open(<BlockChildrenList block={block} kind={kind} />) },
  { control: 'custom', draw: (block) => <ChildPictures block={block} kind={kind} /> },
  reorderChildren,
];
