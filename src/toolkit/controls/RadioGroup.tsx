import type { ReactNode } from 'react';
import { RadioGroup as AriaRadioGroup } from 'react-aria-components';

export interface RadioGroupProps<Value extends string> {
  label: string;
  /** The value of the selected radio button; null selects none. */
  value: Value | null;
  onChange?: (value: Value) => void;
  isDisabled?: boolean;
  /** `Radio`s or `RadioTile`s; other content may stand between them. */
  children: ReactNode;
}

export function RadioGroup<Value extends string>({ label, onChange, children, ...group }: RadioGroupProps<Value>) {
  return (
    <AriaRadioGroup {...group} aria-label={label} className="" onChange={(value) => onChange?.(value as Value)}>
      {children}
    </AriaRadioGroup>
  );
}
