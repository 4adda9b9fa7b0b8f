import type { PageRow } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { ReorderChildrenPage } from '../reorder/ReorderChildrenPage';

export const reorderChildren: PageRow<Block> = {
  control: 'page',
  label: 'Reorder',
  open: (block, { open }) => open(<ReorderChildrenPage block={block} />),
};
