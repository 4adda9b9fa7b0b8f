import type { ReactNode } from 'react';
import { useContextMenu } from 'react-aria/useContextMenu';
import { type MenuOptions, useOpenMenu } from './usePopupMenu';

export interface ContextMenuProps extends MenuOptions {
  children: ReactNode;
}

/** An area that opens a menu where it is tapped, right-clicked or touched for long. */
export function ContextMenu({ children, ...menu }: ContextMenuProps) {
  const openMenu = useOpenMenu();
  const openAt = (x: number, y: number) => openMenu(menu, new DOMRect(x, y, 0, 0), 'menu');
  const { contextMenuProps } = useContextMenu({
    onContextMenu: ({ target, x, y }) => {
      const { left, top } = target.getBoundingClientRect();
      openAt(left + x, top + y);
    },
  });
  return (
    // biome-ignore lint/a11y/useSemanticElements: a button's element may hold no paragraphs
    <div
      {...contextMenuProps}
      role="button"
      aria-haspopup="menu"
      tabIndex={0}
      onClick={({ clientX, clientY }) => openAt(clientX, clientY)}
      onKeyDown={({ key, currentTarget }) => key === 'Enter' && openMenu(menu, currentTarget, 'menu')}
    >
      {children}
    </div>
  );
}
