import type { ReactNode } from 'react';
import './SlideIn.css';

interface SlideInProps {
  edge: 'start' | 'bottom';
  isShown: boolean;
  /** A bar. */
  children: ReactNode;
}

/** Brings a bar in at its edge of the screen when another has made way for it, and lets it go in the same manner. */
export const SlideIn = ({ edge, isShown, children }: SlideInProps) => (
  <div className="slide-in slide-in-bar" data-edge={edge} data-shown={isShown || undefined}>
    <div>{children}</div>
  </div>
);
