import { type ReactNode, useId } from 'react';
import { ListTile, type ListTileProps } from './ListTile';

export interface ControlTileProps extends Omit<ListTileProps, 'onPress'> {
  /** Renders the control. Its argument is the id of the row's title, for the control's `aria-labelledby`. */
  control: (titleId: string) => ReactNode;
  side?: 'leading' | 'trailing';
}

/** A row that operates its control, such as a switch, wherever it is pressed. */
export function ControlTile({ control, side = 'trailing', titleId, ...tile }: ControlTileProps) {
  const ownId = useId();
  const id = titleId ?? ownId;
  return <ListTile {...tile} {...{ [side]: <span className="tile-control">{control(id)}</span> }} titleId={id} />;
}
