import type { ReactNode } from 'react';
import './SurfaceSamples.css';

/** Surfaces below each other, with room for their shadows. */
export const SurfaceSamples = ({ children }: { children: ReactNode }) => (
  <div className="surface-samples">{children}</div>
);

/** Says in the middle of a surface how it is made. */
export const SurfaceLabel = ({ children }: { children: ReactNode }) => <div className="surface-label">{children}</div>;
