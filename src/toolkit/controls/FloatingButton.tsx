import { Button, type ButtonProps } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import { Tooltip } from './Tooltip';
import './Surface.css';
import './FloatingButton.css';

export interface FloatingButtonProps extends Omit<ButtonProps, 'children' | 'className'> {
  icon?: Glyph;
  label: string;
  /** Only the extended button shows its label; the other sizes have it as a tooltip. */
  size?: 'small' | 'normal' | 'large' | 'extended';
  /** Reduces an extended button to its icon, to cover less of the page. */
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
