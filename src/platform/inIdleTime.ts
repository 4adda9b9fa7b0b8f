const SLICE = 8;

/** Runs work when the browser is idle, as between two keystrokes, or after `timeout` milliseconds at the latest. */
export function whenIdle(work: () => void, timeout: number) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(work, { timeout });
  else setTimeout(work);
}

/** Runs long work in slices of a few milliseconds, whenever the browser is idle. */
export function inIdleTime(steps: Iterator<unknown>) {
  const goOn = () => {
    const end = performance.now() + SLICE;
    while (performance.now() < end) if (steps.next().done) return;
    whenIdle(goOn, 1000);
  };
  whenIdle(goOn, 1000);
}
