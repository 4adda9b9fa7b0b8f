/** Milliseconds without a scroll event after which scrolling has ended. */
const SCROLL_END_MS = 150;
let lastMove = Number.NEGATIVE_INFINITY;
document.addEventListener(
  'scroll',
  () => {
    lastMove = performance.now();
  },
  { capture: true, passive: true },
);

const wait = (time: number) => new Promise((next) => setTimeout(next, time));
const nextFrame = () => new Promise(requestAnimationFrame);

const draws = new Set<() => void>();
const drops = new Set<() => void>();
let isBusy = false;

async function takeTurns() {
  if (isBusy) return;
  isBusy = true;
  while (draws.size + drops.size > 0) {
    // At the next frame, all scrolling has been reported, and the last device has been painted.
    await nextFrame();
    const rest = lastMove + SCROLL_END_MS - performance.now();
    await wait(Math.max(0, rest));
    if (rest > 0) continue;
    const turns = draws.size > 0 ? draws : drops;
    const [next] = turns;
    // All waiting devices may have been cancelled meanwhile.
    if (!next) break;
    turns.delete(next);
    next();
  }
  isBusy = false;
}

function queue(turns: Set<() => void>, act: () => void): () => void {
  const turn = () => act();
  turns.add(turn);
  void takeTurns();
  return () => void turns.delete(turn);
}

/**
 * Draws devices one by one and only while nothing scrolls, so that scrolling stays smooth. The returned function
 * cancels a drawing that hasn't begun.
 */
export const drawInTurn = (draw: () => void) => queue(draws, draw);

/** Removes a device once no other one waits to be drawn. The returned function cancels this. */
export const dropInTurn = (drop: () => void) => queue(drops, drop);
