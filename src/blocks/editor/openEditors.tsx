import type { Block } from '../../model/block';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { Views } from '../../toolkit/navigation/useViews';

/**
 * Lets the owner choose a new block and adds it at the end of the page. False if they cancelled. `blocksOfPage` is a
 * function, because the page may be loaded anew meanwhile.
 */
export async function addBlock({ open }: Views, blocksOfPage: () => Block[]): Promise<boolean> {
  const loaded = await loadForPress(import('./chooser/AddLayoutsPage'));
  const added = loaded && (await open<Block>(<loaded.AddLayoutsPage />));
  if (added) blocksOfPage().push(added);
  return added !== undefined;
}

export { childPictures } from './children/childrenRows';
export { openBlockSettings } from './openBlockSettings';
