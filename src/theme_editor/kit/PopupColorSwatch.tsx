import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { labelColorOn } from '../../theming/labelColorOn';
import { IconView } from '../../toolkit/controls/IconView';
import { type Argb, cssColor, withOpacity } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme } from '../../toolkit/theme/Theme';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import './PopupColorSwatch.css';

export interface PopupColorSwatchProps {
  /** What is chosen: nothing has a picture of its own. */
  value: unknown;
  icon?: EditorIconName | null;
  /** In place of an icon. */
  picture?: ReactNode;
  /** Without an icon, or behind it: a role, or any colour of CSS. */
  color?: string;
  isCurrent?: boolean;
}

const isRole = (color: string) => /^\w+$/.test(color);

/** What is printed on a colour. On one that only CSS can tell, the style sheet decides. */
function inkOn(color: string, { colors, themeColors }: Theme): string | undefined {
  const all: Record<string, Argb> = { ...themeColors, ...colors };
  const known = isRole(color) ? all[color] : color.startsWith('#') && Number(`0xff${color.slice(1)}`);
  return known ? cssColor(withOpacity(labelColorOn(known), 0.8)) : undefined;
}

/** The picture of a choice: its colour, or its icon. */
export const PopupColorSwatch = observer(function PopupColorSwatch(props: PopupColorSwatchProps) {
  const { value, icon, picture, color, isCurrent } = props;
  const theme = useThemeSource();
  // Follows the answer, not each step of a dragged setting.
  const ink = computed(() => color && inkOn(color, theme.get())).get();
  const filling = color && isRole(color) ? `var(${propertyName(color)})` : color;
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
