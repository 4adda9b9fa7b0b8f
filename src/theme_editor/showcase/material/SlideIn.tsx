import type { ReactNode } from 'react';
import './SlideIn.css';

interface SlideInProps {
  edge: 'start' | 'bottom';
  isShown: boolean;
  children: ReactNode;
}

/** Slides a bar in at an edge of the screen after another bar has left, or out again. */
export const SlideIn = ({ edge, isShown, children }: SlideInProps) => (
  <div className="slide-in slide-in-bar" data-edge={edge} data-shown={isShown || undefined}>
    <div>{children}</div>
  </div>
);
