import type { ReactNode } from 'react';
import './BottomAction.css';

/** The one button that stays at the lower edge of a page. */
export const BottomAction = ({ children }: { children: ReactNode }) => <div className="bottom-action">{children}</div>;
