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
}

export function FloatingButton({ icon, label, size = 'normal', ...button }: FloatingButtonProps) {
  const isExtended = size === 'extended';
  const pressable = (
    <Button
      {...button}
      aria-label={label}
      className={`ink touch-target surface floating-button ${size}-floating-button`}
    >
      <IconView icon={icon} />
      {isExtended && label}
    </Button>
  );
  return isExtended ? pressable : <Tooltip text={label}>{pressable}</Tooltip>;
}
