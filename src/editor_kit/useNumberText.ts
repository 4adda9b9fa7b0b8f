import { useState } from 'react';
import type { KeyboardEvent } from 'react-aria-components';
import { selectAll } from '../toolkit/controls/selectAll';

export interface NumberRange {
  min: number;
  max: number;
  /** The distance between two positions of the slider. */
  step?: number;
  /** Only whole numbers, as counts and milliseconds are. */
  isWhole?: boolean;
}

export interface NumberFieldProps<Value extends number | null = number | null> extends NumberRange {
  label: string;
  /** A stored number may lie outside the range. It stays as it is until the owner changes it. */
  value: Value;
  onChange: (value: number | Value) => void;
  /** For a change that replaces more than this one number: notes what is there, and gives what brings it back. */
  remember?: () => () => void;
}

interface Typed<Value> {
  text: string;
  error?: string;
  /** What the field holds since, and what it held when the typing began. */
  value: number | Value;
  before: Value;
  bringBack: () => void;
}

const isNumber = /^\s*[+-]?(\d+[.,]?\d*|[.,]\d+)\s*$/;

/** Also with the decimal comma that many phones offer in place of a point. */
const numberFrom = (text: string) => (isNumber.test(text) ? Number(text.replace(',', '.')) : Number.NaN);

/**
 * What a number box shows: the text as it is being typed, and a tidy number at any other time. Each number that the field
 * can take is reported at once. With one that it can't, as with the 2000 that follows 200, the number from before the
 * typing is back. A value that changes elsewhere takes the place of what was typed.
 */
export function useNumberText<Value extends number | null>(field: NumberFieldProps<Value>) {
  const { value, onChange, min, max, isWhole, remember } = field;
  const [typed, setTyped] = useState<Typed<Value> | null>(null);
  const current = typed?.value === value ? typed : null;
  const type = (text: string) => {
    const number = numberFrom(text);
    const isGood = number >= min && number <= max && (!isWhole || Number.isInteger(number));
    const { before, bringBack } = current ?? { before: value, bringBack: remember?.() ?? (() => onChange(value)) };
    const error = isGood ? undefined : `Invalid Value: enter ${isWhole ? 'a whole number from ' : ''}${min} to ${max}`;
    setTyped({ text, error, value: isGood ? number : before, before, bringBack });
    if (isGood) onChange(number);
    else if (value !== before) bringBack();
  };
  // Only the next one closes the page.
  const takeBackOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !current) return event.continuePropagation();
    if (value !== current.before) current.bringBack();
    setTyped(null);
  };
  return {
    error: current?.error,
    input: {
      value: current?.text ?? (value ?? min).toFixed(isWhole ? 0 : 1),
      onChange: type,
      onFocus: selectAll,
      onBlur: () => setTyped(null),
      onKeyDown: takeBackOnEscape,
      // The decimal keyboard of some phones has no minus.
      inputMode: min < 0 ? 'text' : 'decimal',
    } as const,
  };
}
