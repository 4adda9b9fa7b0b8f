import { type ReactNode, type TransitionEvent, useEffect, useState } from 'react';
import './Reveal.css';

export interface RevealProps {
  isOpen: boolean;
  children: ReactNode;
}

const DURATION = 200;

/** Scrolls to content that opened below the visible part of the page, where the owner would miss it. */
function scrollToOpened({ target, currentTarget: revealed }: TransitionEvent) {
  if (target !== revealed || !revealed.hasAttribute('data-open')) return;
  const opened = revealed.parentElement!;
  // `activeElement` works even when the window itself isn't focused, unlike `:focus-within`.
  const hasFocus = opened.contains(opened.ownerDocument.activeElement);
  if (hasFocus) opened.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
}

/** Animates its content open and closed. Closed content isn't rendered. */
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
      onTransitionEnd={scrollToOpened}
      style={{ transitionDuration: `${DURATION}ms` }}
    >
      {isBuilt && <div className="reveal-content">{children}</div>}
    </div>
  );
}
