import type { ReactNode } from 'react';
import { Button, type ButtonProps } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import { Tooltip } from './Tooltip';
import './IconButton.css';

export interface IconButtonProps extends Omit<ButtonProps, 'children' | 'className'> {
  /** Says what the button does, as its tooltip and for screen readers. */
  label: string;
  icon?: Glyph;
  /** Replaces `icon`, for example by an icon with a badge. */
  children?: ReactNode;
  iconSize?: number;
  kind?: 'standard' | 'filled' | 'tonal' | 'outlined';
  /** Given, even as false, `isSelected` makes the button a toggle. */
  isSelected?: boolean;
  selectedIcon?: Glyph;
  hasTooltip?: boolean;
}

export function IconButton({
  label,
  icon,
  children,
  iconSize,
  kind = 'standard',
  isSelected,
  selectedIcon = icon,
  hasTooltip = true,
  ...button
}: IconButtonProps) {
  const pressable = (
    <Button
      {...button}
      aria-label={label}
      aria-pressed={isSelected}
      className={`ink touch-target icon-button ${kind}-icon-button`}
      data-selected={isSelected || undefined}
    >
      {children ?? <IconView icon={isSelected ? selectedIcon : icon} size={iconSize} />}
    </Button>
  );
  return hasTooltip ? <Tooltip text={label}>{pressable}</Tooltip> : pressable;
}
