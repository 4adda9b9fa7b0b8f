import type { ReactNode } from 'react';
import './SampleHeading.css';

export interface SampleHeadingProps {
  title: string;
  children: ReactNode;
}

/** Names a component and says what it is for, above its sample on a page that shows many. */
export const SampleHeading = ({ title, children }: SampleHeadingProps) => (
  <header className="sample-heading">
    <h3>{title}</h3>
    <p>{children}</p>
  </header>
);
