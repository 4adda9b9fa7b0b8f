import { Button } from '../toolkit/controls/Button';

/** What can be done in a row beside what a tap on it does, as to take away what is set there. */
export interface RowAction {
  label: string;
  do: () => void;
}

export interface RowButtonProps {
  /** The row's label. */
  row: string;
  action?: RowAction;
}

export const RowButton = ({ row, action }: RowButtonProps) =>
  action && (
    <Button kind="text" aria-label={`${action.label} ${row}`} onPress={action.do}>
      {action.label}
    </Button>
  );
