import { FieldError, Input, Label, TextField } from 'react-aria-components';
import { NumberSlider } from './NumberSlider';
import './SliderNumberField.css';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** For numbers that owners mostly set with the slider, rather than type. */
export function SliderNumberField(field: NumberFieldProps) {
  const { input, error } = useNumberText(field);
  return (
    <TextField {...input} isInvalid={error !== undefined} className="slider-number">
      <Label>{field.label}</Label>
      <NumberSlider {...field} />
      <FieldError>{error}</FieldError>
      <Input />
    </TextField>
  );
}
