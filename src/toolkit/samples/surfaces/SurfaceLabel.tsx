import type { ReactNode } from 'react';
import './SurfaceLabel.css';

/** Says in the middle of a surface how it is made. */
export const SurfaceLabel = ({ children }: { children: ReactNode }) => <div className="surface-label">{children}</div>;
