import type { ReactNode } from 'react';
import './ColorHint.css';

/** What can be done with the colours above. */
export const ColorHint = ({ children }: { children: ReactNode }) => <p className="color-hint">{children}</p>;
