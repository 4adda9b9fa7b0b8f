import { callHost } from './host';
import { isWebAddress } from './isWebAddress';

export interface ShopPage {
  /** The address for a frame's `src`, which works once. */
  frame: string;
  /** The origin from which the shop's page sends its title and address by `postMessage({ title, address })`. */
  origin: string;
  /** Rejects if the host doesn't show the page any more. */
  check(): Promise<unknown>;
  close(): void;
}

/**
 * The `sandbox` of a shop's page: its scripts need storage, and "Delete" asks in a dialog. New tabs keep these limits
 * (no `allow-popups-to-escape-sandbox`), since in Firefox they could otherwise navigate the editor.
 */
export const shopPageSandbox = 'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups';

/** Opens a page of a connected shop, logged in. It stays open until `close` is called or this window closes. */
export async function openShopPage(address: string): Promise<ShopPage> {
  const { frame }: { frame: string } = await (await callHost('shop-pages/open', { address })).json();
  const { origin } = new URL(frame);
  const openTab = (message: MessageEvent) => {
    const { open } = message.data ?? {};
    // Opens no address of the host for a shop's page: the host would take that for the owner's own request.
    const isElsewhere = typeof open === 'string' && isWebAddress(open) && new URL(open).hostname !== location.hostname;
    if (message.origin === origin && isElsewhere) window.open(open, '_blank', 'noopener,noreferrer');
  };
  const close = () => {
    removeEventListener('message', openTab);
    removeEventListener('pagehide', close);
    // `keepalive` lets the request arrive even when the window closes.
    callHost('shop-pages/close', { frame }, { keepalive: true }).catch(() => {});
  };
  addEventListener('message', openTab);
  addEventListener('pagehide', close);
  return { frame, origin, check: () => callHost('shop-pages/check', { frame }), close };
}
