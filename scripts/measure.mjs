// How a round is timed: in Node.js and in the browser alike.
const ROUNDS = 40;
const WARM_UP = 5;

const quantile = (sorted, part) => sorted[Math.round((sorted.length - 1) * part)];

const statistics = (times) => {
  const sorted = times.toSorted((one, other) => one - other);
  return { median: quantile(sorted, 0.5), low: quantile(sorted, 0.25), high: quantile(sorted, 0.75) };
};

async function timeOf(round) {
  const start = performance.now();
  await round();
  return performance.now() - start;
}

/** From the change to the end of the frame that shows it. The change is made when a frame begins, so no wait counts. */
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

/** The baseline is timed in turns with the round, so that both meet the same machine. */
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
