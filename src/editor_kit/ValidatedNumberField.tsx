import { TextField } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import { type NumberFieldProps, useNumberText } from './useNumberText';

export type ValidatedNumberFieldProps = NumberFieldProps;

/** A number that is mostly typed, in a field that says what is wrong, with a slider below. */
export function ValidatedNumberField(field: ValidatedNumberFieldProps) {
  const { input, isInvalid } = useNumberText(field);
  return (
    <EditorRow>
      <TextField {...input} label={field.label} error={isInvalid ? 'Invalid Value' : undefined} />
      <NumberSlider {...field} />
    </EditorRow>
  );
}
