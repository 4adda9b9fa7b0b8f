import type { ReactNode } from 'react';
import { Chip } from '../../controls/Chip';
import '../Samples.css';
import './OverContent.css';

interface OverContentProps {
  /** Content behind the bar, followed by a chip. */
  behind: ReactNode;
  at?: 'top' | 'middle';
  children: ReactNode;
}

/** Shows a bar over other content, so that one sees how translucent the bar is. */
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
