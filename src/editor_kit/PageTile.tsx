import type { ReactNode } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Glyph } from '../catalogues/icons/glyph';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';
import { type RowAction, RowButton } from './RowButton';

export interface PageTileProps {
  label: string;
  icon?: Glyph;
  /** A picture in place of the icon. */
  picture?: ReactNode;
  /** The current setting, shown below the label. */
  value?: ReactNode;
  action?: RowAction;
  /** The icon at the end of the row, by default an arrow. */
  end?: Glyph;
  onPress: () => unknown;
}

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
