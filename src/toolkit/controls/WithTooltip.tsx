import type { ReactNode } from 'react';
import { Button } from 'react-aria-components';
import './WithTooltip.css';
import { Tooltip } from './Tooltip';

export interface WithTooltipProps {
  text: string;
  children: ReactNode;
}

/** Adds a tooltip to content that isn't a control. It also opens on a tap and on keyboard focus. */
export const WithTooltip = ({ text, children }: WithTooltipProps) => (
  <Tooltip text={text} opensOnTap>
    <Button aria-label={typeof children === 'string' ? undefined : text} className="touch-target with-tooltip">
      {children}
    </Button>
  </Tooltip>
);
