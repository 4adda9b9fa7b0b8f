import type { Block } from '../../model/block';
import type { Views } from '../../toolkit/navigation/useViews';
import { AddLayoutsPage } from './chooser/AddLayoutsPage';

/**
 * Puts a block of the layout that the owner chooses at the end of a page, which may have been loaded anew by then.
 * False: they thought better of it.
 */
export async function addBlock({ open }: Views, blocksOfPage: () => Block[]): Promise<boolean> {
  const added = await open<Block>(<AddLayoutsPage />);
  if (added) blocksOfPage().push(added);
  return added !== undefined;
}

export { openBlockSettings } from './openBlockSettings';
export { BlockList } from './reorder/BlockList';
export { ReorderBlocksPage } from './reorder/ReorderBlocksPage';
