import type { CSSProperties } from 'react';
import { useLook } from '../theme/useLook';
import { RangeInput } from './RangeInput';
import './SliderBar.css';
import { useFrameThrottle } from './useFrameThrottle';

interface Thumb {
  label: string;
  value: number;
  valueLabel?: string;
}

export interface SliderBarProps {
  thumbs: readonly Thumb[];
  onChange: (thumb: number, value: number) => void;
  min?: number;
  max?: number;
  divisions?: number;
  isDisabled?: boolean;
}

/** With more steps than this, the ticks on the track would touch each other. */
const MAX_TICKS = 40;

/** Draws the track under the browser's own range inputs, which handle touch, scrolling, keys and screen readers. */
export function SliderBar({ thumbs, onChange, min = 0, max = 1, divisions, isDisabled }: SliderBarProps) {
  const { showIndicator, indicatorShape } = useLook().slider;
  const isIndicated =
    showIndicator === 'always' || showIndicator === (divisions ? 'onlyForDiscrete' : 'onlyForContinuous');

  const drag = useFrameThrottle(({ thumb, value }: { thumb: number; value: number }) => onChange(thumb, value));
  const place = (thumb: number) => (drag.pending?.thumb === thumb ? drag.pending : thumbs[thumb]!).value;

  // The range inputs count steps instead of values, so that rounding never keeps a thumb from either end.
  const steps = divisions ?? 100;
  const shares = thumbs.map((_, thumb) => Math.min(1, Math.max(0, (place(thumb) - min) / (max - min || 1))));
  const from = shares.length > 1 ? shares[0]! : 0;
  const to = shares.at(-1)!;
  return (
    <div
      className="slider"
      data-disabled={isDisabled || undefined}
      data-range={thumbs.length > 1 || undefined}
      style={{ '--from': from, '--to': to } as CSSProperties}
    >
      <div className="slider-track" />
      {divisions && divisions <= MAX_TICKS && (
        <svg className="slider-ticks" aria-hidden="true">
          <Ticks from={0} to={from} steps={steps} />
          <Ticks from={from} to={to} steps={steps} isActive />
          <Ticks from={to} to={1} steps={steps} />
        </svg>
      )}
      {thumbs.map(({ label, valueLabel }, index) => (
        <div key={label} className="slider-position" style={{ '--share': shares[index] } as CSSProperties}>
          <RangeInput
            aria-label={label}
            aria-valuetext={valueLabel}
            disabled={isDisabled}
            min={0}
            max={steps}
            step={divisions ? 1 : 'any'}
            value={shares[index]! * steps}
            onChange={(step) => drag.change({ thumb: index, value: min + (step * (max - min)) / steps })}
            onPointerUp={drag.finish}
          />
          <div className="slider-thumb" />
          {valueLabel && isIndicated && (
            <div className="slider-indicator" data-shape={indicatorShape} aria-hidden="true">
              {valueLabel}
            </div>
          )}
        </div>
      ))}
    </div>
  );
}

/** Length of a tick, as a fraction of a step. With a length of zero, the last tick may be missing. */
const DOT = 0.02;

interface TicksProps {
  from: number;
  to: number;
  steps: number;
  isActive?: boolean;
}

/**
 * Draws all ticks as one dashed line. A repeated background image would drift off the steps, because WebKit rounds the
 * image's width.
 */
const Ticks = ({ from, to, steps, isActive }: TicksProps) =>
  from < to && (
    <line
      data-active={isActive}
      x1={`${from * 100}%`}
      x2={`${to * 100}%`}
      y1="50%"
      y2="50%"
      pathLength={(to - from) * steps}
      strokeDashoffset={from * steps + DOT / 2}
      strokeDasharray={`${DOT} ${1 - DOT}`}
    />
  );
