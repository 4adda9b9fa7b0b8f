import { CheckBox, type CheckBoxProps } from './CheckBox';
import { ControlTile } from './ControlTile';
import type { ListTileProps } from './ListTile';

export interface CheckBoxTileProps
  extends Pick<ListTileProps, 'leading' | 'title' | 'subtitle' | 'isDense' | 'style'>,
    Pick<CheckBoxProps, 'isSelected' | 'isIndeterminate' | 'onChange' | 'isDisabled'> {}

export function CheckBoxTile({ isSelected, isIndeterminate, onChange, ...tile }: CheckBoxTileProps) {
  const control = { isSelected, isIndeterminate, onChange, isDisabled: tile.isDisabled };
  return <ControlTile {...tile} control={(titleId) => <CheckBox {...control} aria-labelledby={titleId} />} />;
}
