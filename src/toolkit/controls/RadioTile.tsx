import { useId } from 'react';
import { ListTile, type ListTileProps } from './ListTile';
import { Radio } from './Radio';

export interface RadioTileProps
  extends Pick<ListTileProps, 'title' | 'subtitle' | 'trailing' | 'isSelected' | 'isDisabled' | 'isDense' | 'style'> {
  value: string;
}

/** A row of the `RadioGroup` around it. `isSelected` colours the row, whatever is chosen. */
export function RadioTile({ value, isDisabled, ...tile }: RadioTileProps) {
  const id = useId();
  return (
    <ListTile
      {...tile}
      titleId={id}
      isDisabled={isDisabled}
      leading={
        <span className="tile-control">
          <Radio value={value} isDisabled={isDisabled} aria-labelledby={id} />
        </span>
      }
    />
  );
}
