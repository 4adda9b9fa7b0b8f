import type { NumberRange } from './useNumberText';

/** On a phone's width a finger can't tell more steps apart. */
const MAX_STEPS = 400;

/** The largest of 1, 2, 5, 10, 20, … that isn't above a number. */
function roundStep(limit: number): number {
  const unit = 10 ** Math.floor(Math.log10(limit));
  return unit * (limit >= 5 * unit ? 5 : limit >= 2 * unit ? 2 : 1);
}

/**
 * Where a slider stops. In a wide range the stops are whole numbers that stand closer at its lower end, where sizes and
 * distances mostly lie; any number between them can be typed.
 */
export function sliderStops({ min, max, step = 1 }: NumberRange): number[] {
  const steps = Math.max(1, Math.round((max - min) / step));
  if (steps <= MAX_STEPS) {
    // Adding steps would leave traces like 0.30000000000000004.
    return Array.from({ length: steps + 1 }, (_, index) =>
      Number((min + (index * (max - min)) / steps).toPrecision(12)),
    );
  }
  const stops = [];
  for (let stop = min; stop < max; stop += Math.max(1, step, roundStep(Math.abs(stop) / 20))) stops.push(stop);
  return [...stops, max];
}
