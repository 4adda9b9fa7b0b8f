import { createContext, useContext } from 'react';
import { TextField, type TextFieldProps } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';

/** True once the owner has tried to accept what stands in the fields. */
export const CheckedContext = createContext(false);

export interface LabelledTextFieldProps extends Pick<TextFieldProps, 'isSample'> {
  label: string;
  value: string | null;
  /** Called with each letter. */
  onChange: (text: string) => void;
  /** An example, shown while the field is empty. */
  hint?: string;
  help?: string;
  /** The field grows with its text up to so many lines. */
  maxLines?: number;
  /** Masked until the owner asks to see it. */
  isSecret?: boolean;
  /** Which keyboard a phone offers. */
  inputMode?: 'decimal' | 'email' | 'numeric' | 'tel' | 'url';
  /** What an empty field says when it can't stay so. */
  required?: string;
}

export function LabelledTextField({ value, required, ...field }: LabelledTextFieldProps) {
  const isChecked = useContext(CheckedContext);
  return (
    <EditorRow>
      <TextField
        {...field}
        value={value ?? ''}
        isRequired={required !== undefined}
        validationBehavior="aria"
        error={isChecked && !value ? required : undefined}
      />
    </EditorRow>
  );
}
