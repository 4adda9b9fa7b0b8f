import { type ComponentProps, createContext, type ReactNode, useContext, useRef } from 'react';
import '../controls/Surface.css';
import { outOfReach } from '../navigation/StackedView';
import { useLook } from '../theme/useLook';
import './Dialog.css';
import { Scrim } from './Scrim';
import { ToastRow } from './ToastRow';
import { useDialog } from './useDialog';

const SampleContext = createContext(false);

export interface DialogFrameProps {
  /** Only screen readers get this label. */
  label: string;
  className?: string;
  children: ReactNode;
}

/**
 * The common frame of all dialogs. It covers the application, except in a `DialogSample`, where it is part of the page.
 */
export function DialogFrame({ label, className = '', children }: DialogFrameProps) {
  const { material3 } = useLook();
  const look = { className: `surface dialog ${className}`, 'data-material': material3 ? 3 : 2 };
  if (useContext(SampleContext)) return <div {...look}>{children}</div>;
  return (
    <div className="dialog-place">
      <Scrim />
      <OpenDialog {...look} label={label}>
        {children}
      </OpenDialog>
      <ToastRow isInDialog />
    </div>
  );
}

function OpenDialog({ label, ...section }: ComponentProps<'section'> & { label: string }) {
  const dialog = useDialog(useRef<HTMLElement>(null), label);
  return <section {...dialog} {...section} />;
}

/** Shows any dialog as part of the page. It can't be used, only looked at. */
export const DialogSample = ({ children }: { children: ReactNode }) => (
  <SampleContext value={true}>
    <div className="dialog-sample" {...outOfReach(true)}>
      {children}
    </div>
  </SampleContext>
);
