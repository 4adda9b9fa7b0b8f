import { useId } from 'react';
import { ListTile, type ListTileProps } from './ListTile';
import { Switch, type SwitchProps } from './Switch';

export interface SwitchTileProps
  extends Pick<ListTileProps, 'leading' | 'title' | 'besideTitle' | 'subtitle' | 'isDense' | 'style'>,
    Pick<SwitchProps, 'icon' | 'isSelected' | 'onChange' | 'isDisabled'> {}

export function SwitchTile({ icon, isSelected, onChange, isDisabled, ...tile }: SwitchTileProps) {
  const id = useId();
  const control = { icon, isSelected, onChange, isDisabled };
  return (
    <ListTile
      {...tile}
      titleId={id}
      isDisabled={isDisabled}
      trailing={
        <span className="tile-control">
          <Switch {...control} aria-labelledby={id} />
        </span>
      }
    />
  );
}
