import type { ReactNode } from 'react';
import './FoldOutPanels.css';

/** `FoldOutTile`s on one raised sheet. Those that are open part from their neighbours. */
export const FoldOutPanels = ({ children }: { children: ReactNode }) => (
  <div className="fold-out-panels">{children}</div>
);
