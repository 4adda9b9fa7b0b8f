import type { ReactNode } from 'react';
import './Badge.css';

export interface BadgeProps {
  /** None gives a dot. */
  text?: string | number;
  isShown?: boolean;
  /** What it marks: an icon, as a rule. */
  children: ReactNode;
}

export function Badge({ text, isShown = true, children }: BadgeProps) {
  return (
    <span className="badge">
      {children}
      {isShown && <span className={text === undefined ? 'badge-mark badge-dot' : 'badge-mark'}>{text}</span>}
    </span>
  );
}
