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
  /** What is chosen: nothing has a picture of its own. */
  value: unknown;
  icon?: EditorIconName | null;
  /** In place of an icon. */
  picture?: ReactNode;
  /** Without an icon, or behind it: a role, or a colour as `#004881`. */
  color?: string;
  /** How much darker than that it is, in percent. */
  shade?: number;
  isCurrent?: boolean;
}

const isRole = (color: string) => /^\w+$/.test(color);

function argbOf(color: string, { colors, themeColors }: Theme): Argb {
  if (!isRole(color)) return Number(`0xff${color.slice(1)}`);
  return colors[color as SchemeColorRole] ?? themeColors[color as ThemeColorName];
}

/** The picture of a choice: its colour, or its icon. */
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
