import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useRef, type WheelEvent } from 'react';
import { useMediaQuery } from '../../toolkit/layouts/useMediaQuery';
import { useEditorSettings } from '../kit/useEditorSettings';
import { dragPanel, panelBelow } from './dragPanel';
import { floatHeader, measureHeader } from './floatHeader';
import './PanelRoom.css';

export interface PanelRoomProps {
  /** Frosted: what is scrolled shows through it. */
  header?: ReactNode;
  /** Below it, and only there at the top of a panel. */
  lower?: ReactNode;
  /** Panels that scroll, each by itself. */
  children: ReactNode;
}

/** Holds panels, and over them a header that makes room for them in a window that isn't high. */
export const PanelRoom = observer(function PanelRoom({ header, lower, children }: PanelRoomProps) {
  const room = useRef<HTMLDivElement>(null);
  const { viewIndex, sideViewIndex, compactMode } = useEditorSettings();
  const isPinned = useMediaQuery('(height >= 1090px)');
  const hasHeader = Boolean(header);

  // biome-ignore lint/correctness/useExhaustiveDependencies: with another panel the header comes back
  useLayoutEffect(() => {
    if (hasHeader) return floatHeader(room.current!, isPinned);
    // What a header that was there has said of itself.
    room.current!.removeAttribute('style');
  }, [hasHeader, isPinned, viewIndex, sideViewIndex]);

  return (
    <div ref={room} className="panel-room" data-compact={compactMode || undefined}>
      {hasHeader && (
        <div ref={measureHeader} className="panel-room-header" onPointerDownCapture={dragPanel} onWheel={turnStrip}>
          <div className="panel-room-frosted">{header}</div>
          {lower && <div className="panel-room-lower">{lower}</div>}
        </div>
      )}
      <div className="panel-room-panels">{children}</div>
    </div>
  );
});

/** Most mice have a wheel for one direction only. Where no strip is, it moves the panel. */
function turnStrip({ currentTarget, target, clientX, deltaX, deltaY }: WheelEvent) {
  const strip = (target as Element).closest('[role=tablist], [role=toolbar]');
  if (!strip) panelBelow(currentTarget, clientX)?.scrollBy({ top: deltaY });
  else if (deltaX === 0) strip.scrollBy({ left: deltaY });
}
