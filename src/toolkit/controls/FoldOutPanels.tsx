import type { ReactNode } from 'react';
import './FoldOutPanels.css';

/** Groups `FoldOutTile`s on one raised surface. Open tiles move away from their neighbours. */
export const FoldOutPanels = ({ children }: { children: ReactNode }) => (
  <div className="fold-out-panels">{children}</div>
);
