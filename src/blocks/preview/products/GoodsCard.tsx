import type { CSSProperties, ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { BlockCard } from '../frame/BlockCard';
import './GoodsCard.css';
import { GoodsDetails, GoodsName, type GoodsProps } from './GoodsTexts';

export interface GoodsCardProps extends Required<GoodsProps> {
  block: Block;
  picture: ReactNode;
  /** Whether the texts stand on the card, too, instead of below it. */
  isBoxed?: boolean;
  /** The style of a boxed card. Other cards ignore it. */
  style?: CSSProperties;
  /** Content after the other texts, such as the price. */
  children?: ReactNode;
}

/** The picture and texts of a product or a store. The layout around the card sets its height. */
export function GoodsCard({ block, picture, isBoxed, style, children, ...goods }: GoodsCardProps) {
  const card = (
    <div className="goods-card" data-place={goods.place}>
      {isBoxed ? picture : <BlockCard block={block}>{picture}</BlockCard>}
      <div className="goods-card-texts">
        <GoodsName {...goods} />
        <GoodsDetails {...goods}>{children}</GoodsDetails>
      </div>
    </div>
  );
  return isBoxed ? (
    <BlockCard block={block} color="var(--card)" style={style}>
      {card}
    </BlockCard>
  ) : (
    card
  );
}
