import type { CSSProperties, ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { propertyName } from '../../toolkit/theme/customProperties';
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

/** The picture of a choice: its colour, or its icon. */
export function PopupColorSwatch({ value, icon, picture, color, isCurrent }: PopupColorSwatchProps) {
  const filling = color && /^\w+$/.test(color) ? `var(${propertyName(color)})` : color;
  return (
    <span
      className="popup-color-swatch"
      data-current={isCurrent || undefined}
      data-colored={color && true}
      style={{ '--filling': filling } as CSSProperties}
    >
      {picture ?? <IconView icon={editorIcon(value === null ? 'texture_outlined' : (icon ?? 'palette_outlined'))} />}
    </span>
  );
}
