import type { NumberRange } from './useNumberText';

/** On a phone, a finger can't tell more steps of a slider apart. */
const MAX_STEPS = 500;

/** Rounds down to a number like 1, 2, 5, 10, 20 or 50. */
function roundStep(limit: number): number {
  const unit = 10 ** Math.floor(Math.log10(limit));
  return unit * (limit >= 5 * unit ? 5 : limit >= 2 * unit ? 2 : 1);
}

/** In a wide range, a slider's stops are denser at the lower end, where most sizes and distances lie. */
export function sliderStops({ min, max, step = 1 }: NumberRange): number[] {
  const steps = Math.max(1, Math.round((max - min) / step));
  if (steps <= MAX_STEPS) {
    // Adding up the steps would leave rounding errors like 0.30000000000000004.
    return Array.from({ length: steps + 1 }, (_, index) =>
      Number((min + (index * (max - min)) / steps).toPrecision(12)),
    );
  }
  const stops = [];
  for (let stop = min; stop < max; stop += Math.max(1, step, roundStep(Math.abs(stop) / 20))) stops.push(stop);
  return [...stops, max];
}
