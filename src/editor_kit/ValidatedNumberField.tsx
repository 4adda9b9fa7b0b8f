import { TextField } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** For numbers that owners mostly type, rather than set with the slider. */
export function ValidatedNumberField<Value extends number | null>(field: NumberFieldProps<Value>) {
  const { input, error } = useNumberText(field);
  return (
    <EditorRow>
      <TextField {...input} label={field.label} error={error} />
      <NumberSlider {...field} />
    </EditorRow>
  );
}
