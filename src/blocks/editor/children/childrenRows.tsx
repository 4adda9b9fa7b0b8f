import type { PageRow, Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { ReorderChildrenPage } from '../reorder/ReorderChildrenPage';
import { BlockChildrenList, type ChildKind } from './BlockChildrenList';

export const reorderChildren: PageRow<Block> = {
  control: 'page',
  label: 'Reorder',
  open: (block, { open }) => open(<ReorderChildrenPage block={block} />),
};

/** The way to the children of a block. */
export const childrenRows = (label: string, kind: ChildKind): Panel<Block> => [
  { control: 'page', label, open: (block, { open }) => open(<BlockChildrenList block={block} kind={kind} />) },
  reorderChildren,
];
