import { BlockTile, TilePicture } from '../frame/BlockTile';
import type { GoodsCardProps } from './GoodsCard';
import { GoodsDetails, GoodsName } from './GoodsTexts';

/** A product or a store as a row, with a small picture. */
export const GoodsTile = ({
  block,
  picture,
  children,
  ...goods
}: Omit<GoodsCardProps, 'isBoxed' | 'style' | 'longest'>) => (
  <BlockTile leading={<TilePicture block={block}>{picture}</TilePicture>} title={<GoodsName {...goods} />}>
    <GoodsDetails {...goods}>{children}</GoodsDetails>
  </BlockTile>
);
