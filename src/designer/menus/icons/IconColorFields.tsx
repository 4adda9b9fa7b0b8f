import { observer } from 'mobx-react-lite';
import { drawnColors, rolesOfIcon } from '../../../blocks/preview/iconColors';
import { ColorField } from '../../../editor_kit/ColorField';
import type { PanelRow } from '../../../editor_kit/Panel';
import type { IconStyle } from '../../../model/menuItem';
import { useThemeSource } from '../../../toolkit/theme/ThemeScope';
import type { Look } from './allIcons';

interface IconColorFieldsProps {
  /** The icon whose colours are shown. */
  icon: IconStyle;
  /** Gives this icon, or all that the rows are for, another look. */
  restyle: (lookOf: (icon: IconStyle) => Look) => void;
}

/**
 * The colours of an icon and of the card behind it. While `style` names colours of the theme, these are shown. Picking
 * a colour clears `style`, which would override the picked one, and keeps the other colour as it was drawn.
 */
export const IconColorFields = observer(function IconColorFields(props: IconColorFieldsProps) {
  const { icon, restyle } = props;
  const theme = useThemeSource();
  const fieldOf = (label: string, name: 'color' | 'backgroundColor') => (
    <ColorField
      label={label}
      value={rolesOfIcon(icon) ? null : icon[name]}
      inTheme={(shown) => drawnColors(icon, shown)[name]}
      onChange={(color) => restyle((each) => ({ ...drawnColors(each, theme.get()), [name]: color, style: null }))}
    />
  );
  return (
    <>
      {fieldOf('Icon Color', 'color')}
      {fieldOf('Background Color', 'backgroundColor')}
    </>
  );
});

export const iconColorsRow: PanelRow<IconStyle> = {
  control: 'custom',
  draw: (icon) => <IconColorFields icon={icon} restyle={(lookOf) => Object.assign(icon, lookOf(icon))} />,
};
