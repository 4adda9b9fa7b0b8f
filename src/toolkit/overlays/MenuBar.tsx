import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type KeyboardEvent, type MouseEvent, useRef, useState } from 'react';
import { Button, Toolbar } from 'react-aria-components';
import '../controls/Surface.css';
import { useViews } from '../navigation/useViews';
import './MenuBar.css';
import { MenuLabel, type MenuLabelProps } from './MenuLabel';
import type { MenuEntry } from './MenuPanel';
import { PopupMenu } from './PopupMenu';
import { useAltKeys } from './useAltKeys';

export interface MenuBarProps {
  label: string;
  menus: readonly BarMenu[];
}

/** Pressing Alt and the `mnemonic` opens the menu. */
interface BarMenu extends MenuLabelProps {
  entries: readonly MenuEntry[];
}

/** `index` is the position of the open menu, or of the last one that was open. */
interface Shown {
  index: number;
  isOpen: boolean;
}

export const MenuBar = observer(function MenuBar({ label, menus }: MenuBarProps) {
  const { open } = useViews();
  const bar = useRef<HTMLDivElement>(null);
  const [shown] = useState(() => observable<Shown>({ index: 0, isOpen: false }));

  async function openMenu(index: number) {
    runInAction(() => Object.assign(shown, { index, isOpen: true }));
    const entry = await open<MenuEntry>(<OpenMenu menus={menus} shown={shown} buttons={[...bar.current!.children]} />);
    runInAction(() => Object.assign(shown, { isOpen: false }));
    entry?.onPress?.();
  }
  useAltKeys(bar, Object.fromEntries(menus.map(({ mnemonic }, index) => [mnemonic, () => openMenu(index)])));

  return (
    <Toolbar ref={bar} aria-label={label} className="surface menu-bar">
      {menus.map((menu, index) => (
        <Button
          key={menu.label}
          aria-haspopup="menu"
          aria-expanded={shown.isOpen && shown.index === index}
          className="ink menu-bar-button"
          onPress={() => openMenu(index)}
        >
          <MenuLabel {...menu} />
        </Button>
      ))}
    </Toolbar>
  );
});

interface OpenMenuProps {
  menus: readonly BarMenu[];
  shown: Shown;
  buttons: readonly Element[];
}

/**
 * While one menu is open, another one opens as soon as the owner points at its button, taps it or presses an arrow key.
 */
const OpenMenu = observer(function OpenMenu({ menus, shown, buttons }: OpenMenuProps) {
  const goTo = (index: number) => runInAction(() => Object.assign(shown, { index }));

  /** Finds the menu button under the pointer by its position, because the scrim of the open menu covers the buttons. */
  function otherMenuAt({ target, clientX, clientY }: MouseEvent) {
    if (!(target as Element).matches('.scrim')) return;
    const found = buttons.findIndex((button) => {
      const { left, right, top, bottom } = button.getBoundingClientRect();
      return clientX >= left && clientX < right && clientY >= top && clientY < bottom;
    });
    if (found >= 0 && found !== shown.index) return found;
  }
  function follow(event: MouseEvent) {
    const other = otherMenuAt(event);
    if (other === undefined) return;
    event.stopPropagation();
    goTo(other);
  }
  function step({ key }: KeyboardEvent) {
    const by = { ArrowLeft: -1, ArrowRight: 1 }[key];
    if (by) goTo((shown.index + by + menus.length) % menus.length);
  }
  return (
    <PopupMenu
      key={shown.index}
      {...menus[shown.index]!}
      anchor={buttons[shown.index]!}
      kind="menu"
      onKeyDown={step}
      onPointerMove={(event) => event.pointerType === 'mouse' && follow(event)}
      onClickCapture={follow}
    />
  );
});
