import type { ReactNode } from 'react';
import './ColorCards.css';

/** Cards of colours side by side, as many as there is room for. */
export const ColorCards = ({ children }: { children: ReactNode }) => (
  <div className="color-cards-room">
    <div className="color-cards">{children}</div>
  </div>
);

export interface ColorCardProps {
  height: number;
  /** How the tiles share the height, as in `3fr 2fr`. */
  rows?: string;
  isRaised?: boolean;
  children: ReactNode;
}

export const ColorCard = ({ height, rows, isRaised, children }: ColorCardProps) => (
  <div className="surface color-card" data-raised={isRaised || undefined} style={{ height, gridTemplateRows: rows }}>
    {children}
  </div>
);
