import { useState } from 'react';
import { Button, type ButtonProps } from '../toolkit/controls/Button';
import { ProgressCircle } from '../toolkit/controls/ProgressCircle';
import { useToasts } from '../toolkit/overlays/useToasts';
import './BottomButton.css';

export interface BottomButtonProps {
  label: string;
  kind?: ButtonProps['kind'];
  onPress: () => unknown;
}

/** Shows an error when `onPress` fails. `onPress` itself reports a success. */
export function BottomButton({ label, kind, onPress }: BottomButtonProps) {
  const toasts = useToasts();
  const [isBusy, setBusy] = useState(false);
  const press = async () => {
    setBusy(true);
    try {
      await onPress();
    } catch (error) {
      toasts.show({ kind: 'error', text: `Error ${error instanceof Error ? error.message : error}` });
      throw error;
    } finally {
      setBusy(false);
    }
  };
  return (
    <div className="bottom-button">
      <Button aria-label={label} kind={kind} isPending={isBusy} onPress={press}>
        {isBusy ? <ProgressCircle size={22} thickness={2} /> : label}
      </Button>
    </div>
  );
}
