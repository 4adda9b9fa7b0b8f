import { createContext, type ReactNode, useContext } from 'react';
import { Dialog } from 'react-aria-components';
import '../controls/Surface.css';
import { outOfReach } from '../navigation/StackedView';
import { useLook } from '../theme/useLook';
import './Dialog.css';
import { Scrim } from './Scrim';

const SampleContext = createContext(false);

export interface DialogFrameProps {
  /** What a screen reader calls it, where it isn't found by its heading. */
  label?: string;
  className?: string;
  children: ReactNode;
}

/** What all dialogs stand on. It lies over everything, or in a `DialogSample` where that stands. */
export function DialogFrame({ label, className = '', children }: DialogFrameProps) {
  const { material3 } = useLook();
  const look = { className: `surface dialog ${className}`, 'data-material': material3 ? 3 : 2 };
  if (useContext(SampleContext)) return <div {...look}>{children}</div>;
  return (
    <>
      <Scrim />
      <Dialog {...look} aria-label={label}>
        {children}
      </Dialog>
    </>
  );
}

/** Any dialog as a part of the page: to look at, and out of reach. */
export const DialogSample = ({ children }: { children: ReactNode }) => (
  <SampleContext value={true}>
    <div className="dialog-sample" {...outOfReach(true)}>
      {children}
    </div>
  </SampleContext>
);
