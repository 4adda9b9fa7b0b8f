import { type CSSProperties, type PointerEvent, useState } from 'react';
import { useLocale } from 'react-aria';
import { asciiDigits } from '../../platform/asciiDigits';
import { useLook } from '../theme/useLook';
import { PickerDialog } from './PickerDialog';
import { SegmentedButton } from './SegmentedButton';
import { selectAll } from './selectAll';
import './TimeDialog.css';

export interface Time {
  /** Hour of the day, from 0 to 23. */
  hour: number;
  minute: number;
}

type Part = keyof Time;
/** `round` is the number of values around the clock face, `step` the distance between its printed numbers. */
const dials = { hour: { round: 12, step: 1 }, minute: { round: 60, step: 5 } };
/** On a clock face with 24 hours, those from 12 on stand on an inner ring. */
const INNER_RING = 68;
const OUTER_RING = 104;
const highest = { hour: 23, minute: 59 };
const halves = [
  { value: 'AM', label: 'AM' },
  { value: 'PM', label: 'PM' },
];

/** Open this dialog with `useViews`. Its result is the chosen `Time`. */
export function TimeDialog({ value }: { value: Time }) {
  const { themedTextFields } = useLook().timePicker;
  const [time, setTime] = useState(value);
  const [part, setPart] = useState<Part>('hour');
  /** Keeps the digits as they were typed until the field loses the focus: the 0 of “09” isn't an hour yet. */
  const [typed, setTyped] = useState<string | null>(null);
  const { locale } = useLocale();
  /** Whether the owner's region counts the hours of an afternoon from 1 again. */
  const isHalved = new Intl.DateTimeFormat(locale, { hour: 'numeric' }).resolvedOptions().hour12;
  const afternoon = isHalved && time.hour >= 12 ? 12 : 0;
  const shown = isHalved ? { ...time, hour: time.hour % 12 || 12 } : time;
  const counts = { hour: isHalved ? 12 : 24, minute: 60 };

  function turnTo(part: Part, value: number) {
    const turned = (value + counts[part]) % counts[part];
    setTime({ ...time, [part]: part === 'hour' ? turned + afternoon : turned });
  }

  function type(part: Part, text: string) {
    const lastTwo = asciiDigits(text).replace(/\D/g, '').slice(-2);
    const digits = Number(lastTwo) > highest[part] ? lastTwo.slice(-1) : lastTwo;
    const value = Number(digits);
    setTyped(digits);
    const isOf24 = part === 'hour' && (value > 12 || digits === '00');
    if (isOf24) setTime({ ...time, hour: value });
    else turnTo(part, value);
  }

  return (
    <PickerDialog title="Select time" className="time-dialog" picked={time}>
      <div className="time-parts" data-themed={themedTextFields || undefined}>
        {(['hour', 'minute'] as const).map((name) => (
          <input
            key={name}
            inputMode="numeric"
            aria-label={name === 'hour' ? 'Hour' : 'Minute'}
            className="time-part"
            data-selected={part === name || undefined}
            value={part === name && typed !== null ? typed : String(shown[name]).padStart(2, '0')}
            onFocus={(event) => {
              setPart(name);
              selectAll(event);
            }}
            onBlur={() => setTyped(null)}
            onChange={({ target }) => type(name, target.value)}
            onKeyDown={(event) => {
              const by = { ArrowUp: 1, ArrowDown: -1 }[event.key];
              if (!by) return;
              event.preventDefault();
              setTyped(null);
              turnTo(name, shown[name] + by);
            }}
          />
        ))}
        {isHalved && (
          <SegmentedButton
            label="Half of the day"
            segments={halves}
            hasCheckMark={false}
            selected={[afternoon ? 'PM' : 'AM']}
            onChange={([half]) => setTime({ ...time, hour: (time.hour % 12) + (half === 'PM' ? 12 : 0) })}
          />
        )}
      </div>
      <Dial
        part={part}
        count={counts[part]}
        value={shown[part]}
        onTurn={(value) => turnTo(part, value)}
        onLetGo={() => setPart('minute')}
      />
    </PickerDialog>
  );
}

interface DialProps {
  part: Part;
  /** How many values can be chosen. */
  count: number;
  value: number;
  onTurn: (value: number) => void;
  onLetGo: () => void;
}

/** The clock face is only for pointers; keyboards and screen readers use the two number fields. */
function Dial({ part, count, value, onTurn, onLetGo }: DialProps) {
  const { round, step } = dials[part];
  const turn = (of: number) =>
    ({
      '--turn': `${of / round}turn`,
      '--ring': `${of >= round && count > round ? INNER_RING : OUTER_RING}px`,
    }) as CSSProperties;

  function follow({ currentTarget, clientX, clientY }: PointerEvent) {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    const [x, y] = [clientX - left - width / 2, top + height / 2 - clientY];
    const turned = (Math.round((Math.atan2(x, y) / (2 * Math.PI)) * round) + round) % round;
    const isInside = count > round && Math.hypot(x, y) < (INNER_RING + OUTER_RING) / 2;
    onTurn(turned + (isInside ? round : 0));
  }

  return (
    <div
      aria-hidden="true"
      className="time-dial"
      style={turn(value)}
      onPointerDown={(event) => {
        event.currentTarget.setPointerCapture(event.pointerId);
        follow(event);
      }}
      onPointerMove={(event) => event.currentTarget.hasPointerCapture(event.pointerId) && follow(event)}
      onPointerUp={onLetGo}
    >
      <div className="time-hand" />
      {Array.from({ length: count / step }, (_, index) => index * step).map((number) => (
        <span key={number} style={turn(number)} data-selected={number === value % count || undefined}>
          {part === 'hour' && count === 12 ? number || 12 : String(number).padStart(2, '0')}
        </span>
      ))}
    </div>
  );
}
