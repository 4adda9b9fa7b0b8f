import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { replaceEntries } from '../../../model/replaceEntries';
import { useViews } from '../../../toolkit/navigation/useViews';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import type { ChildKind } from './ChildKind';

/**
 * Returns a function that asks the owner to fill a child. Their first own text replaces all sample texts of the block.
 */
export function useFillChild(block: Block, { fill, isSample = () => false }: ChildKind) {
  const views = useViews();
  const toasts = useToasts();
  return async (child: MenuItem) => {
    const { children } = block;
    const isFirst = children.length > 1 && children.every(isSample);
    await fill?.(views, child);
    if (isFirst && !isSample(child))
      toasts.offerUndo('The other sample texts are gone', replaceEntries(children, [child]));
  };
}
