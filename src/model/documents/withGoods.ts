import { isStoredMap } from '../fields';
import { linkKey } from '../goods';

/**
 * Adds the goods (products, stores and posts) from the site's last answer to blocks that were read from a draft. Drafts
 * and saves leave them out.
 */
export function withGoods(own: unknown, stored: unknown): unknown {
  if (Array.isArray(own) && Array.isArray(stored)) {
    const known = new Map(stored.flatMap((entry) => namesOf(entry).map((name) => [name, entry])));
    const sameAs = (entry: unknown) => known.get(namesOf(entry).find((name) => known.has(name)));
    return own.map((entry, index) => withGoods(entry, sameAs(entry) ?? stored[index]));
  }
  if (!isStoredMap(own) || !isStoredMap(stored)) return own;
  if ('blockType' in own) {
    const goods = Object.entries(stored).filter(([key]) => ['products', 'stores', 'posts'].includes(key));
    return goods.length > 0 ? { ...Object.fromEntries(goods), goodsLink: linkKey(stored), ...own } : own;
  }
  return Object.fromEntries(Object.entries(own).map(([key, value]) => [key, withGoods(value, stored[key])]));
}

/**
 * Names by which an entry is found in the site's answer, the most exact one first. A new block without an id is found
 * by its type and link.
 */
function namesOf(entry: unknown): unknown[] {
  const { id, blockType } = Object(entry);
  const shown = blockType && `${blockType} ${linkKey(Object(entry))}`;
  return [shown && `${id} ${shown}`, shown, id].filter(Boolean);
}
