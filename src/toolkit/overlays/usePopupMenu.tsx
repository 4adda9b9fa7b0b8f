import { useCallback, useState } from 'react';
import type { PressEvent } from 'react-aria-components';
import { loadForPress } from '../navigation/loadForPress';
import { useViews } from '../navigation/useViews';
import type { MenuEntry, MenuPanelProps } from './MenuPanel';

export interface MenuOptions {
  /** What a screen reader calls the menu. */
  label: string;
  entries: readonly MenuEntry[];
  /** The current entry: the menu opens at it. */
  selected?: number;
  /** For the entries of the menu itself; those of a menu inside it have their own `onPress`. */
  onPick?(index: number): void;
}

type Place = Element | DOMRect;

/** Opens a menu at an element or at a point. */
export function useOpenMenu() {
  const { open } = useViews();
  return useCallback(
    async ({ entries, onPick, ...menu }: MenuOptions, place: Place, look: MenuPanelProps['look'] = 'popup') => {
      const loaded = await loadForPress(import('./PopupMenu'));
      if (!loaded) return;
      const entry = await open<MenuEntry>(<loaded.PopupMenu {...menu} entries={entries} place={place} look={look} />);
      if (!entry) return;
      entry.onPress?.();
      if (entries.includes(entry)) onPick?.(entries.indexOf(entry));
    },
    [open],
  );
}

/** What a button or a tile needs to open a menu: `<ListTile {...usePopupMenu({ … })} title="Scheme" />`. */
export function usePopupMenu(menu: MenuOptions, look?: MenuPanelProps['look']) {
  const openMenu = useOpenMenu();
  const [isOpen, setOpen] = useState(false);
  return {
    'aria-haspopup': 'menu' as const,
    'aria-expanded': isOpen,
    onPress: async ({ target }: PressEvent) => {
      setOpen(true);
      await openMenu(menu, target, look);
      setOpen(false);
    },
  };
}
