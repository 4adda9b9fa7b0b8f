import type { ReactNode, Ref } from 'react';
import { Menu, MenuItem, Popover, SubmenuTrigger } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import { useOverlayLayer } from '../theme/ThemeScope';
import { MenuLabel, type MenuLabelProps } from './MenuLabel';
import './MenuPanel.css';

export interface MenuEntry extends MenuLabelProps {
  /** An icon or a swatch before the label. */
  leading?: ReactNode;
  /** At the end of the line, as a keyboard shortcut is. */
  trailing?: ReactNode;
  isDisabled?: boolean;
  onPress?(): void;
  /** A menu of its own, which opens beside the entry. */
  entries?: readonly MenuEntry[];
}

export interface MenuPanelProps {
  label: string;
  entries: readonly MenuEntry[];
  selected?: number;
  /** Popup menus, the menus of bars and those of fields have themes of their own. */
  look: 'popup' | 'menu' | 'dropdown';
  onPick(entry: MenuEntry): void;
  ref?: Ref<HTMLDivElement>;
}

/** A column of entries on a raised surface. */
export function MenuPanel({ label, entries, selected, look, onPick, ref }: MenuPanelProps) {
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
      data-look={look}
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
              <MenuPanel label={entry.label} entries={entry.entries} look={look} onPick={onPick} />
            </Popover>
          </SubmenuTrigger>
        ) : (
          item
        );
      })}
    </Menu>
  );
}
