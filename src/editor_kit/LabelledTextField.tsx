import { createContext, useContext, useState } from 'react';
import { asciiDigits } from '../platform/asciiDigits';
import { TextField, type TextFieldProps } from '../toolkit/controls/TextField';
import { asAddress } from './asAddress';
import { EditorRow } from './EditorRow';

/** True once the owner has tried to accept the form. Required fields that are empty then show an error. */
export const CheckedContext = createContext(false);

export interface LabelledTextFieldProps extends Pick<TextFieldProps, 'isSampleText' | 'isVerbatim'> {
  label: string;
  value: string | null;
  onChange: (text: string) => void;
  hint?: string;
  help?: string;
  /** The field grows with its text up to this many lines. */
  maxLines?: number;
  isSecret?: boolean;
  inputMode?: 'decimal' | 'email' | 'numeric' | 'tel' | 'url';
  /** The error message of an empty field, whose text stays as it was. Without it, the field is optional. */
  required?: string;
  /**
   * Returns what a typed text becomes, such as a link with "https://" in front. The field shows it once the owner leaves.
   * Without a result, the text stays, and the field says what is wrong with it.
   */
  complete?: (text: string) => string | undefined;
  problem?: string;
}

export function LabelledTextField(props: LabelledTextFieldProps) {
  const { value, onChange, required, complete, problem = 'Please enter valid url', ...field } = props;
  const isChecked = useContext(CheckedContext);
  const [typed, setTyped] = useState<{ text: string; before: string | null }>();
  const isNumber = /tel|numeric|decimal/.test(field.inputMode ?? '');
  const completed = (text: string) => complete?.(text) ?? (isNumber ? asciiDigits(text) : text);
  const valueFor = ({ text, before } = typed!) => (required && !text ? (before ?? '') : completed(text));
  const type = (text: string) => {
    const next = { text, before: typed ? typed.before : value };
    setTyped(next);
    onChange(valueFor(next));
  };
  // The typed text stays while it gives the same value, which may also be changed elsewhere.
  const shown = (typed && valueFor() === value ? typed.text : value) ?? '';
  const isWrong = !typed && value && complete && complete(value) === undefined;
  return (
    <EditorRow>
      <TextField
        {...(complete && asAddress)}
        {...field}
        value={shown}
        onChange={type}
        onBlur={() => (shown || !required) && setTyped(undefined)}
        isRequired={required !== undefined}
        validationBehavior="aria"
        error={isWrong ? problem : isChecked && !shown ? required : undefined}
      />
    </EditorRow>
  );
}
