import type { ReactNode } from 'react';
import { RadioGroup as AriaRadioGroup } from 'react-aria-components';

export interface RadioGroupProps<Value extends string> {
  label: string;
  /** Null leaves all off. */
  value: Value | null;
  onChange?: (value: Value) => void;
  isDisabled?: boolean;
  /** `RadioTile`s or `Radio`s, with anything between them. */
  children: ReactNode;
}

export function RadioGroup<Value extends string>({ label, onChange, children, ...group }: RadioGroupProps<Value>) {
  return (
    <AriaRadioGroup {...group} aria-label={label} className="" onChange={(value) => onChange?.(value as Value)}>
      {children}
    </AriaRadioGroup>
  );
}
