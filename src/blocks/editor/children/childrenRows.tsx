import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { LazyCode } from '../../../toolkit/content/LazyCode';
import type { ChildKind } from './ChildKind';

/**
 * The small pictures of a block's children. Their code is loaded before the block's settings open, so that the page
 * doesn't jump.
 */
export const childPictures = new LazyCode(() => import('./ChildPictures'));

export const childrenRows = (label: string, kind: ChildKind): Panel<Block> => [
  {
    control: 'page',
    label,
    open: (block, { open }) =>
      open(import('./BlockChildrenList').then((it) => <it.BlockChildrenList block={block} kind={kind} />)),
  },
  {
    control: 'custom',
    draw: (block) => childPictures.code && <childPictures.code.ChildPictures block={block} kind={kind} />,
  },
  {
    control: 'page',
    label: 'Reorder',
    open: (block, { open }) =>
      open(import('../reorder/ReorderChildrenPage').then((it) => <it.ReorderChildrenPage block={block} kind={kind} />)),
  },
];
