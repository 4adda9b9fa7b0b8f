import { type ReactNode, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import { ListTile, type ListTileProps } from './ListTile';
import { Reveal } from './Reveal';
import './FoldOutTile.css';

export interface FoldOutTileProps
  extends Pick<ListTileProps, 'leading' | 'title' | 'subtitle' | 'trailing' | 'isDense' | 'isDisabled' | 'style'> {
  /** Leave out `isOpen` for a tile that starts closed and keeps its own state. */
  isOpen?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** The side that shows the arrow, unless the tile has its own content on that side. */
  arrow?: 'leading' | 'trailing';
  /** This icon is turned upside down while the tile is open. */
  arrowIcon?: Glyph;
  children: ReactNode;
}

export function FoldOutTile({
  isOpen,
  onOpenChange,
  arrow = 'trailing',
  arrowIcon = editorIcon('keyboard_arrow_down'),
  children,
  ...tile
}: FoldOutTileProps) {
  const [wasOpened, setOpened] = useState(false);
  const isUnfolded = isOpen ?? wasOpened;
  const toggle = () => {
    setOpened(!isUnfolded);
    onOpenChange?.(!isUnfolded);
  };
  const turningArrow = (
    <span className="fold-out-arrow" data-open={isUnfolded || undefined}>
      <IconView icon={arrowIcon} />
    </span>
  );
  return (
    <div>
      <ListTile {...{ [arrow]: turningArrow, ...tile }} aria-expanded={isUnfolded} onPress={toggle} />
      <Reveal isOpen={isUnfolded}>{children}</Reveal>
    </div>
  );
}
