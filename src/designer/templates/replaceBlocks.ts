import { runInAction } from 'mobx';
import type { App } from '../../api/App';
import type { Block } from '../../model/block';
import { linkToCategories, ownCopies, renewSales } from './ownCopies';

export interface ReplaceBlocksOptions {
  /** Banners and texts lead to categories of this shop; otherwise where the template says. */
  linksToCategories?: boolean;
}

/** Puts copies of a template's blocks in place of the owner's, and gives the way back. What was added since stays. */
export function replaceBlocks(
  blocks: Block[],
  template: readonly Block[],
  app: App,
  { linksToCategories }: ReplaceBlocksOptions = {},
): () => void {
  const own = ownCopies(template, app);
  renewSales(own);
  if (linksToCategories) linkToCategories(own, app.model.bootstrap.categories);
  const replaced = runInAction(() => blocks.splice(0, blocks.length, ...own));
  return () => {
    const added = blocks.filter((block) => !own.includes(block));
    runInAction(() => blocks.splice(0, blocks.length, ...replaced, ...added));
  };
}
