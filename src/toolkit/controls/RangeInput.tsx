import { type ComponentProps, type SyntheticEvent, type TouchEvent, useRef } from 'react';

export interface RangeInputProps extends Omit<ComponentProps<'input'>, 'type' | 'onChange'> {
  onChange: (value: number) => void;
}

/**
 * The browser's own slider. Chromium moves it to wherever a finger touches it, also one that goes on to scroll the
 * page: that first value waits until the finger has moved along the track or is lifted.
 */
export function RangeInput({ onChange, ...input }: RangeInputProps) {
  const waiting = useRef<{ x: number; y: number; value?: number }>(null);
  const start = ({ touches }: TouchEvent) => {
    const { clientX: x, clientY: y } = touches[0]!;
    waiting.current = { x, y };
  };
  const move = ({ touches, currentTarget }: TouchEvent) => {
    if (!waiting.current) return;
    const { clientX, clientY } = touches[0]!;
    const { x, y } = waiting.current;
    if (Math.abs(clientX - x) <= Math.abs(clientY - y)) return;
    waiting.current = null;
    // A finger that moves makes nothing `:active`.
    currentTarget.toggleAttribute('data-held', true);
  };
  const letGo = ({ currentTarget }: SyntheticEvent) => {
    waiting.current = null;
    currentTarget.removeAttribute('data-held');
  };
  const end = (event: TouchEvent) => {
    const value = waiting.current?.value;
    letGo(event);
    if (value !== undefined) onChange(value);
  };
  return (
    <input
      {...input}
      type="range"
      onChange={({ target }) => {
        if (waiting.current) waiting.current.value = target.valueAsNumber;
        else onChange(target.valueAsNumber);
      }}
      onTouchStart={start}
      onTouchMove={move}
      onTouchEnd={end}
      // The browser has begun to scroll.
      onPointerCancel={letGo}
    />
  );
}
