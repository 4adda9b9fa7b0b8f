import { BlockCard } from '../frame/BlockCard';
import { BlockTile } from '../frame/BlockTile';
import type { GoodsCardProps } from './GoodsCard';
import { GoodsDetails, GoodsName } from './GoodsTexts';

/** A product or a store as a row, with a small picture. */
export const GoodsTile = ({ block, picture, children, ...goods }: Omit<GoodsCardProps, 'isBoxed' | 'style'>) => (
  <BlockTile
    leading={
      <BlockCard block={block} elevation={0} height={56} style={{ flex: 'none', width: 56 }}>
        {picture}
      </BlockCard>
    }
    title={<GoodsName {...goods} />}
  >
    <GoodsDetails {...goods}>{children}</GoodsDetails>
  </BlockTile>
);
