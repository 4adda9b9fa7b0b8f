import type { ReactNode } from 'react';
import './Samples.css';

interface SamplesProps {
  gap?: string;
  children: ReactNode;
}

/** Sample components in a row that wraps. */
export const Samples = ({ gap, children }: SamplesProps) => (
  <div className="samples" style={{ gap }}>
    {children}
  </div>
);

export const SampleColumn = ({ gap, children }: SamplesProps) => (
  <div className="sample-column" style={{ gap }}>
    {children}
  </div>
);

/** Sample bars in the middle of a page, without the space that real bars leave at the edges of a phone. */
export const BarSamples = ({ children }: { children: ReactNode }) => (
  <div className="sample-column bar-samples">{children}</div>
);

export interface WithHeading {
  /** Shows the component's name and a note about it above the sample. */
  showHeading?: boolean;
}
