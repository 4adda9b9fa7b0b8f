import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LabelledTextField, type LabelledTextFieldProps } from './LabelledTextField';

export interface TextListFieldProps extends Omit<LabelledTextFieldProps, 'value' | 'onChange'> {
  value: readonly string[];
  onChange: (texts: string[]) => void;
}

const textsIn = (typed: string) =>
  typed
    .split(/[,،，、]/)
    .map((text) => text.trim())
    .filter(Boolean);

/** Edits several short texts in one field, separated by commas. */
export const TextListField = observer(function TextListField({ value, onChange, ...field }: TextListFieldProps) {
  const [typed, setTyped] = useState('');
  const shown = value.join(', ');
  // The typed text stays while it gives the same list. Otherwise, nobody could type a comma.
  const isCurrent = textsIn(typed).join(', ') === shown;
  const type = (text: string) => {
    setTyped(text);
    onChange(textsIn(text));
  };
  return <LabelledTextField {...field} value={isCurrent ? typed : shown} onChange={type} />;
});
