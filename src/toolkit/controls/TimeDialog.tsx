import { type CSSProperties, type PointerEvent, useState } from 'react';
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
/** `round` is the number of values on the clock face, `step` the distance between its printed numbers. */
const dials = { hour: { round: 12, step: 1 }, minute: { round: 60, step: 5 } };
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
  const afternoon = time.hour >= 12 ? 12 : 0;
  const shown = { hour: time.hour % 12 || 12, minute: time.minute };

  function turnTo(part: Part, value: number) {
    const { round } = dials[part];
    const turned = ((value % round) + round) % round;
    setTime({ ...time, [part]: part === 'hour' ? turned + afternoon : turned });
  }

  function type(part: Part, text: string) {
    const lastTwo = text.replace(/\D/g, '').slice(-2);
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
        <SegmentedButton
          label="Half of the day"
          segments={halves}
          hasCheckMark={false}
          selected={[afternoon ? 'PM' : 'AM']}
          onChange={([half]) => setTime({ ...time, hour: (time.hour % 12) + (half === 'PM' ? 12 : 0) })}
        />
      </div>
      <Dial part={part} value={shown[part]} onTurn={(value) => turnTo(part, value)} onLetGo={() => setPart('minute')} />
    </PickerDialog>
  );
}

interface DialProps {
  part: Part;
  value: number;
  onTurn: (value: number) => void;
  onLetGo: () => void;
}

/** The clock face is only for pointers; keyboards and screen readers use the two number fields. */
function Dial({ part, value, onTurn, onLetGo }: DialProps) {
  const { round, step } = dials[part];
  const turn = (of: number) => ({ '--turn': `${of / round}turn` }) as CSSProperties;

  function follow({ currentTarget, clientX, clientY }: PointerEvent) {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    const angle = Math.atan2(clientX - left - width / 2, top + height / 2 - clientY);
    onTurn(Math.round((angle / (2 * Math.PI)) * round));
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
      {Array.from({ length: 12 }, (_, index) => (index * step) % round).map((number) => (
        <span key={number} style={turn(number)} data-selected={number === value % round || undefined}>
          {part === 'hour' ? number || 12 : String(number).padStart(2, '0')}
        </span>
      ))}
    </div>
  );
}
