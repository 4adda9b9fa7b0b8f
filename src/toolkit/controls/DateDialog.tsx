import { CalendarDate } from '@internationalized/date';
import { useState } from 'react';
import { useLocale } from 'react-aria';
import {
  Calendar,
  CalendarCell,
  CalendarGrid,
  CalendarGridBody,
  CalendarGridHeader,
  CalendarHeaderCell,
  CalendarMonthPicker,
  CalendarYearPicker,
} from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PickerDialog } from './PickerDialog';
import './DateDialog.css';
import { Dropdown } from './Dropdown';
import { IconButton } from './IconButton';

export interface DateDialogProps {
  /** `value`, `min` and `max` count as whole days in the browser's time zone. */
  value: Date;
  min?: Date;
  max?: Date;
}

const dayOf = (date: Date) => new CalendarDate(date.getFullYear(), date.getMonth() + 1, date.getDate());
const dateOf = ({ year, month, day }: CalendarDate) => new Date(year, month - 1, day);

/** Open this dialog with `useViews`. Its result is the chosen day, as a `Date` at midnight local time. */
export function DateDialog({ value, min, max }: DateDialogProps) {
  const [day, setDay] = useState(dayOf(value));
  const years = (max?.getFullYear() ?? 2100) - (min?.getFullYear() ?? 1900) + 1;
  const { locale } = useLocale();
  const headline = dateOf(day).toLocaleDateString(locale, { weekday: 'short', month: 'short', day: 'numeric' });
  return (
    <PickerDialog title="Select date" headline={headline} className="date-dialog" picked={dateOf(day)}>
      <Calendar
        value={day}
        onChange={setDay}
        minValue={min && dayOf(min)}
        maxValue={max && dayOf(max)}
        className="date-calendar"
      >
        <div className="date-month">
          <CalendarMonthPicker format="long">
            {({ 'aria-label': hint, value, onChange, items }) => <DatePart {...{ hint, value, onChange, items }} />}
          </CalendarMonthPicker>
          <CalendarYearPicker visibleYears={years}>
            {({ 'aria-label': hint, value, onChange, items }) => <DatePart {...{ hint, value, onChange, items }} />}
          </CalendarYearPicker>
          <span className="date-month-gap" />
          <IconButton slot="previous" label="Previous month" icon={editorIcon('cupertino.back')} />
          <IconButton slot="next" label="Next month" icon={editorIcon('cupertino.forward')} />
        </div>
        <CalendarGrid weekdayStyle="narrow">
          <CalendarGridHeader>{(day) => <CalendarHeaderCell>{day}</CalendarHeaderCell>}</CalendarGridHeader>
          <CalendarGridBody>{(date) => <CalendarCell date={date} className="ink date-day" />}</CalendarGridBody>
        </CalendarGrid>
      </Calendar>
    </PickerDialog>
  );
}

interface DatePartProps {
  hint: string;
  value: string | number;
  onChange: (id: string | number) => void;
  items: readonly { id: number; formatted: string }[];
}

function DatePart({ hint, value, onChange, items }: DatePartProps) {
  return (
    <Dropdown
      border="none"
      isFilled={false}
      hint={hint}
      options={items.map(({ id, formatted }) => ({ value: String(id), label: formatted }))}
      value={String(value)}
      onChange={(id) => onChange(Number(id))}
    />
  );
}
