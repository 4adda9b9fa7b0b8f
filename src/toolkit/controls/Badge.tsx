import type { ReactNode } from 'react';
import './Badge.css';

export interface BadgeProps {
  /** A number is a count, which ends at 999+. None gives a dot. */
  text?: string | number;
  isShown?: boolean;
  /** What it marks: an icon, as a rule. */
  children: ReactNode;
}

const MAX = 999;
const shorten = (text?: string | number) => (typeof text === 'number' && text > MAX ? `${MAX}+` : text);

export function Badge({ text, isShown = true, children }: BadgeProps) {
  return (
    <span className="badge">
      {children}
      {isShown && <span className={text === undefined ? 'badge-mark badge-dot' : 'badge-mark'}>{shorten(text)}</span>}
    </span>
  );
}
