import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useRef, type WheelEvent } from 'react';
import { useMediaQuery } from '../../toolkit/layouts/useMediaQuery';
import { useEditorSettings } from '../kit/useEditorSettings';
import { dragPanel, panelBelow } from './dragPanel';
import { floatHeader, measureHeader } from './floatHeader';
import './PanelArea.css';

export interface PanelAreaProps {
  /** The upper part of the header. It blurs the panels that are scrolled below it. */
  header?: ReactNode;
  /** The lower part of the header. It is visible only at the top of a panel. */
  lowerHeader?: ReactNode;
  /** The panels. Each of them scrolls by itself. */
  children: ReactNode;
}

/** Holds panels with a header above them. In low windows the header moves out of the way while a panel is scrolled. */
export const PanelArea = observer(function PanelArea({ header, lowerHeader, children }: PanelAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  const { viewIndex, sideViewIndex, compactMode } = useEditorSettings();
  const isPinned = useMediaQuery('(height >= 1090px)');
  const hasHeader = Boolean(header);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header reappears when another panel is chosen
  useLayoutEffect(() => {
    if (hasHeader) return floatHeader(area.current!, isPinned);
    // Removes the CSS properties that the previous header has set.
    area.current!.removeAttribute('style');
  }, [hasHeader, isPinned, viewIndex, sideViewIndex]);

  return (
    <div ref={area} className="panel-area" data-compact={compactMode || undefined}>
      {hasHeader && (
        <div ref={measureHeader} className="panel-area-header" onPointerDownCapture={dragPanel} onWheel={turnStrip}>
          <div className="panel-area-frosted">{header}</div>
          {lowerHeader && <div className="panel-area-lower-header">{lowerHeader}</div>}
        </div>
      )}
      <div className="panel-area-panels">{children}</div>
    </div>
  );
});

/**
 * Lets a vertical mouse wheel scroll the header's strips sideways. Elsewhere on the header it scrolls the panel below.
 */
function turnStrip({ currentTarget, target, clientX, deltaX, deltaY }: WheelEvent) {
  const strip = (target as Element).closest('[role=tablist], [role=toolbar]');
  if (!strip) panelBelow(currentTarget, clientX)?.scrollBy({ top: deltaY });
  else if (deltaX === 0) strip.scrollBy({ left: deltaY });
}
