import type { ReactNode } from 'react';
import { useViews } from '../navigation/useViews';
import { DialogFrame } from '../overlays/DialogFrame';
import { useLook } from '../theme/useLook';
import { Button } from './Button';
import './PickerDialog.css';

export interface PickerDialogProps {
  title: string;
  /** The chosen value, in large letters below the title. */
  headline?: string;
  className: string;
  /** The dialog's result when “OK” is pressed. */
  picked: unknown;
  children: ReactNode;
}

/** The common frame of `DateDialog` and `TimeDialog`. */
export function PickerDialog({ title, headline, className, picked, children }: PickerDialogProps) {
  const { close } = useViews();
  const { material3 } = useLook();
  return (
    <DialogFrame label={title} className={`picker-dialog ${className}`}>
      <header className="picker-header">
        <h2>{title}</h2>
        {headline}
      </header>
      {children}
      <div className="dialog-actions">
        <Button kind="text" onPress={() => close()}>
          {material3 ? 'Cancel' : 'CANCEL'}
        </Button>
        <Button kind="text" onPress={() => close(picked)}>
          OK
        </Button>
      </div>
    </DialogFrame>
  );
}
