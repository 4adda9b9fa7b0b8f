import { TextField } from '../toolkit/controls/TextField';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** For numbers that owners mostly type, rather than set with the slider. */
export function ValidatedNumberField(field: NumberFieldProps) {
  const { input, error } = useNumberText(field);
  return (
    <EditorRow>
      <TextField {...input} label={field.label} error={error} />
      <NumberSlider {...field} />
    </EditorRow>
  );
}
