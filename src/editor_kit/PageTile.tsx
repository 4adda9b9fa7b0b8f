import type { ReactNode } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Glyph } from '../catalogues/icons/glyph';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';
import { type RowAction, RowButton } from './RowButton';

export interface PageTileProps {
  label: string;
  icon?: Glyph;
  /** In place of an icon. */
  picture?: ReactNode;
  /** What is set there now. */
  value?: ReactNode;
  action?: RowAction;
  /** At the end of the row, in place of the arrow. */
  end?: Glyph;
  onPress: () => unknown;
}

/** A row that leads to a page. */
export const PageTile = ({
  label,
  icon,
  picture,
  value,
  action,
  end = editorIcon('chevron_right'),
  onPress,
}: PageTileProps) => (
  <ListTile
    leading={picture || (icon && <IconView icon={icon} />)}
    title={label}
    subtitle={value}
    trailing={
      <>
        <RowButton row={label} action={action} />
        <IconView icon={end} />
      </>
    }
    onPress={() => void onPress()}
  />
);
