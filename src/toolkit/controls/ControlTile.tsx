import { type ReactNode, useId } from 'react';
import { ListTile, type ListTileProps } from './ListTile';

export interface ControlTileProps extends Omit<ListTileProps, 'titleId' | 'onPress'> {
  /** Draws the control, which is named by the row's title. */
  control: (titleId: string) => ReactNode;
  side?: 'leading' | 'trailing';
}

/** A row that stands for one control as a whole. */
export function ControlTile({ control, side = 'trailing', ...tile }: ControlTileProps) {
  const id = useId();
  return <ListTile {...tile} {...{ [side]: <span className="tile-control">{control(id)}</span> }} titleId={id} />;
}
