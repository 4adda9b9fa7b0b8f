import { type ReactNode, useRef } from 'react';
import '../controls/Surface.css';
import { useViews } from '../navigation/useViews';
import { Scrim } from './Scrim';
import './SideDrawer.css';
import { useDialog } from './useDialog';
import { useDragToDismiss } from './useDragToDismiss';

export interface SideDrawerProps {
  /** What a screen reader calls it. */
  label: string;
  side?: 'start' | 'end';
  children: ReactNode;
}

/** To be opened with `useViews`; a page opens the one it was given by itself. */
export function SideDrawer({ label, side = 'start', children }: SideDrawerProps) {
  const { close } = useViews();
  const drawer = useRef<HTMLElement>(null);
  const dialog = useDialog(drawer, label);
  const drag = useDragToDismiss(drawer, side, close);
  return (
    <>
      <Scrim />
      <section {...dialog} className="surface drawer" data-side={side}>
        <div className="drawer-content" {...drag}>
          {children}
        </div>
      </section>
    </>
  );
}

/** How a drawer looks, as a part of a page. */
export function DrawerSample({ children }: { children: ReactNode }) {
  return <div className="surface drawer">{children}</div>;
}
