import { type ReactNode, useRef } from 'react';
import '../controls/Surface.css';
import { useViews } from '../navigation/useViews';
import './BottomPanel.css';
import { Scrim } from './Scrim';
import { useDialog } from './useDialog';
import { useDragToDismiss } from './useDragToDismiss';

export interface BottomPanelProps {
  /** What a screen reader calls it. */
  label: string;
  children: ReactNode;
}

/** To be opened with `useViews`. It is as high as its content, which scrolls where the window is lower. */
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

export interface PanelAtBottomProps {
  /** With the look of a panel that covers a page. */
  isModal?: boolean;
  children: ReactNode;
}

/** A panel that is a part of its page: at its lower edge, as its `bottomBar`, or as a sample. */
export function PanelAtBottom({ isModal = false, children }: PanelAtBottomProps) {
  return (
    <div className="surface bottom-panel" data-modal={isModal || undefined}>
      {children}
    </div>
  );
}
