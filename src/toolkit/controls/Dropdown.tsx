import { Button } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { IconView } from './IconView';
import './Dropdown.css';
import { type DropdownChoice, useDropdownMenu } from './useDropdownMenu';

export interface DropdownProps<Value extends string>
  extends DropdownChoice<Value>,
    Pick<FieldFrameProps, 'label' | 'icon' | 'border' | 'isFilled'> {
  /** Text shown while no option is chosen. */
  hint?: string;
  isDisabled?: boolean;
}

/** A field with a menu of options. `ComboBox` suits long lists, since its options can be searched. */
export function Dropdown<Value extends string>({
  options,
  value,
  onChange,
  hint = '',
  isDisabled,
  ...frame
}: DropdownProps<Value>) {
  const { chosen, menu } = useDropdownMenu({ options, value, onChange }, frame.label ?? hint);
  const text = chosen?.label ?? hint;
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
              // Keeps the button out of React Aria's slots: a surrounding calendar only knows its own buttons.
              slot={null}
              aria-label={[text, frame.label].join(' ').trim()}
              isDisabled={isDisabled}
              className="touch-target dropdown-press"
            />
          </>
        }
      >
        <span className="field-value">{text}</span>
      </FieldFrame>
    </div>
  );
}
