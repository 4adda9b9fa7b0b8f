import type { ReactNode, Ref } from 'react';
import { Menu, MenuItem, Popover, SubmenuTrigger } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import { useOverlayLayer } from '../theme/ThemeScope';
import { MenuLabel, type MenuLabelProps } from './MenuLabel';
import './MenuPanel.css';

export interface MenuEntry extends MenuLabelProps {
  /** Icon or colour swatch before the label. */
  leading?: ReactNode;
  /** Content at the end of the entry, usually a keyboard shortcut. */
  trailing?: ReactNode;
  isDisabled?: boolean;
  onPress?(): void;
  /** Makes the entry open a submenu with these entries. */
  entries?: readonly MenuEntry[];
}

export interface MenuPanelProps {
  label: string;
  entries: readonly MenuEntry[];
  selected?: number;
  /** The theme styles popup menus, menu bars and the menus of fields separately. */
  kind: 'popup' | 'menu' | 'dropdown';
  onPick(entry: MenuEntry): void;
  ref?: Ref<HTMLDivElement>;
}

/** Draws a menu and its submenus; `PopupMenu` places it and closes it. */
export function MenuPanel({ label, entries, selected, kind, onPick, ref }: MenuPanelProps) {
  const layer = useOverlayLayer();
  const isChoice = selected !== undefined;
  return (
    <Menu
      selectionMode={isChoice ? 'single' : 'none'}
      selectedKeys={isChoice ? [selected] : []}
      disallowEmptySelection
      ref={ref}
      aria-label={label}
      className="surface menu-panel"
      data-kind={kind}
      autoFocus="first"
    >
      {entries.map((entry, index) => {
        const item = (
          <MenuItem
            key={index}
            id={index}
            textValue={entry.label}
            data-mnemonic={entry.mnemonic}
            className="menu-entry"
            isDisabled={entry.isDisabled}
            onAction={entry.entries ? undefined : () => onPick(entry)}
          >
            {entry.leading}
            <span className="menu-entry-label">
              <MenuLabel {...entry} />
            </span>
            {entry.entries ? <IconView icon={editorIcon('arrow_right')} /> : entry.trailing}
          </MenuItem>
        );
        return entry.entries ? (
          <SubmenuTrigger key={index}>
            {item}
            <Popover className="submenu" boundaryElement={layer}>
              <MenuPanel label={entry.label} entries={entry.entries} kind={kind} onPick={onPick} />
            </Popover>
          </SubmenuTrigger>
        ) : (
          item
        );
      })}
    </Menu>
  );
}
