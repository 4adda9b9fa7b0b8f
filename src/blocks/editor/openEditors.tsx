import type { Block } from '../../model/block';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

/**
 * Puts a block of the layout that the owner chooses at the end of a page, which may have been loaded anew by then.
 * False: they thought better of it.
 */
export async function addBlock({ open }: Views, blocksOfPage: () => Block[]): Promise<boolean> {
  const loaded = await loadForPress(import('./chooser/AddLayoutsPage'));
  const added = loaded && (await open<Block>(<loaded.AddLayoutsPage />));
  if (added) blocksOfPage().push(added);
  return added !== undefined;
}

export { childPictures } from './children/childrenRows';
export { openBlockSettings } from './openBlockSettings';
