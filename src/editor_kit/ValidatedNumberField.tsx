import { TextField } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** A number that is mostly typed, in a field that says what is wrong, with a slider below. */
export function ValidatedNumberField(field: NumberFieldProps) {
  const { input, isInvalid } = useNumberText(field);
  return (
    <EditorRow>
      <TextField {...input} label={field.label} error={isInvalid ? 'Invalid Value' : undefined} />
      <NumberSlider {...field} />
    </EditorRow>
  );
}
