import { callHost } from './host';

export interface ShopPage {
  /** For a frame, good for one time. */
  frame: string;
  /** From where it tells its title and address by `postMessage({ title, address })`. */
  origin: string;
  close(): void;
}

/**
 * For the frame that shows it. The shop's scripts need their storage, and "Delete" asks in a dialog. They may never lead the
 * editor elsewhere.
 */
export const shopPageSandbox = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
].join(' ');

/** Opens a page of a connected shop, logged in. It lasts until it is closed, at the latest with this window. */
export async function openShopPage(address: string): Promise<ShopPage> {
  const { frame }: { frame: string } = await (await callHost('shop-pages/open', { address })).json();
  const close = () => {
    removeEventListener('pagehide', close);
    // Also arrives when the window is gone.
    callHost('shop-pages/close', { frame }, { keepalive: true }).catch(() => {});
  };
  addEventListener('pagehide', close);
  return { frame, origin: new URL(frame).origin, close };
}
