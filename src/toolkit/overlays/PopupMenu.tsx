import type { DOMAttributes, KeyboardEvent } from 'react';
import { useViews } from '../navigation/useViews';
import { type MenuEntry, MenuPanel, type MenuPanelProps } from './MenuPanel';
import { placeMenu } from './placeMenu';
import './PopupMenu.css';
import { Scrim } from './Scrim';
import { letterOf } from './useAltKeys';

type Heard = Pick<DOMAttributes<HTMLElement>, 'onKeyDown' | 'onPointerMove' | 'onClickCapture'>;

export interface PopupMenuProps extends Omit<MenuPanelProps, 'onPick' | 'ref'>, Heard {
  /** The element or point at which the menu opens. */
  anchor: Element | DOMRect;
}

/**
 * Picks the entry with the pressed mnemonic, in the menu or submenu that has the focus. With Ctrl or Command, the key
 * is left to the browser.
 */
function pressMnemonic(event: KeyboardEvent) {
  if (event.ctrlKey || event.metaKey) return;
  const menu = (event.target as Element).closest('[role=menu]');
  const entry = menu?.querySelector<HTMLElement>(`[data-mnemonic="${letterOf(event)}"]`);
  if (!entry) return;
  event.preventDefault();
  event.stopPropagation();
  entry.click();
}

/** Open this menu with `useOpenMenu` or `usePopupMenu`. It closes with the picked entry as its result. */
export function PopupMenu({ anchor, onKeyDown, onPointerMove, onClickCapture, ...menu }: PopupMenuProps) {
  const { close } = useViews();
  const hearKey = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return pressMnemonic(event);
    // Everything around an open menu is inert, so Tab would move the focus out of the application.
    event.preventDefault();
    event.stopPropagation();
    close();
  };
  return (
    <div className="popup-menu" onKeyDownCapture={hearKey} {...{ onKeyDown, onPointerMove, onClickCapture }}>
      <Scrim isClear />
      <div className="popup-menu-room">
        <MenuPanel {...menu} ref={keepPlaced(anchor, close)} onPick={(entry: MenuEntry) => close(entry)} />
      </div>
    </div>
  );
}

/**
 * Places the menu again when its entries are rendered and when the window changes its size. The menu closes if its
 * button has no place in the new window.
 */
const keepPlaced = (anchor: Element | DOMRect, close: () => void) => (panel: HTMLElement | null) => {
  if (!panel) return;
  // Places the menu before React Aria scrolls to its first entry, which would scroll the page around it, too.
  requestAnimationFrame(() => layMenu(panel, anchor));
  const { ResizeObserver } = panel.ownerDocument.defaultView!;
  const observer = new ResizeObserver(() => {
    if ('getClientRects' in anchor && anchor.getClientRects().length === 0) close();
    else layMenu(panel, anchor);
  });
  observer.observe(panel);
  observer.observe(panel.parentElement!);
  return () => observer.disconnect();
};

function layMenu(panel: HTMLElement, anchor: Element | DOMRect) {
  const room = panel.parentElement!.getBoundingClientRect();
  const opener = 'getBoundingClientRect' in anchor ? anchor.getBoundingClientRect() : anchor;
  if (panel.dataset.kind === 'dropdown') panel.style.minWidth = `${opener.width}px`;
  const current = panel.querySelector<HTMLElement>('[aria-checked=true]');
  const { left, top, scrolled } = placeMenu(
    { left: opener.left - room.left, top: opener.top - room.top, width: opener.width, height: opener.height },
    { left: 0, top: 0, width: panel.offsetWidth, height: panel.scrollHeight },
    room,
    current ? current.offsetTop + current.offsetHeight / 2 : undefined,
  );
  panel.style.left = `${left}px`;
  panel.style.top = `${top}px`;
  panel.scrollTop = scrolled;
}
