import { Button } from '../toolkit/controls/Button';
import { useToasts } from '../toolkit/overlays/useToasts';

/** What can be done in a row beside what a tap on it does, as to take away what is set there. */
export interface RowAction {
  label: string;
  /** Gives the way back, where something was taken away. */
  do: () => (() => void) | undefined;
}

export interface RowButtonProps {
  /** The row's label. */
  row: string;
  action?: RowAction;
}

export function RowButton({ row, action }: RowButtonProps) {
  const toasts = useToasts();
  if (!action) return;
  const press = () => {
    const undo = action.do();
    if (undo) toasts.offerUndo(`${row} removed`, undo);
  };
  return (
    <Button kind="text" aria-label={`${action.label} ${row}`} onPress={press}>
      {action.label}
    </Button>
  );
}
