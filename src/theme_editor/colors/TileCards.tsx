import type { ReactNode } from 'react';
import './TileCards.css';

export const TileCards = ({ children }: { children: ReactNode }) => (
  <div className="tile-cards-room">
    <div className="tile-cards">{children}</div>
  </div>
);

export interface TileCardProps {
  /** The least height in pixels. Cards with long texts are higher. */
  height: number;
  /** How the tiles of a card share its height, such as `3fr 2fr`. */
  rows?: string;
  isRaised?: boolean;
  children: ReactNode;
}

export const TileCard = ({ height, rows, isRaised, children }: TileCardProps) => (
  <div
    className="surface tile-card"
    data-raised={isRaised || undefined}
    style={{ minHeight: height, gridTemplateRows: rows }}
  >
    {children}
  </div>
);
