import { callHost } from './host';
import { isWebAddress } from './isWebAddress';

export interface ShopPage {
  /** For a frame, good for one time. */
  frame: string;
  /** From where it tells its title and address by `postMessage({ title, address })`. */
  origin: string;
  /** Rejects where the host doesn't show it any more. */
  check(): Promise<unknown>;
  close(): void;
}

/**
 * For the frame that shows it. The shop's scripts need their storage, and "Delete" asks in a dialog. New tabs have the same
 * limits (no `allow-popups-to-escape-sandbox`): in Firefox they could lead the editor elsewhere without them.
 */
export const shopPageSandbox = 'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups';

/** Opens a page of a connected shop, logged in. It lasts until it is closed, at the latest with this window. */
export async function openShopPage(address: string): Promise<ShopPage> {
  const { frame }: { frame: string } = await (await callHost('shop-pages/open', { address })).json();
  const { origin } = new URL(frame);
  const openTab = (message: MessageEvent) => {
    const { open } = message.data ?? {};
    // What this window opens of its own host, the host would take for the owner's wish.
    const isElsewhere = typeof open === 'string' && isWebAddress(open) && new URL(open).hostname !== location.hostname;
    if (message.origin === origin && isElsewhere) window.open(open, '_blank', 'noopener,noreferrer');
  };
  const close = () => {
    removeEventListener('message', openTab);
    removeEventListener('pagehide', close);
    // Also arrives when the window is gone.
    callHost('shop-pages/close', { frame }, { keepalive: true }).catch(() => {});
  };
  addEventListener('message', openTab);
  addEventListener('pagehide', close);
  return { frame, origin, check: () => callHost('shop-pages/check', { frame }), close };
}
