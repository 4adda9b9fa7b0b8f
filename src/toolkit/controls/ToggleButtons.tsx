import type { ReactNode } from 'react';
import { ToggleButton as Toggle, type ToggleButtonProps as ToggleProps } from 'react-aria-components';
import './joinedButtons.css';
import { Tooltip } from './Tooltip';
import './ToggleButtons.css';

export interface ToggleButtonsProps {
  label: string;
  children: ReactNode;
}

/** Frames several `ToggleButton`s, each with its own state. `SegmentedButton` has one state for all its segments. */
export function ToggleButtons({ label, children }: ToggleButtonsProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset can't be laid out in a row everywhere
    <div role="group" aria-label={label} className="joined-buttons toggle-buttons">
      {children}
    </div>
  );
}

export interface ToggleButtonProps extends Omit<ToggleProps, 'children' | 'className'> {
  children: ReactNode;
  /** Names a button that only shows an icon, also for screen readers. */
  tooltip?: string;
}

export function ToggleButton({ tooltip, ...toggle }: ToggleButtonProps) {
  const button = <Toggle aria-label={tooltip} {...toggle} className="ink touch-target toggle-button" />;
  return tooltip ? <Tooltip text={tooltip}>{button}</Tooltip> : button;
}
