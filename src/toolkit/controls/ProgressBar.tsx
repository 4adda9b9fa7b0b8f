import { ProgressBar as AriaProgressBar } from 'react-aria-components';
import './ProgressBar.css';

export interface ProgressBarProps {
  label?: string;
  /** From 0 to 1; runs along while it isn't known. */
  value?: number;
}

export function ProgressBar({ label = 'Loading', value }: ProgressBarProps) {
  return (
    <AriaProgressBar
      aria-label={label}
      value={value}
      maxValue={1}
      isIndeterminate={value === undefined}
      className="progress-bar"
    >
      <div
        className="progress-bar-indicator"
        data-unknown={value === undefined || undefined}
        style={{ width: value === undefined ? undefined : `${value * 100}%` }}
      />
    </AriaProgressBar>
  );
}
