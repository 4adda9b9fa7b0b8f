import { type ReactNode, useState } from 'react';
import './Reveal.css';

export interface RevealProps {
  isOpen: boolean;
  children: ReactNode;
}

/** Lets its content grow out of nothing and shrink back. What is closed isn't built. */
export function Reveal({ isOpen, children }: RevealProps) {
  const [isBuilt, setBuilt] = useState(isOpen);
  if (isOpen && !isBuilt) setBuilt(true);
  return (
    <div
      className="reveal"
      data-open={isOpen || undefined}
      inert={!isOpen}
      onTransitionEnd={({ target, currentTarget }) => {
        if (target === currentTarget && !isOpen) setBuilt(false);
      }}
    >
      {isBuilt && <div className="reveal-content">{children}</div>}
    </div>
  );
}
