import type { ReactNode } from 'react';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import '../controls/Surface.css';
import './SnackBar.css';

export interface SnackBarProps {
  text: string;
  /** Stands before the text. */
  leading?: ReactNode;
  kind?: 'normal' | 'error';
  /** Shows that work goes on. */
  isBusy?: boolean;
  action?: { label: string; onPress(): void };
  /** Fills the lower edge instead of floating over it. */
  isFixed?: boolean;
}

/** What a toast looks like; `useToasts` shows one. */
export function SnackBar({ text, leading, kind, isBusy, action, isFixed }: SnackBarProps) {
  return (
    <div className="surface snack-bar" data-kind={kind} data-fixed={isFixed || undefined}>
      {leading}
      <p>{text}</p>
      {isBusy && <ProgressCircle size={20} thickness={2} color="currentcolor" />}
      {action && (
        <Button kind="text" onPress={action.onPress}>
          {action.label}
        </Button>
      )}
    </div>
  );
}
