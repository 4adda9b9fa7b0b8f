/*
 * Shows text fields with different borders, fillings and icons, in a column. The first three check
 * what is typed, the fourth is free of checks, and the last two are disabled with fixed values.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconView } from '../../controls/IconView';
import { TextField, type TextFieldProps } from '../../controls/TextField';
import { SampleColumn } from '../Samples';

type Look = Omit<TextFieldProps, 'value'>;

const icons = { icon: editorIcon('search'), trailing: <IconView icon={editorIcon('info')} /> };

/**
 * Each field holds its own text. An empty text is no error, and the search for "a" heeds case, so
 * "A" fails. The props after look win over it, while the hint before it can be replaced.
 */
function CheckedField(look: Look) {
  const [value, onChange] = useState('');
  const error = value && !value.includes('a') ? "Any entry without an 'a' will trigger this error" : undefined;
  return <TextField hint="Hint: Write something..." {...look} {...{ value, onChange, error }} />;
}

function CollapsedField() {
  const [value, onChange] = useState('');
  return <TextField hint="Hint: Collapsed TextField..." border="none" isFilled={false} {...{ value, onChange }} />;
}

export const TextFieldShowcase = () => (
  <SampleColumn>
    <CheckedField label="Label: Underline border by default if not defined" />
    <CheckedField label="Label: Underline border by default, filled by the field" isFilled />
    <CheckedField label="Label: Outline set by the field" border="outline" {...icons} />
    <CollapsedField />
    <TextField label="TextField - Disabled label" value="" isDisabled />
    <TextField label="TextField - Disabled label" value="Disabled with text entry" isDisabled {...icons} />
  </SampleColumn>
);
