import { Radio as AriaRadio, type RadioProps as AriaRadioProps } from 'react-aria-components';
import './Radio.css';
import './ownInput.css';

export interface RadioProps extends Omit<AriaRadioProps, 'children' | 'className'> {
  /** Read out, not shown; `RadioTile` shows its title. */
  label?: string;
}

/** One choice of the `RadioGroup` around it. */
export function Radio({ label, ...control }: RadioProps) {
  return (
    <AriaRadio aria-label={label} {...control} className="ink touch-target radio">
      <span className="radio-ring" />
    </AriaRadio>
  );
}
