import type { CSSProperties } from 'react';
import './ProgressCircle.css';
import { progressProps } from './progressProps';

export interface ProgressCircleProps {
  label?: string;
  /** Progress from 0 to 1; leave it out while it is unknown. */
  value?: number;
  size?: number;
  thickness?: number;
  color?: string;
}

export function ProgressCircle({ label = 'Loading', value, size = 36, thickness = 4, color }: ProgressCircleProps) {
  return (
    <div
      {...progressProps(label, value)}
      className="progress-circle"
      data-unknown={value === undefined || undefined}
      style={{ width: size, height: size, '--share': value ?? 0.25 } as CSSProperties}
    >
      <svg viewBox={`0 0 ${size} ${size}`} style={{ strokeWidth: thickness, stroke: color }}>
        <circle cx="50%" cy="50%" r={(size - thickness) / 2} pathLength={1} />
      </svg>
    </div>
  );
}
