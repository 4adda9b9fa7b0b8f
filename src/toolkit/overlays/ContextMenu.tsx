import type { MouseEvent, ReactNode } from 'react';
import { useContextMenu } from 'react-aria/useContextMenu';
import { type MenuOptions, useOpenMenu } from './usePopupMenu';

export interface ContextMenuProps extends MenuOptions {
  /** Opens at a plain tap, too. */
  opensOnTap?: boolean;
  children: ReactNode;
}

/** An area whose menu opens where it is right-clicked or held. */
export function ContextMenu({ opensOnTap = false, children, ...menu }: ContextMenuProps) {
  const openMenu = useOpenMenu();
  const openAt = (x: number, y: number) => openMenu(menu, new DOMRect(x, y, 0, 0), 'menu');
  const { contextMenuProps } = useContextMenu({
    onContextMenu: ({ target, x, y }) => {
      const { left, top } = target.getBoundingClientRect();
      openAt(left + x, top + y);
    },
  });
  const onClick = opensOnTap ? ({ clientX, clientY }: MouseEvent) => openAt(clientX, clientY) : undefined;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard's menu key opens it, too
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard's menu key opens it, too
    <div {...contextMenuProps} onClick={onClick}>
      {children}
    </div>
  );
}
