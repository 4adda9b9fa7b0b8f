import type { ReactNode } from 'react';
import { useViews } from '../navigation/useViews';
import { DialogFrame } from '../overlays/DialogFrame';
import { Button } from './Button';
import './PickerDialog.css';

export interface PickerDialogProps {
  className: string;
  /** What the dialog closes with at OK. */
  picked: unknown;
  children: ReactNode;
}

/** What the dialogs that pick a date or a time have in common. */
export function PickerDialog({ className, picked, children }: PickerDialogProps) {
  const { close } = useViews();
  return (
    <DialogFrame className={`picker-dialog ${className}`}>
      {children}
      <div className="dialog-actions">
        <Button kind="text" onPress={() => close()}>
          Cancel
        </Button>
        <Button kind="text" onPress={() => close(picked)}>
          OK
        </Button>
      </div>
    </DialogFrame>
  );
}
