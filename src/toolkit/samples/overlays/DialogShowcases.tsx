import { type ReactElement, useState } from 'react';
import { Button } from '../../controls/Button';
import { DateDialog } from '../../controls/DateDialog';
import { TimeDialog } from '../../controls/TimeDialog';
import { useViews } from '../../navigation/useViews';
import { DialogSample } from '../../overlays/DialogFrame';
import './DialogShowcases.css';
import { LocationAlertDialog } from './LocationAlertDialog';

interface DialogShowcaseProps {
  name: string;
  /** A function, because date and time dialogs start with the current time. */
  dialog: () => ReactElement;
}

/** Shows a dialog as part of the page, and a button that really opens the dialog. */
function DialogShowcase({ name, dialog }: DialogShowcaseProps) {
  const { open } = useViews();
  const [sample] = useState(dialog);
  return (
    <div className="dialog-showcase">
      <DialogSample>{sample}</DialogSample>
      <Button kind="text" onPress={() => open(dialog())}>
        <strong>Show {name}</strong>
      </Button>
    </div>
  );
}

function timeDialog() {
  const now = new Date();
  return <TimeDialog value={{ hour: now.getHours(), minute: now.getMinutes() }} />;
}
const dateDialog = () => <DateDialog value={new Date()} min={new Date(1930, 0, 1)} max={new Date(2050, 0, 1)} />;

export const AlertDialogShowcase = () => <DialogShowcase name="AlertDialog" dialog={() => <LocationAlertDialog />} />;
export const TimePickerDialogShowcase = () => <DialogShowcase name="TimePickerDialog" dialog={timeDialog} />;
export const DatePickerDialogShowcase = () => <DialogShowcase name="DatePickerDialog" dialog={dateDialog} />;
