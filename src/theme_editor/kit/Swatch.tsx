import type { CSSProperties } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { ThemeInput } from '../../theming/ThemeInput';
import { IconView } from '../../toolkit/controls/IconView';
import { propertyName } from '../../toolkit/theme/customProperties';
import './Swatch.css';
import type { Choice } from './ThemePanel';
import { textOf } from './useSetting';

export interface SwatchProps {
  choice: Choice<unknown>;
  theme: ThemeInput;
  isCurrent?: boolean;
}

/** The picture of a choice: its colour, or its icon. */
export function Swatch({ choice: { value, icon, color }, theme, isCurrent }: SwatchProps) {
  const name = textOf(color, theme);
  const filling = name?.startsWith('#') ? name : name && `var(${propertyName(name)})`;
  return (
    <span
      className="swatch"
      data-current={isCurrent || undefined}
      data-colored={name && true}
      style={{ '--filling': filling } as CSSProperties}
    >
      <IconView icon={editorIcon(value === null ? 'texture_outlined' : (icon ?? 'palette_outlined'))} />
    </span>
  );
}
