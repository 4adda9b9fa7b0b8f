import { type ReactNode, type TransitionEvent, useEffect, useState } from 'react';
import './Reveal.css';

export interface RevealProps {
  isOpen: boolean;
  children: ReactNode;
}

const DURATION = 200;

/** What the owner has opened at the lower edge of the window would go unnoticed. */
function bringIntoView({ target, currentTarget: revealed }: TransitionEvent) {
  const opened = revealed.parentElement!;
  if (target === revealed && revealed.hasAttribute('data-open') && opened.matches(':focus-within')) {
    opened.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }
}

/** Lets its content grow out of nothing and shrink back. What is closed isn't built. */
export function Reveal({ isOpen, children }: RevealProps) {
  const [isBuilt, setBuilt] = useState(isOpen);
  if (isOpen && !isBuilt) setBuilt(true);
  useEffect(() => {
    if (isOpen) return;
    const shrinking = setTimeout(() => setBuilt(false), DURATION);
    return () => clearTimeout(shrinking);
  }, [isOpen]);
  return (
    <div
      className="reveal"
      data-open={isOpen || undefined}
      inert={!isOpen}
      onTransitionEnd={bringIntoView}
      style={{ transitionDuration: `${DURATION}ms` }}
    >
      {isBuilt && <div className="reveal-content">{children}</div>}
    </div>
  );
}
