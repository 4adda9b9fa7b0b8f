import { useCallback, useState } from 'react';
import type { PressEvent } from 'react-aria-components';
import { useViews } from '../navigation/useViews';
import type { MenuEntry, MenuPanelProps } from './MenuPanel';

export interface MenuOptions {
  /** Only screen readers get this label. */
  label: string;
  entries: readonly MenuEntry[];
  /** Index of the current entry, at which the menu opens. */
  selected?: number;
  /** Called for the menu's own entries; the entries of a submenu have their own `onPress`. */
  onPick?(index: number): void;
}

type Anchor = Element | DOMRect;

/** Returns a function that opens a menu at an element or point. */
export function useOpenMenu() {
  const { open } = useViews();
  return useCallback(
    async ({ entries, onPick, ...menu }: MenuOptions, anchor: Anchor, kind: MenuPanelProps['kind'] = 'popup') => {
      const entry = await open<MenuEntry>(
        import('./PopupMenu').then((it) => <it.PopupMenu {...menu} entries={entries} anchor={anchor} kind={kind} />),
      );
      if (!entry) return;
      entry.onPress?.();
      if (entries.includes(entry)) onPick?.(entries.indexOf(entry));
    },
    [open],
  );
}

/**
 * Returns the props with which a button or tile opens a menu: `<ListTile {...usePopupMenu({ … })} title="Scheme" />`.
 */
export function usePopupMenu(menu: MenuOptions, kind?: MenuPanelProps['kind']) {
  const openMenu = useOpenMenu();
  const [isOpen, setOpen] = useState(false);
  return {
    'aria-haspopup': 'menu' as const,
    'aria-expanded': isOpen,
    onPress: async ({ target }: PressEvent) => {
      setOpen(true);
      await openMenu(menu, target, kind);
      setOpen(false);
    },
  };
}
