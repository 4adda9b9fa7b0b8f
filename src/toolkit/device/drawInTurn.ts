/** What is scrolled by a finger or a wheel moves at least so often, in milliseconds. */
const PAUSE = 150;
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
    // A frame tells of all movement before it, and paints what was drawn last.
    await nextFrame();
    const rest = lastMove + PAUSE - performance.now();
    await wait(Math.max(0, rest));
    if (rest > 0) continue;
    const turns = draws.size > 0 ? draws : drops;
    const [next] = turns;
    // All may have left meanwhile.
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
 * Devices that come into view together are drawn one by one, and only while nothing scrolls, so that a list of them follows
 * the finger. Gives the function for one that has left before its turn came.
 */
export const drawInTurn = (draw: () => void) => queue(draws, draw);

/** The same for one that is no longer needed. Those to be drawn go first. */
export const dropInTurn = (drop: () => void) => queue(drops, drop);
