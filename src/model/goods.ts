import { runInAction } from 'mobx';
import type { Block } from './block';

interface StoredLink {
  linkType?: unknown;
  linkId?: unknown;
  /** Which vendors are meant. */
  storeType?: unknown;
}

/** Two blocks of a type with the same link show the same goods. */
export const linkText = ({ linkType, linkId, storeType }: StoredLink) =>
  `${linkType || ''} ${Number(linkId) || 0} ${storeType || ''}`.trimEnd();

/** What the site sends along for a block to show; null for one that shows other things. */
function goodsOf({ blockType, products, posts, stores }: Block): readonly unknown[] | null {
  const kinds = { product: products, post: posts, store: stores };
  return Object.entries(kinds).find(([kind]) => blockType?.startsWith(kind))?.[1] ?? null;
}

/** The link was changed since its goods came. The site sends others once the page is published. */
export const hasOtherGoods = (block: Block): boolean => goodsOf(block) !== null && block.goodsLink !== linkText(block);

/** The site may have something to show for the block that it hasn't sent yet. */
export const lacksGoods = (block: Block): boolean =>
  hasOtherGoods(block) || (goodsOf(block)?.length === 0 && block.linkType !== '');

/** In the home page, and in any other. */
export const blocksIn = (content: unknown): readonly Block[] =>
  Array.isArray(content) ? content : (Object(content).blocks ?? []);

/** Takes over what the site sends along now, and nothing else: the blocks may have been changed since they were saved. */
export function takeGoods(blocks: readonly Block[], sent: readonly Block[]): void {
  const known = new Map(sent.map((block) => [`${block.blockType} ${block.goodsLink}`, block]));
  runInAction(() => {
    for (const block of blocks) {
      const same = known.get(`${block.blockType} ${linkText(block)}`);
      if (!same || !lacksGoods(block)) continue;
      const { products, stores, posts, goodsLink } = same;
      Object.assign(block, { products, stores, posts, goodsLink });
    }
  });
}
