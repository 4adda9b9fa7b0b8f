import type { ReactNode } from 'react';
import { Button } from '../controls/Button';
import { ProgressCircle } from '../controls/ProgressCircle';
import '../controls/Surface.css';
import './SnackBar.css';

export interface SnackBarProps {
  text: string;
  leading?: ReactNode;
  /** `work` is under way, and shows a progress circle after the text. */
  kind?: 'error' | 'work';
  action?: { label: string; onPress?(): void };
  /** Fills the lower edge of the page instead of floating above it. */
  isFixed?: boolean;
}

/** Only the look of a toast; call `useToasts` to show one. */
export function SnackBar({ text, leading, kind, action, isFixed }: SnackBarProps) {
  return (
    <div className="surface snack-bar" data-kind={kind} data-fixed={isFixed || undefined}>
      {leading}
      <p>{text}</p>
      {kind === 'work' && <ProgressCircle size={20} thickness={2} color="currentcolor" />}
      {action && (
        <Button kind="text" onPress={action.onPress}>
          {action.label}
        </Button>
      )}
    </div>
  );
}
