import { runInAction } from 'mobx';
import type { Block } from './block';

/** A block as it is stored. `storeType` holds the types of vendors that it shows, such as "grocery bakery". */
type StoredBlock = Partial<
  Record<'id' | 'blockType' | 'linkType' | 'linkId' | 'storeType' | 'products' | 'stores' | 'posts', unknown>
>;

/** A text for a block's link. Blocks of the same type with equal texts show the same goods. */
export const linkKey = ({ linkType, linkId, storeType }: StoredBlock) =>
  `${linkType || ''} ${Number(linkId) || 0} ${storeType || ''}`.trimEnd();

const typeAndLink = (block: StoredBlock) => `${block.blockType} ${linkKey(block)}`;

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
  const known = new Map(sent.map((block) => [typeAndLink(block), block]));
  runInAction(() => {
    for (const block of blocks) {
      const same = known.get(typeAndLink(block));
      if (!same || !mayLackGoods(block)) continue;
      const { products, stores, posts, goodsLink } = same;
      Object.assign(block, { products: [...products], stores: [...stores], posts: [...posts], goodsLink });
    }
  });
}

/** The blocks in the JSON of a home page, which is a list of them, of another page, or of templates. */
const storedBlocks = (stored: unknown): StoredBlock[] =>
  Object.values(Object(stored).blocks ?? Object(stored))
    .flatMap((entry) => Object.values(Object(entry).blocks ?? [entry]))
    .filter((entry) => Object(entry).blockType) as StoredBlock[];

/**
 * Adds the goods from the site's last answer to the blocks of a draft, since drafts and saves leave them out. A block
 * with a new link goes on showing its old goods.
 */
export function addGoods(draft: unknown, answer: unknown): void {
  const sent = storedBlocks(answer);
  const known = new Map(sent.map((block) => [typeAndLink(block), block]));
  for (const block of storedBlocks(draft)) {
    const same = known.get(typeAndLink(block)) ?? sent.find(({ id }) => id && id === block.id) ?? {};
    const { products = [], stores = [], posts = [] } = same;
    Object.assign(block, { products, stores, posts, goodsLink: linkKey(same) });
  }
}
