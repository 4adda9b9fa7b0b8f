import { Slider } from '../toolkit/controls/Slider';
import type { NumberFieldProps } from './useNumberText';

/** The slider of a number row. It stands at its end while the stored number lies outside the range. */
export function NumberSlider({ label, value, onChange, min, max, step = 1, isWhole }: NumberFieldProps) {
  const current = value ?? min;
  return (
    <Slider
      label={label}
      value={current}
      // Adding steps leaves traces like 0.30000000000000004.
      onChange={(position) => onChange(Number(position.toPrecision(12)))}
      min={min}
      max={max}
      divisions={Math.max(1, Math.round((max - min) / step))}
      valueLabel={current.toFixed(isWhole ? 0 : 2)}
    />
  );
}
