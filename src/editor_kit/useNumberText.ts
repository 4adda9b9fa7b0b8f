import { useState } from 'react';

export interface NumberRange {
  min: number;
  max: number;
  /** The distance between two positions of the slider. */
  step?: number;
  /** Only whole numbers, as counts and milliseconds are. */
  isWhole?: boolean;
}

export interface NumberFieldProps extends NumberRange {
  label: string;
  /** A stored number may lie outside the range. It stays as it is until the owner changes it. */
  value: number | null;
  onChange: (value: number) => void;
}

const isNumber = /^\s*[+-]?(\d+[.,]?\d*|[.,]\d+)\s*$/;

/** Also with the decimal comma that many phones offer in place of a point. */
const numberFrom = (text: string) => (isNumber.test(text) ? Number(text.replace(',', '.')) : Number.NaN);

/**
 * What a number box shows: the text as it is being typed, and a tidy number at any other time. Each number within the
 * range is reported at once. A value that changes elsewhere takes the place of what was typed.
 */
export function useNumberText({ value, onChange, min, max, isWhole }: NumberFieldProps) {
  const [typed, setTyped] = useState<{ text: string; value: number | null; isInvalid: boolean } | null>(null);
  const current = typed?.value === value ? typed : null;
  const type = (text: string) => {
    const number = numberFrom(text);
    const isInvalid = !(number >= min && number <= max);
    const reported = isWhole ? Math.round(number) : number;
    setTyped({ text, value: isInvalid ? value : reported, isInvalid });
    if (!isInvalid) onChange(reported);
  };
  return {
    isInvalid: current?.isInvalid ?? false,
    input: {
      value: current?.text ?? (value ?? min).toFixed(isWhole ? 0 : 1),
      onChange: type,
      onBlur: () => setTyped(null),
      // The decimal keyboard of some phones has no minus.
      inputMode: min < 0 ? 'text' : 'decimal',
    } as const,
  };
}
