import type { ReactNode } from 'react';
import { Chip } from '../../controls/Chip';
import '../Samples.css';
import './OverContent.css';

interface OverContentProps {
  /** What lies behind the bar, beside a chip. */
  behind: ReactNode;
  at?: 'top' | 'middle';
  children: ReactNode;
}

/** A bar over other things, which show how translucent it is. */
export const OverContent = ({ behind, at = 'middle', children }: OverContentProps) => (
  <div className="over-content" data-at={at}>
    <div className="samples behind-bar" inert>
      {behind}
      <Chip hasCheckMark isSelected>
        Chip check
      </Chip>
    </div>
    {children}
  </div>
);
