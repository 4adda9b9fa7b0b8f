import type { AppModel } from '../../model/AppModel';
import type { Block } from '../../model/block';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

// The products, posts and stores that the site sent for a block. If there are none, the block shows those that come
// with every design.
export const productsOf = ({ products }: Block, { shopData }: AppModel) =>
  products.length > 0 ? products : shopData.recentProducts;
export const postsOf = ({ posts }: Block, { shopData }: AppModel) => (posts.length > 0 ? posts : shopData.posts);
export const storesOf = ({ stores }: Block, { shopData }: AppModel) => (stores.length > 0 ? stores : shopData.stores);

const isOf = (kind: string, { blockType }: Block) => blockType?.startsWith(kind);

const groupsFor = (block: Block, { shopData }: AppModel) =>
  isOf('brand', block) ? shopData.brands : shopData.categories;

/** The direct subcategories of the category or brand that a block links to, or the main ones if it has no link. */
export const categoriesOf = (block: Block, model: AppModel) =>
  groupsFor(block, model).filter(({ parent }) => parent === block.linkId);

const goods = { category: 'categories', brand: 'brands', product: 'products', store: 'stores', post: 'posts' };

/** Tells the owner why a block is empty. Undefined for blocks that show nothing from the shop. */
export function whyEmpty(block: Block, model: AppModel): string | undefined {
  const [, what] = Object.entries(goods).find(([kind]) => isOf(kind, block)) ?? [];
  const isGroup = isOf('category', block) || isOf('brand', block);
  if (!isGroup || block.linkId === 0) return what && `The shop has no ${what} yet`;
  const parent = groupsFor(block, model).find(({ id }) => id === block.linkId);
  return parent
    ? `“${htmlToPlainText(parent.name)}” has no ${what} below it`
    : 'What it shows is no longer in the shop';
}
