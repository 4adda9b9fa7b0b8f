import { observer } from 'mobx-react-lite';
import { editorIcon } from '../catalogues/icons/editorIcons';
import type { Color } from '../model/color';
import { IconView } from '../toolkit/controls/IconView';
import { ListTile } from '../toolkit/controls/ListTile';
import { useViews } from '../toolkit/navigation/useViews';
import { ColorDot } from './color/ColorDot';
import { colorDescription } from './color/colorDescription';
import { MATERIAL_BLUE, type PickColorOptions, pickColor } from './color/pickColor';
import { type RowAction, RowButton } from './RowButton';

export interface ColorFieldProps<Value extends Color | null = Color | null>
  extends Pick<PickColorOptions<Value>, 'onChange' | 'isOpaque' | 'remember'> {
  label: string;
  value: Value;
  /** What it means that there is no colour. Without it that shows as blue. */
  absent?: string;
  action?: RowAction;
}

function ColorRow<Value extends Color | null>(field: ColorFieldProps<Value>) {
  const { label, value, onChange, isOpaque, remember, absent, action } = field;
  const views = useViews();
  const isAbsent = value === null && absent !== undefined;
  const color = value ?? MATERIAL_BLUE;
  return (
    <ListTile
      title={label}
      subtitle={isAbsent ? absent : colorDescription(color)}
      trailing={
        <>
          <RowButton row={label} action={action} />
          {isAbsent ? <IconView icon={editorIcon('palette_outlined')} /> : <ColorDot color={color} />}
        </>
      }
      onPress={() => pickColor(views, { title: 'Color', color: value, onChange, isOpaque, remember })}
    />
  );
}

/** A colour with its names; a tap opens the picker. */
export const ColorField = observer(ColorRow);
