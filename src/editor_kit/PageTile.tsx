import type { ReactNode } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Glyph } from '../catalogues/icons/glyph';
import { Button } from '../toolkit/controls/Button';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';

/** Takes away what is set. */
export interface Unset {
  label?: string;
  do: () => void;
}

export interface PageTileProps {
  label: string;
  icon?: Glyph;
  /** In place of an icon. */
  picture?: ReactNode;
  /** What is set there now. */
  value?: ReactNode;
  /** Given while there is something to take away. */
  unset?: Unset;
  onPress: () => unknown;
}

/** A row that leads to a page. */
export const PageTile = ({ label, icon, picture, value, unset, onPress }: PageTileProps) => (
  <ListTile
    leading={picture ?? (icon && <IconView icon={icon} />)}
    title={label}
    subtitle={value}
    trailing={
      <>
        {unset && (
          <Button kind="text" aria-label={`${unset.label ?? 'Unset'} ${label}`} onPress={unset.do}>
            {unset.label ?? 'Unset'}
          </Button>
        )}
        <IconView icon={editorIcon('chevron_right')} />
      </>
    }
    onPress={() => void onPress()}
  />
);
