import type { ReactNode } from 'react';
import { Button } from 'react-aria-components';
import './Hinted.css';
import { Tooltip } from './Tooltip';

export interface HintedProps {
  hint: string;
  /** A text, an icon, a picture. */
  children: ReactNode;
}

/** Gives a tooltip to what does nothing when it is pressed. The keyboard reaches it, too. */
export const Hinted = ({ hint, children }: HintedProps) => (
  <Tooltip text={hint} opensOnTap>
    <Button aria-label={typeof children === 'string' ? undefined : hint} className="touch-target hinted">
      {children}
    </Button>
  </Tooltip>
);
