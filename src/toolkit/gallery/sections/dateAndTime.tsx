import { useState } from 'react';
import { Button } from '../../controls/Button';
import { DateDialog } from '../../controls/DateDialog';
import { type Time, TimeDialog } from '../../controls/TimeDialog';
import { PageStack } from '../../navigation/PageStack';
import { useViews } from '../../navigation/useViews';
import { DatePickerDialogShowcase, TimePickerDialogShowcase } from '../../samples/overlays/DialogShowcases';

export default function DateAndTime() {
  return (
    <div style={{ height: 'max(620px, 100dvh - 100px)' }}>
      <PageStack>
        <Choices />
      </PageStack>
    </div>
  );
}

function Choices() {
  const { open } = useViews();
  const [date, setDate] = useState(new Date(2026, 2, 5));
  const [{ hour, minute }, setTime] = useState<Time>({ hour: 14, minute: 30 });
  const pickDate = async () => setDate((await open<Date>(<DateDialog value={date} />)) ?? date);
  const pickTime = async () => setTime((await open<Time>(<TimeDialog value={{ hour, minute }} />)) ?? { hour, minute });
  return (
    <div style={{ height: '100%', overflow: 'auto' }}>
      <div className="gallery-samples">
        <Button kind="outlined" onPress={pickDate}>
          {date.toDateString()}
        </Button>
        <Button kind="outlined" onPress={pickTime}>
          {`${hour}:${minute}`}
        </Button>
      </div>
      <DatePickerDialogShowcase />
      <TimePickerDialogShowcase />
    </div>
  );
}
