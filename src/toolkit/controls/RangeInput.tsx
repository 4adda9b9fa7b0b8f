import { type ComponentProps, type SyntheticEvent, type TouchEvent, useContext, useRef } from 'react';
import { PausedContext } from '../layouts/useInView';

export interface RangeInputProps extends Omit<ComponentProps<'input'>, 'type' | 'onChange'> {
  onChange: (value: number) => void;
}

/**
 * The browser's own slider. Chromium moves the thumb as soon as a finger touches the track, even if the finger then
 * scrolls the page. That first value is held back until the finger moves along the track or is lifted.
 */
export function RangeInput({ onChange, disabled, ...input }: RangeInputProps) {
  const isOutOfView = useContext(PausedContext);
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
    // Browsers don't keep an input `:active` while a finger moves, so the CSS looks for `data-held`.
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
      // Lets go of a thumb that is still held when its panel is left by keyboard.
      disabled={disabled || isOutOfView}
      onChange={({ target }) => {
        if (waiting.current) waiting.current.value = target.valueAsNumber;
        else onChange(target.valueAsNumber);
      }}
      onTouchStart={start}
      onTouchMove={move}
      onTouchEnd={end}
      // `pointercancel` means that the browser has started to scroll.
      onPointerCancel={letGo}
    />
  );
}
