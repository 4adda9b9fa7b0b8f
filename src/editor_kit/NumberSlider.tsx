import { Slider } from '../toolkit/controls/Slider';
import { sliderStops } from './sliderStops';
import type { NumberRange } from './useNumberText';

interface NumberSliderProps extends NumberRange {
  label: string;
  value: number | null;
  onChange: (value: number) => void;
}

/** While the stored number lies outside the range, the slider stands at the nearest end. */
export function NumberSlider({ label, value, onChange, ...range }: NumberSliderProps) {
  const stops = sliderStops(range);
  const current = value ?? range.min;
  const next = stops.findIndex((stop) => stop >= current);
  return (
    <Slider
      label={label}
      value={next < 0 ? stops.length - 1 : next}
      onChange={(stop) => onChange(stops[Math.round(stop)]!)}
      max={stops.length - 1}
      divisions={stops.length - 1}
      valueLabel={String(Number(current.toFixed(2)))}
    />
  );
}
