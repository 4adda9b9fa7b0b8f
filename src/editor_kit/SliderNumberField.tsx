import { useId } from 'react';
import { Input, TextField } from 'react-aria-components';
import { EditorRow } from './EditorRow';
import { NumberSlider } from './NumberSlider';
import './SliderNumberField.css';
import { type NumberFieldProps, useNumberText } from './useNumberText';

/** A number on a slider, with a small box to type it. What is typed outside the range changes nothing. */
export function SliderNumberField(field: NumberFieldProps) {
  const { input, isInvalid } = useNumberText(field);
  const id = useId();
  return (
    <EditorRow>
      <div className="number-box">
        <span id={id}>{field.label}</span>
        <TextField {...input} aria-labelledby={id} isInvalid={isInvalid}>
          <Input onFocus={({ target }) => target.select()} />
        </TextField>
      </div>
      <NumberSlider {...field} />
    </EditorRow>
  );
}
