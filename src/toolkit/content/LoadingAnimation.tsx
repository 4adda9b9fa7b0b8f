import type { CSSProperties } from 'react';
import './LoadingAnimation.css';
import { type LoadingMotion, loadingMotions } from './loadingMotions';

export interface LoadingAnimationProps {
  motion: LoadingMotion;
  /** In pixels. The `default` circle ignores this size and is always 36 pixels wide. */
  size?: number;
  color?: string;
  /** Colour of the second dot, or of the `default` circle's track. */
  secondColor?: string;
  /** Line width of the `default` circle, in pixels. */
  thickness?: number;
  /** Keeps the animation running for people who prefer reduced motion. */
  isEssential?: boolean;
}

/** The animation is hidden from screen readers; `ProgressCircle` announces that something is loading. */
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
