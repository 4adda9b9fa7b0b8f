import { FieldError, Input, Label, TextField } from 'react-aria-components';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import './SliderNumberField.css';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** A number on a slider, with a small box to type it. */
export function SliderNumberField<Value extends number | null>(field: NumberFieldProps<Value>) {
  const { input, error } = useNumberText(field);
  return (
    <EditorRow>
      <TextField {...input} isInvalid={error !== undefined} className="number-box">
        <Label>{field.label}</Label>
        <FieldError>{error}</FieldError>
        <Input />
      </TextField>
      <NumberSlider {...field} />
    </EditorRow>
  );
}
