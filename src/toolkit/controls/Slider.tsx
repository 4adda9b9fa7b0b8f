import { SliderBar } from './SliderBar';

export interface SliderProps {
  /** Only screen readers get this label. */
  label: string;
  value: number;
  onChange?: (value: number) => void;
  min?: number;
  max?: number;
  /** Number of equal steps; without it the slider moves continuously. */
  divisions?: number;
  /** The value as text, for the bubble above the thumb and for screen readers. */
  valueLabel?: string;
  isDisabled?: boolean;
}

export function Slider({ label, value, valueLabel, onChange, ...bar }: SliderProps) {
  return <SliderBar {...bar} thumbs={[{ label, value, valueLabel }]} onChange={(_, value) => onChange?.(value)} />;
}
