import { ControlTile } from './ControlTile';
import type { ListTileProps } from './ListTile';
import { Switch, type SwitchProps } from './Switch';

export interface SwitchTileProps
  extends Pick<ListTileProps, 'leading' | 'title' | 'titleId' | 'besideTitle' | 'subtitle' | 'isDense' | 'style'>,
    Pick<SwitchProps, 'icon' | 'isSelected' | 'onChange' | 'isDisabled'> {}

export function SwitchTile({ icon, isSelected, onChange, ...tile }: SwitchTileProps) {
  const control = { icon, isSelected, onChange, isDisabled: tile.isDisabled };
  return <ControlTile {...tile} control={(titleId) => <Switch {...control} aria-labelledby={titleId} />} />;
}
