import type { ReactNode } from 'react';
import './Column.css';

/** Keeps forms and articles at a width that reads well, in the middle of a wide window. */
export const Column = ({ children }: { children: ReactNode }) => <div className="column">{children}</div>;
