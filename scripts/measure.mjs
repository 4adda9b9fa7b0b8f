// Takes the times for `bench.mjs`, in Node.js and in the browser.
const ROUNDS = 40;
const WARM_UP = 5;

const quantile = (sorted, part) => sorted[Math.round((sorted.length - 1) * part)];

export const statistics = (times) => {
  const sorted = times.toSorted((one, other) => one - other);
  return { median: quantile(sorted, 0.5), low: quantile(sorted, 0.25), high: quantile(sorted, 0.75) };
};

async function timeOf(round) {
  const start = performance.now();
  await round();
  return performance.now() - start;
}

/** Times a change until its frame is done. The change is made when a frame begins, so no waiting counts. */
const frameOf = (round) =>
  new Promise((done) => {
    requestAnimationFrame(async () => {
      const start = performance.now();
      await round();
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now() - start);
      port2.postMessage(null);
    });
  });

/** Times `round` and `baseline` in turns, so that a busy machine slows both down alike. */
export async function measure({ round, stage, baseline }, element) {
  await stage?.(element);
  const time = element ? frameOf : timeOf;
  const rounds = [];
  const baselines = [];
  for (let index = -WARM_UP; index < ROUNDS; index++) {
    const duration = await time(round);
    const compared = baseline && (await time(baseline));
    if (index < 0) continue;
    rounds.push(duration);
    if (baseline) baselines.push(compared);
  }
  return { ...statistics(rounds), baseline: baseline && statistics(baselines).median };
}

const REFRESH = 1000 / 60;
const nextFrame = () => new Promise(requestAnimationFrame);

/** Calls `move` with each frame until it returns false. A late frame takes over 1.5 times as long as it should. */
async function watchFrames(move) {
  const start = await nextFrame();
  const times = [];
  for (let last = start; move(last - start); ) {
    const now = await nextFrame();
    times.push(now - last);
    last = now;
  }
  const late = times.filter((time) => time > 1.5 * REFRESH).length / times.length;
  return { late, longest: Math.max(...times) };
}

/** Pixels per millisecond, as after a strong flick with a finger. */
const PACE = 3;
const SCROLL_TIME = 8000;

export async function measureScrolling({ stage, scrolled }, element) {
  await stage(element);
  const scroller = scrolled(element);
  const isAtEnd = () => scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - 1;
  return watchFrames((time) => {
    if (time >= SCROLL_TIME || isAtEnd()) return false;
    scroller.scrollTop = time * PACE;
    return true;
  });
}

const DRAG_TIME = 4000;

export async function measureDragging({ stage, dragged }, element) {
  const { median } = await measure({ stage, round: dragged }, element);
  const frames = await watchFrames((time) => {
    if (time >= DRAG_TIME) return false;
    dragged();
    return true;
  });
  return { median, ...frames };
}
