import { Checkbox, type CheckboxProps } from 'react-aria-components';
import './CheckBox.css';
import './nativeInput.css';

export interface CheckBoxProps extends Omit<CheckboxProps, 'children' | 'className'> {
  /** Only screen readers get this label; `CheckBoxTile` has a visible title. */
  label?: string;
}

export function CheckBox({ label, ...control }: CheckBoxProps) {
  return (
    <Checkbox aria-label={label} {...control} className="ink touch-target check-box">
      <svg viewBox="0 0 18 18" aria-hidden="true" className="check-box-mark">
        <path d={control.isIndeterminate ? 'M4 9h10' : 'M3.5 9.5l3.5 3.5l7.5 -7.5'} />
      </svg>
    </Checkbox>
  );
}
