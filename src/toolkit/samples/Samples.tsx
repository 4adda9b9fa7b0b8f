import type { ReactNode } from 'react';
import './Samples.css';

/** Components beside each other, as they look with the theme around them. */
export const Samples = ({ children }: { children: ReactNode }) => <div className="samples">{children}</div>;
