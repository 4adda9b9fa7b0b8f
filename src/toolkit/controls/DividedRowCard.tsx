import type { ReactNode } from 'react';
import './DividedRowCard.css';

export interface DividedRowCardProps {
  /** A CSS colour; the theme's cards have their own. */
  color?: string;
  children: ReactNode;
}

/** A flat card for one row of a list, with a hairline below. */
export function DividedRowCard({ color, children }: DividedRowCardProps) {
  return (
    <div className="divided-row-card" style={{ background: color }}>
      {children}
    </div>
  );
}
