import type { ReactNode } from 'react';
import './FinePrint.css';

/** What there is to know of the settings or colours above it. */
export const FinePrint = ({ children }: { children: ReactNode }) => <p className="fine-print">{children}</p>;

/** Below settings that aren't saved with the theme. */
export const OnlySeenHere = ({ settings = 1 }: { settings?: number }) => (
  <FinePrint>
    Only seen here: your app doesn’t have {settings === 1 ? 'this setting' : `the last ${settings} settings`}.
  </FinePrint>
);
