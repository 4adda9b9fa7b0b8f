import { useId } from 'react';
import { CheckBox, type CheckBoxProps } from './CheckBox';
import { ListTile, type ListTileProps } from './ListTile';

export interface CheckBoxTileProps
  extends Pick<ListTileProps, 'leading' | 'title' | 'subtitle' | 'isDense' | 'style'>,
    Pick<CheckBoxProps, 'isSelected' | 'isIndeterminate' | 'onChange' | 'isDisabled'> {}

export function CheckBoxTile({ isSelected, isIndeterminate, onChange, isDisabled, ...tile }: CheckBoxTileProps) {
  const id = useId();
  const control = { isSelected, isIndeterminate, onChange, isDisabled };
  return (
    <ListTile
      {...tile}
      titleId={id}
      isDisabled={isDisabled}
      trailing={
        <span className="tile-control">
          <CheckBox {...control} aria-labelledby={id} />
        </span>
      }
    />
  );
}
