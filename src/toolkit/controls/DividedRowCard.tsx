import type { ReactNode } from 'react';
import './DividedRowCard.css';

export interface DividedRowCardProps {
  color?: string;
  children: ReactNode;
}

/** A flat card for one row of a list, with a thin line below it. */
export function DividedRowCard({ color, children }: DividedRowCardProps) {
  return (
    <div className="divided-row-card" style={{ background: color }}>
      {children}
    </div>
  );
}
