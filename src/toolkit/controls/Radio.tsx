import { Radio as AriaRadio, type RadioProps as AriaRadioProps } from 'react-aria-components';
import './Radio.css';
import './nativeInput.css';

export interface RadioProps extends Omit<AriaRadioProps, 'children' | 'className'> {
  /** Only screen readers get this label; `RadioTile` has a visible title. */
  label?: string;
}

/** A radio button works only inside a `RadioGroup`. */
export function Radio({ label, ...control }: RadioProps) {
  return (
    <AriaRadio aria-label={label} {...control} className="ink touch-target radio">
      <span className="radio-ring" />
    </AriaRadio>
  );
}
