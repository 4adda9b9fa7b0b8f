import type { AppModel } from '../../model/AppModel';
import type { Block } from '../../model/block';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

// What the site sent for the block, else what it sends along with every design.
export const productsOf = ({ products }: Block, { bootstrap }: AppModel) =>
  products.length > 0 ? products : bootstrap.recentProducts;
export const postsOf = ({ posts }: Block, { bootstrap }: AppModel) => (posts.length > 0 ? posts : bootstrap.posts);
export const storesOf = ({ stores }: Block, { bootstrap }: AppModel) => (stores.length > 0 ? stores : bootstrap.stores);

const isOf = (kind: string, { blockType }: Block) => blockType?.startsWith(kind);

const groupsFor = (block: Block, { bootstrap }: AppModel) =>
  isOf('brand', block) ? bootstrap.brands : bootstrap.categories;

/** The shop's categories, or brands, that lie directly under the one that the block leads to. */
export const categoriesOf = (block: Block, model: AppModel) =>
  groupsFor(block, model).filter(({ parent }) => parent === block.linkId);

const goods = { category: 'categories', brand: 'brands', product: 'products', store: 'stores', post: 'posts' };

/** Why a block shows nothing, in words for the owner; undefined where the shop has no part in it. */
export function whyEmpty(block: Block, model: AppModel): string | undefined {
  const [, what] = Object.entries(goods).find(([kind]) => isOf(kind, block)) ?? [];
  const isGroup = isOf('category', block) || isOf('brand', block);
  if (!isGroup || block.linkId === 0) return what && `The shop has no ${what} yet`;
  const parent = groupsFor(block, model).find(({ id }) => id === block.linkId);
  return parent
    ? `“${htmlToPlainText(parent.name)}” has no ${what} below it`
    : 'What it shows is no longer in the shop';
}
