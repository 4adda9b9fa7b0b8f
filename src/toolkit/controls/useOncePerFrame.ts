import { useRef, useState } from 'react';

/**
 * For what a finger drags, which can cost more than there is time between two of its moves. The first change is told at
 * once, those after it once a frame, so that they never queue up, and the last one always.
 */
export function useOncePerFrame<Change>(tell: (change: Change) => void) {
  const [untold, setUntold] = useState<Change>();
  const { current: drag } = useRef<{ tell: typeof tell; frame?: number; untold?: Change }>({ tell });
  drag.tell = tell;

  const keep = (change?: Change) => {
    drag.untold = change;
    setUntold(change);
  };
  const finish = () => {
    const change = drag.untold;
    if (change === undefined) return;
    keep();
    drag.tell(change);
  };
  const waitForFrame = () => {
    drag.frame = requestAnimationFrame(() => {
      drag.frame = undefined;
      if (drag.untold === undefined) return;
      waitForFrame();
      finish();
    });
  };
  return {
    /** Where the finger is already. */
    untold,
    change(change: Change) {
      if (drag.frame !== undefined) return keep(change);
      waitForFrame();
      tell(change);
    },
    /** For the end of the drag: whatever follows finds the last change. */
    finish,
  };
}
