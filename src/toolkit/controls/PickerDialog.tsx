import type { ReactNode } from 'react';
import { useViews } from '../navigation/useViews';
import { DialogFrame } from '../overlays/DialogFrame';
import { useLook } from '../theme/useLook';
import { Button } from './Button';
import './PickerDialog.css';

export interface PickerDialogProps {
  title: string;
  /** Stands in large letters under the title. */
  headline?: string;
  className: string;
  /** What the dialog closes with at OK. */
  picked: unknown;
  children: ReactNode;
}

/** What the dialogs that pick a date or a time have in common. */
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
