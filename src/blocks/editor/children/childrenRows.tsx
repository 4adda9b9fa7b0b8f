import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { LazyCode } from '../../../toolkit/content/LazyCode';
import { loadForPress } from '../../../toolkit/navigation/loadForPress';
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
    open: async (block, { open }) => {
      const loaded = await loadForPress(import('./BlockChildrenList'));
      return loaded && open(<loaded.BlockChildrenList block={block} kind={kind} />);
    },
  },
  {
    control: 'custom',
    draw: (block) => childPictures.code && <childPictures.code.ChildPictures block={block} kind={kind} />,
  },
  {
    control: 'page',
    label: 'Reorder',
    open: async (block, { open }) => {
      const loaded = await loadForPress(import('../reorder/ReorderChildrenPage'));
      return loaded && open(<loaded.ReorderChildrenPage block={block} kind={kind} />);
    },
  },
];
