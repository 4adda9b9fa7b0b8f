import { Button, type ButtonProps } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import { Tooltip } from './Tooltip';
import './Surface.css';
import './FloatingButton.css';

export interface FloatingButtonProps extends Omit<ButtonProps, 'children' | 'className'> {
  icon?: Glyph;
  label: string;
  /** The extended button shows its label; the others have it as their tooltip. */
  size?: 'small' | 'normal' | 'large' | 'extended';
  /** An extended button that makes room: it keeps its shape and shows its icon only. */
  isCollapsed?: boolean;
}

export function FloatingButton({ icon, label, size = 'normal', isCollapsed, ...button }: FloatingButtonProps) {
  const showsLabel = size === 'extended' && !isCollapsed;
  const pressable = (
    <Button
      {...button}
      aria-label={label}
      className={`ink touch-target surface floating-button ${size}-floating-button`}
      data-collapsed={isCollapsed || undefined}
    >
      <IconView icon={icon} />
      {showsLabel && label}
    </Button>
  );
  return showsLabel ? pressable : <Tooltip text={label}>{pressable}</Tooltip>;
}
