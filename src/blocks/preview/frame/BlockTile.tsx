import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { BlockCard } from './BlockCard';
import './BlockTile.css';
import { useShownItem } from './useShownItem';

export interface BlockTileProps {
  /** What the row shows, where that is edited on its own. */
  item?: object;
  /** A picture or an icon. */
  leading?: ReactNode;
  trailing?: ReactNode;
  title: ReactNode;
  /** What stands below the title. */
  children?: ReactNode;
}

/** One row of a block of rows, with a hairline below. */
export const BlockTile = observer(function BlockTile({ item, leading, trailing, title, children }: BlockTileProps) {
  return (
    <div {...useShownItem(item)} className="ink block-tile shown-item">
      {leading}
      <div className="block-tile-texts">
        <div className="block-tile-title">{title}</div>
        {children}
      </div>
      {trailing}
    </div>
  );
});

interface TilePictureProps {
  block: Block;
  width?: number;
  children: ReactNode;
}

/** The small picture of a row. */
export const TilePicture = ({ block, width = 56, children }: TilePictureProps) => (
  <BlockCard block={block} elevation={0} height={56} style={{ flex: 'none', width }}>
    {children}
  </BlockCard>
);
