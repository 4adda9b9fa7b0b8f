import { type ReactNode, type TransitionEvent, useEffect, useState } from 'react';
import './Reveal.css';

export interface RevealProps {
  isOpen: boolean;
  children: ReactNode;
}

const DURATION = 200;

/** What the owner has opened at the lower edge of the window would go unnoticed. */
function bringIntoView({ target, currentTarget: revealed }: TransitionEvent) {
  if (target !== revealed || !revealed.hasAttribute('data-open')) return;
  const opened = revealed.parentElement!;
  // Also in a window that hasn’t the focus itself.
  const hasFocus = opened.contains(opened.ownerDocument.activeElement);
  if (hasFocus) opened.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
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
