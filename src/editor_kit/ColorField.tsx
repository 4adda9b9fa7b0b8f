import { observer } from 'mobx-react-lite';
import type { Color } from '../model/color';
import { ListTile } from '../toolkit/controls/ListTile';
import { useViews } from '../toolkit/navigation/useViews';
import { ColorDot } from './color/ColorDot';
import { colorDescription } from './color/colorDescription';
import { MATERIAL_BLUE, pickColor } from './color/pickColor';

export interface ColorFieldProps<Value extends Color | null = Color | null> {
  label: string;
  /** Nothing shows blue. */
  value: Value;
  onChange: (color: Color | Value) => void;
  isOpaque?: boolean;
}

function ColorRow<Value extends Color | null>({ label, value, onChange, isOpaque }: ColorFieldProps<Value>) {
  const views = useViews();
  const color = value ?? MATERIAL_BLUE;
  return (
    <ListTile
      title={label}
      subtitle={colorDescription(color)}
      trailing={<ColorDot color={color} />}
      onPress={() => pickColor(views, { title: 'Color', color: value, onChange, isOpaque })}
    />
  );
}

/** A colour with its names; a tap opens the picker. */
export const ColorField = observer(ColorRow);
