import type { ReactNode } from 'react';
import './SurfaceLabel.css';

export const SurfaceLabel = ({ children }: { children: ReactNode }) => <div className="surface-label">{children}</div>;
