import { TextField } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';

export interface LabelledTextFieldProps {
  label: string;
  value: string | null;
  /** Called with each letter. */
  onChange: (text: string) => void;
  /** An example, shown while the field is empty. */
  hint?: string;
  help?: string;
  /** The field grows with its text up to so many lines. */
  maxLines?: number;
}

export function LabelledTextField({ value, ...field }: LabelledTextFieldProps) {
  return (
    <EditorRow>
      <TextField {...field} value={value ?? ''} />
    </EditorRow>
  );
}
