import type { ReactNode } from 'react';
import { Button } from '../controls/Button';
import { useViews } from '../navigation/useViews';
import { Dialog } from './Dialog';

export interface ConfirmDialogProps {
  title: string;
  confirmLabel?: string;
  cancelLabel?: string;
  children?: ReactNode;
}

/** `await open<boolean>(<ConfirmDialog … />)` is true when the owner agreed. */
export function ConfirmDialog({ title, confirmLabel = 'Yes', cancelLabel = 'No', children }: ConfirmDialogProps) {
  const { close } = useViews();
  const actions = (
    <>
      <Button kind="text" onPress={() => close()}>
        {cancelLabel}
      </Button>
      <Button kind="text" onPress={() => close(true)}>
        {confirmLabel}
      </Button>
    </>
  );
  return (
    <Dialog title={title} actions={actions}>
      {children}
    </Dialog>
  );
}
