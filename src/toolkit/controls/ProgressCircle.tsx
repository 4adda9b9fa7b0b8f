import type { CSSProperties } from 'react';
import { ProgressBar as AriaProgressBar } from 'react-aria-components';
import './ProgressCircle.css';

export interface ProgressCircleProps {
  label?: string;
  /** From 0 to 1; turns round while it isn't known. */
  value?: number;
  size?: number;
  thickness?: number;
  color?: string;
}

export function ProgressCircle({ label = 'Loading', value, size = 36, thickness = 4, color }: ProgressCircleProps) {
  const isUnknown = value === undefined;
  return (
    <AriaProgressBar
      aria-label={label}
      value={value}
      maxValue={1}
      isIndeterminate={isUnknown}
      className="progress-circle"
      data-unknown={isUnknown || undefined}
      style={{ width: size, height: size, '--share': value ?? 0.25 } as CSSProperties}
    >
      <svg viewBox={`0 0 ${size} ${size}`} style={{ strokeWidth: thickness, stroke: color }}>
        <circle cx="50%" cy="50%" r={(size - thickness) / 2} pathLength={1} />
      </svg>
    </AriaProgressBar>
  );
}
