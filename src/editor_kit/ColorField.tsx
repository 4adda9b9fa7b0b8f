import { observer } from 'mobx-react-lite';
import type { Color } from '../model/color';
import { ListTile } from '../toolkit/controls/ListTile';
import { editedBrightness } from '../toolkit/navigation/edited';
import { useViews } from '../toolkit/navigation/useViews';
import type { Theme } from '../toolkit/theme/Theme';
import { useThemes } from '../toolkit/theme/ThemeScope';
import { useLook } from '../toolkit/theme/useLook';
import { ColorDot } from './color/ColorDot';
import type { ColorPickerDialogProps } from './color/ColorPickerDialog';
import { colorDescription } from './color/colorDescription';
import { MATERIAL_BLUE, pickColor } from './color/pickColor';
import { type RowAction, RowButton } from './RowButton';

export interface ColorFieldProps extends Pick<ColorPickerDialogProps, 'onChange' | 'isOpaque'> {
  label: string;
  value: Color | null;
  /** The colour in force while `value` is null. Without this function, null shows as Material blue. */
  inTheme?: (theme: Theme) => Color;
  action?: RowAction;
}

export const ColorField = observer(function ColorField(field: ColorFieldProps) {
  const { label, value, onChange, isOpaque, inTheme, action } = field;
  const views = useViews();
  const themes = useThemes();
  const { brightness } = useLook();
  const isAsInTheme = value === null && inTheme !== undefined;
  const color = value ?? inTheme?.(themes.theme(editedBrightness() ?? brightness)) ?? MATERIAL_BLUE;
  return (
    <ListTile
      title={label}
      subtitle={isAsInTheme ? 'As in the theme' : colorDescription(color)}
      trailing={
        <>
          <RowButton row={label} action={action} />
          <ColorDot color={color} />
        </>
      }
      onPress={() => pickColor(views, { title: 'Color', color, onChange, isOpaque })}
    />
  );
});
