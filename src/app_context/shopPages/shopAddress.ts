import { currentSite } from '../../model/currentSite';
import { isSameSite } from '../../platform/isSameSite';

/**
 * A link's address in the open shop, also if the link says http or lacks the shop's "www". Undefined for other sites.
 */
export function shopAddress(link: string): string | undefined {
  if (!currentSite.url || !URL.canParse(link)) return undefined;
  const [address, shop] = [new URL(link), new URL(currentSite.url)];
  const folder = `${shop.pathname.replace(/\/$/, '')}/`;
  const isShop = isSameSite(address, shop) && `${address.pathname}/`.startsWith(folder);
  return isShop && /^https?:$/.test(address.protocol)
    ? shop.origin + address.href.slice(address.origin.length)
    : undefined;
}
