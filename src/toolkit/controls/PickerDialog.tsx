import type { ReactNode } from 'react';
import { Dialog } from 'react-aria-components';
import { useViews } from '../navigation/useViews';
import '../overlays/Dialog.css';
import { Scrim } from '../overlays/Scrim';
import { Button } from './Button';
import './PickerDialog.css';
import './Surface.css';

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
    <>
      <Scrim />
      <Dialog className={`surface dialog picker-dialog ${className}`}>
        {children}
        <div className="dialog-actions">
          <Button kind="text" onPress={() => close()}>
            Cancel
          </Button>
          <Button kind="text" onPress={() => close(picked)}>
            OK
          </Button>
        </div>
      </Dialog>
    </>
  );
}
