import type { ReactNode } from 'react';
import './Samples.css';

interface SamplesProps {
  gap?: string;
  children: ReactNode;
}

/** Components beside each other, as they look with the theme around them. */
export const Samples = ({ gap, children }: SamplesProps) => (
  <div className="samples" style={{ gap }}>
    {children}
  </div>
);

/** Below each other, each as wide as there is room. */
export const SampleColumn = ({ gap, children }: SamplesProps) => (
  <div className="sample-column" style={{ gap }}>
    {children}
  </div>
);

/** Bars below each other, in the middle of a page: they leave no room for the status line or a phone's lower bar. */
export const BarSamples = ({ children }: { children: ReactNode }) => (
  <div className="sample-column bar-samples">{children}</div>
);

export interface WithHeading {
  /** Whether a sample says its name and what is worth knowing of it. */
  showHeading?: boolean;
}
