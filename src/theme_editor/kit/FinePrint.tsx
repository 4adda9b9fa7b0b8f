import type { ReactNode } from 'react';
import './FinePrint.css';

export const FinePrint = ({ children }: { children: ReactNode }) => <p className="fine-print">{children}</p>;

/** Says that the settings above change only the preview, because a saved design has no place for them. */
export const OnlySeenHere = ({ settings = 1 }: { settings?: number }) => (
  <FinePrint>
    Only seen here: your app doesn’t have {settings === 1 ? 'this setting' : `the last ${settings} settings`}.
  </FinePrint>
);
