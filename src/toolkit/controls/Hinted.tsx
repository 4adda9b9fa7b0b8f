import type { ReactNode } from 'react';
import { Button } from 'react-aria-components';
import './Hinted.css';
import { Tooltip } from './Tooltip';

export interface HintedProps {
  hint: string;
  children: ReactNode;
}

/** Adds a tooltip to content that isn't a control. It also opens on a tap and on keyboard focus. */
export const Hinted = ({ hint, children }: HintedProps) => (
  <Tooltip text={hint} opensOnTap>
    <Button aria-label={typeof children === 'string' ? undefined : hint} className="touch-target hinted">
      {children}
    </Button>
  </Tooltip>
);
