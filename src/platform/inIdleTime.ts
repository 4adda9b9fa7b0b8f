const SLICE = 8;

/** Between two letters, where the browser can tell. */
export function whenIdle(work: () => void, timeout: number) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(work, { timeout });
  else setTimeout(work);
}

/** Work that nobody waits for, a little at a time. */
export function inIdleTime(steps: Iterator<unknown>) {
  const goOn = () => {
    const end = performance.now() + SLICE;
    while (performance.now() < end) if (steps.next().done) return;
    whenIdle(goOn, 1000);
  };
  whenIdle(goOn, 1000);
}
