import { Button } from '../toolkit/controls/Button';
import { useToasts } from '../toolkit/overlays/useToasts';

/** A row's second action, such as removing what is set there. */
export interface RowAction {
  label: string;
  /** Returns the function that undoes the action, if it removed something. */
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
