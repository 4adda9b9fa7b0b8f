import type { CSSProperties } from 'react';
import './LoadingAnimation.css';
import { type LoadingMotion, loadingMotions } from './loadingMotions';

export interface LoadingAnimationProps {
  motion: LoadingMotion;
  /** The plain circle has one of its own. */
  size?: number;
  /** CSS colours. */
  color?: string;
  /** Of the second dot, or of the circle's track. */
  secondColor?: string;
  /** Of the circle's line. */
  thickness?: number;
  /** Moves also for who wants little motion. */
  isEssential?: boolean;
}

/** What an app shows while it waits: to be looked at, as it says nothing to screen readers. */
export const LoadingAnimation = ({
  motion,
  size = 40,
  color = 'var(--primary)',
  secondColor = motion === 'default' ? 'var(--surface-variant)' : 'var(--tertiary)',
  thickness = 4,
  isEssential = false,
}: LoadingAnimationProps) => (
  <span
    aria-hidden="true"
    className="loading-animation"
    data-motion={motion}
    data-essential={isEssential || undefined}
    style={
      {
        fontSize: motion === 'default' ? 36 : size,
        '--first': color,
        '--second': secondColor,
        '--thickness': `${thickness}px`,
      } as CSSProperties
    }
  >
    {Array.from({ length: loadingMotions[motion] }, (_, index) => (
      <i key={index} style={{ '--nth': index } as CSSProperties} />
    ))}
  </span>
);
