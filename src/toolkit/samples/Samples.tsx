import type { ReactNode } from 'react';
import './Samples.css';

/** Components beside each other, as they look with the theme around them. */
export const Samples = ({ gap, children }: { gap?: string; children: ReactNode }) => (
  <div className="samples" style={{ gap }}>
    {children}
  </div>
);

/** Bars below each other, in the middle of a page: they leave no room for the status line or a phone's lower bar. */
export const BarSamples = ({ children }: { children: ReactNode }) => <div className="bar-samples">{children}</div>;

export interface WithHeading {
  /** Whether a sample says its name and what is worth knowing of it. */
  showHeading?: boolean;
}
