import { createContext, useContext } from 'react';
import { TextField, type TextFieldProps } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';

/** True once the owner has tried to accept the form. Required fields that are empty then show an error. */
export const CheckedContext = createContext(false);

export interface LabelledTextFieldProps extends Pick<TextFieldProps, 'isSampleText'> {
  label: string;
  value: string | null;
  onChange: (text: string) => void;
  hint?: string;
  help?: string;
  /** The field grows with its text up to this many lines. */
  maxLines?: number;
  isSecret?: boolean;
  inputMode?: 'decimal' | 'email' | 'numeric' | 'tel' | 'url';
  /** The error message of an empty field. Without it, the field is optional. */
  required?: string;
  /** Returns what a typed text becomes once the owner leaves the field, such as a link with "https://" in front. */
  complete?: (text: string) => string;
}

export function LabelledTextField({ value, required, complete, ...field }: LabelledTextFieldProps) {
  const isChecked = useContext(CheckedContext);
  const completeText = () => {
    const completed = value && complete?.(value);
    if (completed && completed !== value) field.onChange(completed);
  };
  return (
    <EditorRow>
      <TextField
        {...field}
        value={value ?? ''}
        onBlur={completeText}
        isRequired={required !== undefined}
        validationBehavior="aria"
        error={isChecked && !value ? required : undefined}
      />
    </EditorRow>
  );
}
