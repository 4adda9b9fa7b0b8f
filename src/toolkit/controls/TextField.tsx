import { type CSSProperties, useState } from 'react';
import {
  TextField as AriaTextField,
  type TextFieldProps as AriaTextFieldProps,
  Input,
  TextArea,
} from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { IconButton } from './IconButton';
import { selectAll } from './selectAll';
import './TextField.css';

export interface TextFieldProps
  extends FieldFrameProps,
    Omit<AriaTextFieldProps, 'children' | 'className' | 'value' | 'isInvalid' | 'prefix'> {
  value: string;
  /** Shown while the field is empty. */
  hint?: string;
  /** Stand before and after what is typed: a currency, a unit. */
  prefix?: string;
  suffix?: string;
  /** More than one makes it grow with its text up to so many lines. */
  maxLines?: number;
  /** Masked like a password, in several lines too, and nothing that a browser keeps for the next form. */
  isSecret?: boolean;
  /** Whether a text only stands there to be replaced. It is selected when the field gets the focus. */
  isSample?: (text: string) => boolean;
  /** Lets a text stand that is longer than `maxLength`, and shows that it is. */
  allowsLonger?: boolean;
}

export function TextField({
  label,
  help,
  error,
  icon,
  trailing,
  border,
  isFilled,
  hint,
  prefix,
  suffix,
  maxLines = 1,
  type,
  isSecret,
  isSample,
  allowsLonger = false,
  ...field
}: TextFieldProps) {
  const [isRevealed, setRevealed] = useState(false);
  const what = isSecret ? label : 'the password';
  const eye = (
    <IconButton
      label={`${isRevealed ? 'Hide' : 'Show'} ${what}`}
      icon={editorIcon(isRevealed ? 'hide_source_outlined' : 'remove_red_eye_outlined')}
      onPress={() => setRevealed(!isRevealed)}
    />
  );
  const { value, maxLength } = field;
  const isTooLong = maxLength !== undefined && value.length > maxLength;
  return (
    <AriaTextField
      aria-label={label ? undefined : hint}
      onFocus={isSample?.(field.value) ? selectAll : undefined}
      {...(isSecret && { autoComplete: 'off', spellCheck: 'false' })}
      {...field}
      maxLength={allowsLonger ? undefined : maxLength}
      type={isRevealed ? 'text' : type}
      isInvalid={Boolean(error) || isTooLong}
      className="field"
      data-too-long={isTooLong || undefined}
      data-masked={(isSecret && !isRevealed) || undefined}
    >
      <FieldFrame
        {...{ label, help, error, icon, border, isFilled }}
        trailing={trailing ?? ((type === 'password' || isSecret) && eye)}
        hasValue={value !== ''}
        counter={maxLength === undefined ? undefined : `${value.length}/${maxLength}`}
      >
        {prefix && <span className="field-affix">{prefix}</span>}
        {maxLines > 1 ? (
          <TextArea placeholder={hint} rows={1} style={{ '--most-lines': maxLines } as CSSProperties} />
        ) : (
          <Input placeholder={hint} />
        )}
        {suffix && <span className="field-affix">{suffix}</span>}
      </FieldFrame>
    </AriaTextField>
  );
}
