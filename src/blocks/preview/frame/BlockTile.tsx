import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { BlockCard } from './BlockCard';
import './BlockTile.css';
import { useEditableItem } from './useEditableItem';

export interface BlockTileProps {
  /** The block's child that the row shows. Rows of products, categories or posts have none. */
  item?: object;
  leading?: ReactNode;
  trailing?: ReactNode;
  title: ReactNode;
  /** The texts below the title. */
  children?: ReactNode;
}

/** A row in a list of items, with a thin line below. */
export const BlockTile = observer(function BlockTile({ item, leading, trailing, title, children }: BlockTileProps) {
  return (
    <div {...useEditableItem(item)} className="ink block-tile editable-item">
      {leading}
      <div className="block-tile-texts">
        <div dir="auto" className="block-tile-title">
          {title}
        </div>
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

export const TilePicture = ({ block, width = 56, children }: TilePictureProps) => (
  <BlockCard block={block} elevation={0} height={56} style={{ flex: 'none', width }}>
    {children}
  </BlockCard>
);
