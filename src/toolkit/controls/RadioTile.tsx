import { ControlTile } from './ControlTile';
import type { ListTileProps } from './ListTile';
import { Radio } from './Radio';

export interface RadioTileProps
  extends Pick<ListTileProps, 'title' | 'subtitle' | 'trailing' | 'isSelected' | 'isDisabled' | 'isDense' | 'style'> {
  value: string;
}

/**
 * A `RadioTile` works only inside a `RadioGroup`, which decides what is chosen; `isSelected` merely colours the row.
 */
export function RadioTile({ value, ...tile }: RadioTileProps) {
  const control = { value, isDisabled: tile.isDisabled };
  return (
    <ControlTile {...tile} side="leading" control={(titleId) => <Radio {...control} aria-labelledby={titleId} />} />
  );
}
