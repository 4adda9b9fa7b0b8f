import { isStoredMap } from '../fields';

/**
 * What the site sends along for a block to show isn't saved, so changes come back without it. Gives it to the blocks that
 * the site knows, too.
 */
export function withGoods(own: unknown, stored: unknown): unknown {
  if (Array.isArray(own) && Array.isArray(stored)) {
    const known = new Map(stored.map((entry) => [Object(entry).id, entry]));
    return own.map((entry) => withGoods(entry, known.get(Object(entry).id)));
  }
  if (!isStoredMap(own) || !isStoredMap(stored)) return own;
  if ('blockType' in own) {
    const { products, stores, posts } = stored;
    return { products, stores, posts, ...own };
  }
  return Object.fromEntries(Object.entries(own).map(([key, value]) => [key, withGoods(value, stored[key])]));
}
