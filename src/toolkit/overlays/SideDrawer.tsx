import { type ReactNode, useRef } from 'react';
import { Dialog, useLocale } from 'react-aria-components';
import '../controls/Surface.css';
import { usePages } from '../navigation/usePages';
import { Scrim } from './Scrim';
import './SideDrawer.css';
import { useDragAway } from './useDragAway';

export interface SideDrawerProps {
  /** What a screen reader calls it. */
  label: string;
  side?: 'start' | 'end';
  children: ReactNode;
}

/** To be opened with `usePages`; a page opens its own one by itself. */
export function SideDrawer({ label, side = 'start', children }: SideDrawerProps) {
  const { close } = usePages();
  const { direction } = useLocale();
  const drawer = useRef<HTMLElement>(null);
  const edge = (side === 'start') === (direction === 'ltr') ? 'left' : 'right';
  const drag = useDragAway(drawer, edge, close);
  return (
    <>
      <Scrim />
      <Dialog ref={drawer} aria-label={label} className="surface drawer" data-side={side}>
        <div className="drawer-content" {...drag}>
          {children}
        </div>
      </Dialog>
    </>
  );
}
