import type { ReactNode } from 'react';
import './SampleHeading.css';

export interface SampleHeadingProps {
  title: string;
  children: ReactNode;
}

export const SampleHeading = ({ title, children }: SampleHeadingProps) => (
  <header className="sample-heading">
    <h3>{title}</h3>
    <p>{children}</p>
  </header>
);
