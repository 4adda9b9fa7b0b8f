import type { CSSProperties } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { propertyName } from '../../toolkit/theme/customProperties';
import './Swatch.css';

export interface SwatchProps {
  /** What is chosen: nothing has a picture of its own. */
  value: unknown;
  icon?: EditorIconName;
  /** In place of an icon: a role, or a colour as `#rrggbb`. */
  color?: string;
  isCurrent?: boolean;
}

/** The picture of a choice: its colour, or its icon. */
export function Swatch({ value, icon = 'palette_outlined', color, isCurrent }: SwatchProps) {
  const filling = color?.startsWith('#') ? color : color && `var(${propertyName(color)})`;
  return (
    <span
      className="swatch"
      data-current={isCurrent || undefined}
      data-colored={color && true}
      style={{ '--filling': filling } as CSSProperties}
    >
      <IconView icon={editorIcon(value === null ? 'texture_outlined' : icon)} />
    </span>
  );
}
