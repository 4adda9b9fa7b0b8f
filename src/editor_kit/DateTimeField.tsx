import { useLocale } from 'react-aria';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { localTimeText, timeFromText } from '../model/saleEndDate';
import { Button } from '../toolkit/controls/Button';
import { ListTile } from '../toolkit/controls/ListTile';
import type { Time } from '../toolkit/controls/TimeDialog';
import { useViews } from '../toolkit/navigation/useViews';
import './DateTimeField.css';

export interface DateTimeFieldProps {
  label: string;
  /** Local time as in "2026-03-07T14:30:00.000". A text that is no date counts as now. */
  value: string;
  onChange: (dateTime: string) => void;
}

const DAYS_AHEAD = 3000;

function storedTime(value: string): Date {
  const time = timeFromText(value);
  return Number.isNaN(time.getTime()) ? new Date() : time;
}

/** Days before today can't be chosen. */
export function DateTimeField({ label, value, onChange }: DateTimeFieldProps) {
  const { open } = useViews();
  const { locale } = useLocale();
  const shown = storedTime(value);
  const dayText = `${shown.getDate()} ${shown.toLocaleDateString(locale, { month: 'short' })} ${shown.getFullYear()}`;
  const timeText = shown.toLocaleTimeString(locale, { hour: 'numeric', minute: '2-digit' });
  const set = (day: Date, { hour, minute }: Time) =>
    onChange(localTimeText(new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute)));
  const time = { hour: shown.getHours(), minute: shown.getMinutes() };

  const pickDay = async () => {
    const today = new Date();
    const start = shown > today ? shown : today;
    const last = new Date(start);
    last.setDate(start.getDate() + DAYS_AHEAD);
    const day = await open<Date>(
      import('../toolkit/controls/DateDialog').then((it) => <it.DateDialog value={start} min={today} max={last} />),
    );
    if (day) set(day, time);
  };
  const pickTime = async () => {
    const chosen = await open<Time>(
      import('../toolkit/controls/TimeDialog').then((it) => <it.TimeDialog value={time} />),
    );
    if (chosen) set(shown, chosen);
  };
  return (
    <ListTile
      title={label}
      subtitle={shown.getTime() <= Date.now() && 'In the past'}
      trailing={
        <div className="date-time-buttons">
          <Button kind="text" icon={editorIcon('calendar_today')} aria-label={`${label}: ${dayText}`} onPress={pickDay}>
            <span dir="auto">{dayText}</span>
          </Button>
          <Button kind="text" dir="auto" aria-label={`${label}: ${timeText}`} onPress={pickTime}>
            {timeText}
          </Button>
        </div>
      }
    />
  );
}
