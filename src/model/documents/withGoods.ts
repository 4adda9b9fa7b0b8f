import { isStoredMap } from '../fields';
import { linkText } from '../goods';

/**
 * What the site sends along for a block to show isn't saved, so changes come back without it. Gives it to the blocks that
 * the site knows, too.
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
    return goods.length > 0 ? { ...Object.fromEntries(goods), goodsLink: linkText(stored), ...own } : own;
  }
  return Object.fromEntries(Object.entries(own).map(([key, value]) => [key, withGoods(value, stored[key])]));
}

/**
 * By what an entry is known, the surest name first. Blocks of a kind with the same link show the same goods, also one that
 * was added lately and has no id yet.
 */
function namesOf(entry: unknown): unknown[] {
  const { id, blockType } = Object(entry);
  const shown = blockType && `${blockType} ${linkText(Object(entry))}`;
  return [shown && `${id} ${shown}`, shown, id].filter(Boolean);
}
