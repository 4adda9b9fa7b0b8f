import type { ReactNode } from 'react';
import './Badge.css';

export interface BadgeProps {
  /** Numbers above 999 are shown as “999+”. Without a text, the badge is a dot. */
  text?: string | number;
  isShown?: boolean;
  /** The content that the badge is attached to, usually an icon. */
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
