import { type ReactNode, useRef } from 'react';
import '../controls/Surface.css';
import { useViews } from '../navigation/useViews';
import { Scrim } from './Scrim';
import './SideDrawer.css';
import { useDialog } from './useDialog';
import { useDragToDismiss } from './useDragToDismiss';

export interface SideDrawerProps {
  /** Only screen readers get this label. */
  label: string;
  side?: 'start' | 'end';
  children: ReactNode;
}

/** Open this drawer with `useViews`. A `Page` opens the one in its `drawer` prop by itself. */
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

/** Shows a drawer as part of the page, to preview how a theme changes it. */
export function DrawerSample({ children }: { children: ReactNode }) {
  return <div className="surface drawer">{children}</div>;
}
