import { useState } from 'react';
import { Button, ListBox, ListBoxItem, Popover, Select, type SelectProps, SelectValue } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { useCloseOnBack } from '../navigation/usePages';
import { useOverlayLayer } from '../theme/ThemeScope';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { IconView } from './IconView';
import './Surface.css';
import './Dropdown.css';

export interface DropdownOption<Value extends string> {
  value: Value;
  label: string;
  icon?: Glyph;
  isDisabled?: boolean;
}

export interface DropdownProps<Value extends string>
  extends Omit<FieldFrameProps, 'trailing'>,
    Pick<SelectProps, 'isDisabled' | 'autoFocus'> {
  options: readonly DropdownOption<Value>[];
  /** A value that no option has shows the hint. */
  value: Value | null;
  onChange?: (value: Value) => void;
  hint?: string;
}

/** One choice out of a list that fits a menu. */
export function Dropdown<Value extends string>({
  options,
  value,
  onChange,
  hint = '',
  isDisabled,
  autoFocus,
  ...frame
}: DropdownProps<Value>) {
  const layer = useOverlayLayer();
  const [isOpen, setOpen] = useState(false);
  useCloseOnBack(isOpen, () => setOpen(false));
  const chosen = options.find((option) => option.value === value);
  return (
    <Select
      aria-label={frame.label ? undefined : hint || 'Choose'}
      className="field dropdown"
      placeholder={hint}
      value={chosen?.value ?? null}
      onChange={(key) => onChange?.(key as Value)}
      isOpen={isOpen}
      onOpenChange={setOpen}
      isDisabled={isDisabled}
      isInvalid={Boolean(frame.error)}
      autoFocus={autoFocus}
    >
      <FieldFrame
        {...frame}
        icon={frame.icon ?? chosen?.icon}
        hasValue={Boolean(chosen ?? hint)}
        trailing={
          <>
            <IconView icon={editorIcon('arrow_drop_down')} />
            <Button className="touch-target dropdown-button" />
          </>
        }
      >
        <SelectValue className="field-value">{chosen?.label ?? hint}</SelectValue>
      </FieldFrame>
      <Popover className="surface dropdown-menu" boundaryElement={layer} offset={4}>
        <ListBox items={options.map((option) => ({ ...option, id: option.value }))}>
          {({ id, label, icon, isDisabled }) => (
            <ListBoxItem id={id} textValue={label} isDisabled={isDisabled} className="ink dropdown-option">
              <IconView icon={icon} />
              {label}
            </ListBoxItem>
          )}
        </ListBox>
      </Popover>
    </Select>
  );
}
