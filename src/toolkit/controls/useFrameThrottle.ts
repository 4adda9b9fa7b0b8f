import { useRef, useState } from 'react';

/**
 * Throttles a drag whose changes take longer to draw than the finger takes to move. A change is only reported after the
 * one before has been painted; changes in between are skipped, but never the last one.
 */
export function useFrameThrottle<Change>(tell: (change: Change) => void) {
  const [untold, setUntold] = useState<Change>();
  const { current: drag } = useRef<{ tell: typeof tell; isPainting?: boolean; untold?: Change }>({ tell });
  drag.tell = tell;

  const keep = (change?: Change) => {
    drag.untold = change;
    setUntold(change);
  };
  const tellNow = (change: Change) => {
    drag.isPainting = true;
    // The browser paints between the animation frame and this timer.
    requestAnimationFrame(() =>
      setTimeout(() => {
        drag.isPainting = false;
        finish();
      }),
    );
    drag.tell(change);
  };
  const finish = () => {
    const change = drag.untold;
    if (change === undefined) return;
    keep();
    tellNow(change);
  };
  return {
    /** The latest change that hasn't been reported yet, to draw a thumb where the finger already is. */
    untold,
    change: (change: Change) => (drag.isPainting ? keep(change) : tellNow(change)),
    /** Reports the last change at once. Call this when the drag ends, before anything reads the value. */
    finish,
  };
}
