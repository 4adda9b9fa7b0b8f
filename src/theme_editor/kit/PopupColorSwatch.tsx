import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { type Argb, cssColor, inkOn, withOpacity } from '../../toolkit/theme/color';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme, ThemeColorName } from '../../toolkit/theme/Theme';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { darker } from './darker';
import './PopupColorSwatch.css';

export interface PopupColorSwatchProps {
  /** The value that the swatch stands for. Null always gets the same icon. */
  value: unknown;
  icon?: EditorIconName | null;
  /** Replaces the icon. */
  picture?: ReactNode;
  /** Fills the swatch. It is the name of a colour role, or a colour such as `#004881`. */
  color?: string;
  /** Darkens the colour by this many percent. */
  shade?: number;
  isCurrent?: boolean;
}

const isRole = (color: string) => /^\w+$/.test(color);

function argbOf(color: string, { colors, themeColors }: Theme): Argb {
  if (!isRole(color)) return Number(`0xff${color.slice(1)}`);
  return colors[color as SchemeColorRole] ?? themeColors[color as ThemeColorName];
}

/** Shows a value in a menu or row by its colour or icon. */
export const PopupColorSwatch = observer(function PopupColorSwatch(props: PopupColorSwatchProps) {
  const { value, icon, picture, color, shade = 0, isCurrent } = props;
  const paintIn = (theme: Theme) => darker(argbOf(color!, theme), shade);
  const ink = useFromTheme((theme) => color && cssColor(withOpacity(inkOn(paintIn(theme)), 0.8)));
  const filling = useFromTheme((theme) => {
    if (shade) return cssColor(paintIn(theme));
    return color && isRole(color) ? `var(${propertyName(color)})` : color;
  });
  return (
    <span
      className="popup-color-swatch"
      data-current={isCurrent || undefined}
      data-colored={color && true}
      style={{ '--filling': filling, '--ink': ink } as CSSProperties}
    >
      {picture ?? <IconView icon={editorIcon(value === null ? 'texture_outlined' : (icon ?? 'palette_outlined'))} />}
    </span>
  );
});
