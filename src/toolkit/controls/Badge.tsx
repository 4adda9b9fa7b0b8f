import type { ReactNode } from 'react';
import './Badge.css';

/** A count or a word in a small pill; nothing in it makes it a dot. */
export function Badge({ children }: { children?: ReactNode }) {
  return <span className="badge">{children}</span>;
}
