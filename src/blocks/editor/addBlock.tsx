import type { Block } from '../../model/block';
import type { Views } from '../../toolkit/navigation/useViews';

/**
 * Lets the owner choose a new block and adds it at the end of the page. False if they cancelled. `blocksOfPage` is a
 * function, because the page may be loaded anew meanwhile.
 */
export async function addBlock({ open }: Views, blocksOfPage: () => Block[]): Promise<boolean> {
  const added = await open<Block>(import('./chooser/AddLayoutsPage').then((it) => <it.AddLayoutsPage />));
  if (added) blocksOfPage().push(added);
  return added !== undefined;
}
