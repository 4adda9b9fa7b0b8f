import type { SliderProps } from './Slider';
import { SliderBar } from './SliderBar';

type Range = readonly [start: number, end: number];

export interface RangeSliderProps extends Omit<SliderProps, 'value' | 'onChange' | 'valueLabel'> {
  value: Range;
  onChange?: (value: Range) => void;
  valueLabels?: readonly [string, string];
}

export function RangeSlider({ label, value, valueLabels, onChange, ...bar }: RangeSliderProps) {
  const [start, end] = value;
  return (
    <SliderBar
      {...bar}
      thumbs={[
        { label: `${label}: start`, value: start, valueLabel: valueLabels?.[0] },
        { label: `${label}: end`, value: end, valueLabel: valueLabels?.[1] },
      ]}
      // The two thumbs can't pass each other.
      onChange={(thumb, to) => onChange?.(thumb === 0 ? [Math.min(to, end), end] : [start, Math.max(to, start)])}
    />
  );
}
