import { runInAction } from 'mobx';
import type { Block } from './block';

interface StoredLink {
  linkType?: unknown;
  linkId?: unknown;
  /** The types of vendors that a block shows, such as "grocery bakery". */
  storeType?: unknown;
}

/** A text for a block's link. Blocks of the same type with equal texts show the same goods. */
export const linkKey = ({ linkType, linkId, storeType }: StoredLink) =>
  `${linkType || ''} ${Number(linkId) || 0} ${storeType || ''}`.trimEnd();

/** The products, posts or stores that the site sent for a block; null for blocks that show something else. */
function goodsOf({ blockType, products, posts, stores }: Block): readonly unknown[] | null {
  const kinds = { product: products, post: posts, store: stores };
  return Object.entries(kinds).find(([kind]) => blockType?.startsWith(kind))?.[1] ?? null;
}

/** Whether the block's link has changed since its goods came. The site sends new goods once the page is published. */
export const hasOtherGoods = (block: Block): boolean => goodsOf(block) !== null && block.goodsLink !== linkKey(block);

/** Whether the site may have goods for the block that it hasn't sent yet. */
const mayLackGoods = (block: Block): boolean =>
  hasOtherGoods(block) || (goodsOf(block)?.length === 0 && block.linkType !== '');

/** The blocks of a page. The content of the home page is itself a list of blocks. */
export const blocksIn = (content: unknown): readonly Block[] =>
  Array.isArray(content) ? content : (Object(content).blocks ?? []);

/**
 * Copies the goods from the site's answer into the blocks, and nothing else: the owner may have edited them since the
 * save.
 */
export function takeGoods(blocks: readonly Block[], sent: readonly Block[]): void {
  const known = new Map(sent.map((block) => [`${block.blockType} ${block.goodsLink}`, block]));
  runInAction(() => {
    for (const block of blocks) {
      const same = known.get(`${block.blockType} ${linkKey(block)}`);
      if (!same || !mayLackGoods(block)) continue;
      const { products, stores, posts, goodsLink } = same;
      Object.assign(block, { products, stores, posts, goodsLink });
    }
  });
}
