import { SliderBar } from './SliderBar';

export interface SliderProps {
  /** Read out, not shown. */
  label: string;
  value: number;
  onChange?: (value: number) => void;
  min?: number;
  max?: number;
  /** The equal steps between both ends; without them any value can be reached. */
  divisions?: number;
  /** What the value indicator says. */
  valueLabel?: string;
  isDisabled?: boolean;
}

export function Slider({ label, value, valueLabel, onChange, ...bar }: SliderProps) {
  return <SliderBar {...bar} thumbs={[{ label, value, valueLabel }]} onChange={(_, value) => onChange?.(value)} />;
}
