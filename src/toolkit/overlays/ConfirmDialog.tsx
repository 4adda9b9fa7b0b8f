import { type ReactNode, useState } from 'react';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import { useViews } from '../navigation/useViews';
import { Dialog } from './Dialog';

export interface ConfirmDialogProps {
  title: string;
  confirmLabel?: string;
  cancelLabel?: string;
  /** Work that has to be done before the dialog closes with "Yes". Until then the owner can still cancel. */
  work?: Promise<unknown>;
  children?: ReactNode;
}

/** `await open<boolean>(<ConfirmDialog … />)` is true when the owner agreed. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { title, confirmLabel = 'Yes', cancelLabel = 'No', work, children } = props;
  const { close } = useViews();
  const [isWaiting, setWaiting] = useState(false);
  const confirm = async () => {
    if (work) {
      setWaiting(true);
      await work;
    }
    close(true);
  };
  const actions = (
    <>
      <Button kind="text" onPress={() => close()}>
        {cancelLabel}
      </Button>
      <Button kind="text" aria-label={confirmLabel} isPending={isWaiting} onPress={confirm}>
        {isWaiting ? <ProgressCircle label="Please wait.." size={22} thickness={2} /> : confirmLabel}
      </Button>
    </>
  );
  return (
    <Dialog title={title} actions={actions}>
      {children}
    </Dialog>
  );
}
