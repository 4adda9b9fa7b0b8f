import { Button } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { usePopupMenu } from '../overlays/usePopupMenu';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { IconView } from './IconView';
import './Dropdown.css';

export interface DropdownOption<Value extends string> {
  value: Value;
  label: string;
  icon?: Glyph;
  isDisabled?: boolean;
}

export interface DropdownProps<Value extends string>
  extends Pick<FieldFrameProps, 'label' | 'icon' | 'border' | 'isFilled'> {
  options: readonly DropdownOption<Value>[];
  /** A value that no option has shows the hint. */
  value: Value | null;
  onChange?: (value: Value) => void;
  hint?: string;
  isDisabled?: boolean;
}

/** One choice out of a list that fits a menu. */
export function Dropdown<Value extends string>({
  options,
  value,
  onChange,
  hint = '',
  isDisabled,
  ...frame
}: DropdownProps<Value>) {
  const selected = options.findIndex((option) => option.value === value);
  const chosen = options[selected];
  const text = chosen?.label ?? hint;
  const menu = usePopupMenu(
    {
      label: frame.label ?? hint,
      entries: options.map(({ label, icon, isDisabled }) => ({ label, isDisabled, leading: <IconView icon={icon} /> })),
      selected: chosen && selected,
      onPick: (index) => onChange?.(options[index]!.value),
    },
    'dropdown',
  );
  return (
    <div className="field dropdown" data-disabled={isDisabled || undefined}>
      <FieldFrame
        {...frame}
        icon={frame.icon ?? chosen?.icon}
        hasValue={text !== ''}
        trailing={
          <>
            <IconView icon={editorIcon('arrow_drop_down')} />
            <Button
              {...menu}
              // Takes no part in what stands around it, such as a calendar with buttons of its own.
              slot={null}
              aria-label={[text, frame.label].join(' ').trim()}
              isDisabled={isDisabled}
              className="touch-target dropdown-button"
            />
          </>
        }
      >
        <span className="field-value">{text}</span>
      </FieldFrame>
    </div>
  );
}
