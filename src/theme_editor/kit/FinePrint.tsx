import type { ReactNode } from 'react';
import './FinePrint.css';

/** What there is to know of the settings or colours above it. */
export const FinePrint = ({ children }: { children: ReactNode }) => <p className="fine-print">{children}</p>;

/** Below a setting that isn't saved with the theme. */
export const onlySeenHere = <FinePrint>Only seen here: your app doesn’t have this setting.</FinePrint>;
