/*
 * Shows two groups of three text fields, filled and outlined. Each group owns one text, so typing
 * in a field or clearing it changes all three at once. The shared properties are gathered in one
 * object, and each field overrides what differs.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { TextField, type TextFieldProps } from '../../../toolkit/controls/TextField';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import './m3DemoTextInputsGroup.css';

const M3DemoClearFieldButton = ({ onClear, isDisabled }: { onClear(): void; isDisabled?: boolean }) => (
  <IconButton
    label="Clear"
    icon={editorIcon('clear')}
    isDisabled={isDisabled}
    onPress={({ target }) => {
      onClear();
      // Pressing the button takes the focus, so it is given back to the input. This needs an
      // ancestor with the class field that contains an input, or the lookup fails.
      target.closest('.field')!.querySelector('input')!.focus();
    }}
  />
);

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

/**
 * The limit goes only to the field with the error text. With a maximum of 10, eleven characters
 * are still kept, as allowsLonger is set.
 */
function FieldsOfOneText({ label, look, limit }: FieldsOfOneTextProps) {
  const [value, onChange] = useState('');
  const clear = () => onChange('');
  // Spread first in each field, so later properties win: the outlined group is unfilled in its
  // first field only.
  const field = {
    ...look,
    value,
    onChange,
    hint: 'hint text',
    help: 'supporting text',
    icon: editorIcon('search'),
    trailing: <M3DemoClearFieldButton onClear={clear} />,
  };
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

export const m3DemoTextInputsGroup: M3DemoComponentGroup = {
  title: 'Text inputs',
  samples: [
    {
      title: 'Text fields',
      explanation: 'Use TextField with different InputDecoration',
      content: <M3TextFields />,
    },
  ],
};
