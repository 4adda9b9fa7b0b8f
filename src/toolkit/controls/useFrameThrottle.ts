import { useRef, useState } from 'react';

/**
 * For what a finger drags, which can cost more than there is time between two of its moves. A change is told at once, and
 * those after it when that one is painted, so that they never queue up. The last one always arrives.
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
    // The frame is painted between the two.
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
    /** Where the finger is already. */
    untold,
    change: (change: Change) => (drag.isPainting ? keep(change) : tellNow(change)),
    /** For the end of the drag: whatever follows finds the last change. */
    finish,
  };
}
