import { Button, Toolbar } from 'react-aria-components';
import '../controls/Surface.css';
import './MenuBar.css';
import type { MenuEntry } from './MenuPanel';
import { useOpenMenu } from './usePopupMenu';

export interface MenuBarProps {
  label: string;
  menus: readonly { label: string; entries: readonly MenuEntry[] }[];
}

export function MenuBar({ label, menus }: MenuBarProps) {
  const openMenu = useOpenMenu();
  return (
    <Toolbar aria-label={label} className="surface menu-bar">
      {menus.map((menu) => (
        <Button
          key={menu.label}
          aria-haspopup="menu"
          className="ink menu-bar-button"
          onPress={({ target }) => openMenu(menu, target, 'menu')}
        >
          {menu.label}
        </Button>
      ))}
    </Toolbar>
  );
}
