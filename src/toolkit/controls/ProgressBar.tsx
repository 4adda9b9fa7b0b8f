import './ProgressBar.css';
import { progressProps } from './progressProps';

export interface ProgressBarProps {
  label?: string;
  /** Progress from 0 to 1; leave it out while it is unknown. */
  value?: number;
}

export function ProgressBar({ label = 'Loading', value }: ProgressBarProps) {
  return (
    <div {...progressProps(label, value)} className="progress-bar">
      <div
        className="progress-bar-indicator"
        data-unknown={value === undefined || undefined}
        style={{ width: value === undefined ? undefined : `${value * 100}%` }}
      />
    </div>
  );
}
