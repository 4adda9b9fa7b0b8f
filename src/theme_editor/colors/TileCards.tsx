import type { ReactNode } from 'react';
import './TileCards.css';

/** Cards of colours side by side, as many as there is room for. */
export const TileCards = ({ children }: { children: ReactNode }) => (
  <div className="tile-cards-room">
    <div className="tile-cards">{children}</div>
  </div>
);

export interface TileCardProps {
  /** More where the texts need it. */
  height: number;
  /** How the tiles share the height, as in `3fr 2fr`. */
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
