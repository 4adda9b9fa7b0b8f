/*
 * Shows two sets of three text fields, filled and outlined. The fields of a set share one text, so
 * typing in one or clearing it changes all three, even the disabled one.
 */
import { useState } from 'react';
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { TextField, type TextFieldProps } from '../../../../toolkit/controls/TextField';
import { M3DemoClearFieldButton } from './M3DemoClearFieldButton';
import './M3TextFields.css';

export const M3TextFields = () => (
  <div className="m3-text-fields">
    <FieldsOfOneText label="Filled" look={{ isFilled: true }} limit={{ maxLength: 10, allowsLonger: true }} />
    <FieldsOfOneText label="Outlined" look={{ border: 'outline' }} />
  </div>
);

interface FieldsOfOneTextProps {
  label: string;
  look: Pick<TextFieldProps, 'border' | 'isFilled'>;
  limit?: Pick<TextFieldProps, 'maxLength' | 'allowsLonger'>;
}

function FieldsOfOneText({ label, look, limit }: FieldsOfOneTextProps) {
  const [value, onChange] = useState('');
  const clear = () => onChange('');
  // These are the common props. Each field spreads them first and then overrides some, so the
  // order of the props matters.
  const field = {
    ...look,
    value,
    onChange,
    hint: 'hint text',
    help: 'supporting text',
    icon: editorIcon('search'),
    trailing: <M3DemoClearFieldButton onClear={clear} />,
  };
  // The first field is filled only if the look says so, but the pair below it is always filled,
  // also in the outlined set. The limit applies only to the field with the error text.
  return (
    <>
      <TextField {...field} label={label} isFilled={look.isFilled ?? false} />
      <div className="m3-text-field-pair">
        <TextField {...field} {...limit} label={label} isFilled error="error text" />
        <TextField
          {...field}
          label="Disabled"
          isFilled
          isDisabled
          trailing={<M3DemoClearFieldButton onClear={clear} isDisabled />}
        />
      </div>
    </>
  );
}
