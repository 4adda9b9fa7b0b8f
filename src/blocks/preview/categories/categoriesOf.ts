import type { AppModel } from '../../../model/AppModel';
import type { Block } from '../../../model/block';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';

/** The shop's categories, or brands, that lie directly under the one that the block leads to. */
export const categoriesOf = (block: Block, model: AppModel) =>
  listFor(block, model).filter(({ parent }) => parent === block.linkId);

/** Why that is nothing, in words for the owner. */
export function whyEmpty(block: Block, model: AppModel): string {
  const parent = listFor(block, model).find(({ id }) => id === block.linkId);
  const what = isOfBrands(block) ? 'brands' : 'categories';
  return parent ? `“${htmlToPlainText(parent.name)}” has no ${what} below it` : `The shop has no ${what} yet`;
}

const isOfBrands = ({ blockType }: Block) => blockType?.startsWith('brand');
const listFor = (block: Block, { bootstrap }: AppModel) =>
  isOfBrands(block) ? bootstrap.brands : bootstrap.categories;
