import type { ReactNode } from 'react';
import { Button, ToggleButton } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import './Chip.css';

export interface ChipProps {
  children: string;
  icon?: Glyph;
  /** Shown instead of `icon`. */
  avatar?: ReactNode;
  /** Makes the chip a button. Chips with `isSelected` or `onChange` are toggles and ignore it. */
  onPress?: () => void;
  isSelected?: boolean;
  onChange?: (isSelected: boolean) => void;
  /** Shows a check mark while the chip is selected, as Material's filter chips do. */
  hasCheckMark?: boolean;
  onDelete?: () => void;
  isDisabled?: boolean;
}

export function Chip({
  children,
  icon,
  avatar,
  onPress,
  isSelected,
  onChange,
  hasCheckMark,
  onDelete,
  isDisabled,
}: ChipProps) {
  const content = (
    <>
      {hasCheckMark && isSelected ? <IconView icon={editorIcon('check')} /> : (avatar ?? <IconView icon={icon} />)}
      <span className="chip-label">{children}</span>
    </>
  );
  const isToggle = isSelected !== undefined || onChange !== undefined;
  return (
    <span className="chip" data-selected={isSelected || undefined} data-disabled={isDisabled || undefined}>
      {isToggle ? (
        <ToggleButton {...{ isSelected, onChange, isDisabled }} className="ink touch-target chip-body">
          {content}
        </ToggleButton>
      ) : onPress ? (
        <Button {...{ onPress, isDisabled }} className="ink touch-target chip-body">
          {content}
        </Button>
      ) : (
        <span className="chip-body">{content}</span>
      )}
      {onDelete && (
        <Button
          aria-label={`Remove ${children}`}
          onPress={onDelete}
          isDisabled={isDisabled}
          className="ink touch-target chip-delete"
        >
          <IconView icon={editorIcon('close')} size={18} />
        </Button>
      )}
    </span>
  );
}
