import { useRef, useState } from 'react';

/**
 * Throttles a drag whose changes take longer to draw than the finger takes to move. A change is only reported after the
 * one before has been painted; changes in between are skipped, but never the last one.
 */
export function useFrameThrottle<Change>(report: (change: Change) => void) {
  const [pending, setPending] = useState<Change>();
  const { current: drag } = useRef<{ report: typeof report; isPainting?: boolean; pending?: Change }>({ report });
  drag.report = report;

  const keep = (change?: Change) => {
    drag.pending = change;
    setPending(change);
  };
  const reportNow = (change: Change) => {
    drag.isPainting = true;
    // The browser paints between the animation frame and this timer.
    requestAnimationFrame(() =>
      setTimeout(() => {
        drag.isPainting = false;
        finish();
      }),
    );
    drag.report(change);
  };
  const finish = () => {
    const change = drag.pending;
    if (change === undefined) return;
    keep();
    reportNow(change);
  };
  return {
    /** The latest change that hasn't been reported yet, to draw a thumb where the finger already is. */
    pending,
    change: (change: Change) => (drag.isPainting ? keep(change) : reportNow(change)),
    /** Reports the last change at once. Call this when the drag ends, before anything reads the value. */
    finish,
  };
}
