import { type ReactNode, useRef } from 'react';
import '../controls/Surface.css';
import { useViews } from '../navigation/useViews';
import './BottomPanel.css';
import { Scrim } from './Scrim';
import { useDialog } from './useDialog';
import { useDragToDismiss } from './useDragToDismiss';

export interface BottomPanelProps {
  /** Only screen readers get this label. */
  label: string;
  children: ReactNode;
}

/** Open this panel with `useViews`. It grows with its content up to the height of the window, then scrolls. */
export function BottomPanel({ label, children }: BottomPanelProps) {
  const { close } = useViews();
  const panel = useRef<HTMLElement>(null);
  const dialog = useDialog(panel, label);
  const drag = useDragToDismiss(panel, 'bottom', close);
  return (
    <>
      <Scrim />
      <section {...dialog} className="surface bottom-panel" data-modal>
        <div className="bottom-panel-handle" {...drag} />
        <div className="bottom-panel-content">{children}</div>
      </section>
    </>
  );
}

export interface BottomPanelSampleProps {
  /** Uses the theme's colours for panels that cover a page. */
  isModal?: boolean;
  children: ReactNode;
}

/** Shows a bottom panel as part of the page, to preview how a theme changes it. */
export function BottomPanelSample({ isModal = false, children }: BottomPanelSampleProps) {
  return (
    <div className="surface bottom-panel" data-modal={isModal || undefined}>
      {children}
    </div>
  );
}
