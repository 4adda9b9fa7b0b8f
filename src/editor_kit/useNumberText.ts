import { useState } from 'react';
import type { KeyboardEvent } from 'react-aria-components';
import { changeWithUndo, type Undo } from '../model/undo';
import { asciiDigits } from '../platform/asciiDigits';
import { selectAll } from '../toolkit/controls/selectAll';

export interface NumberRange {
  min: number;
  max: number;
  /** The distance between two positions of the slider. */
  step?: number;
  /** Accepts only whole numbers, as counts and milliseconds are. */
  isWhole?: boolean;
}

export interface NumberFieldProps extends NumberRange {
  label: string;
  /** A stored number may lie outside the range, and stays there until the owner changes it. */
  value: number | null;
  /** Assigns the number to records or to a theme, where an invalid number takes it back. */
  onChange: (value: number) => void;
}

interface Typed {
  text: string;
  error?: string;
  /** `value` is what the field holds since the last keystroke, and `before` what it held before the typing. */
  value: number | null;
  before: number | null;
  undo?: Undo;
}

const isNumber = /^\s*[+-]?(\d+[.,]?\d*|[.,]\d+)\s*$/;

/** Also accepts a decimal comma, which many phones offer in place of a point. */
function numberFrom(typed: string) {
  const text = asciiDigits(typed);
  return isNumber.test(text) ? Number(text.replace(',', '.')) : Number.NaN;
}

/**
 * An invalid number restores the one from before the typing. A value that changes elsewhere replaces the typed text.
 */
export function useNumberText({ value, onChange, min, max, isWhole }: NumberFieldProps) {
  const [typed, setTyped] = useState<Typed | null>(null);
  const current = typed?.value === value ? typed : null;
  const type = (text: string) => {
    const number = numberFrom(text);
    const isGood = number >= min && number <= max && (!isWhole || Number.isInteger(number));
    const error = isGood ? undefined : `Invalid Value: enter ${isWhole ? 'a whole number from ' : ''}${min} to ${max}`;
    const before = current ? current.before : value;
    const undo = isGood ? changeWithUndo(() => onChange(number), current?.undo) : current?.undo;
    if (!isGood) undo?.();
    setTyped({ text, error, value: isGood ? number : before, before, undo });
  };
  // The first Escape takes back the typed number; only the next one closes the page.
  const takeBackOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !current) return event.continuePropagation();
    current.undo?.();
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
      // The decimal keyboard of some phones has no minus sign.
      inputMode: min < 0 ? 'text' : 'decimal',
    } as const,
  };
}
