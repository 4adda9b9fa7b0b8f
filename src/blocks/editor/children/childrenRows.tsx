import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { LazyCode } from '../../../toolkit/content/LazyCode';
import { loadForPress } from '../../../toolkit/navigation/loadForPress';
import type { ChildKind } from './ChildKind';

/** Comes before a page that shows it, unless one of the pictures is opened over that at once. */
export const childPictures = new LazyCode(() => import('./ChildPictures'));

/** The children of a block, and the way to their list. */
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
