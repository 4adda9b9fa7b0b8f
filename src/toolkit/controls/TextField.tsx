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
  /** Placeholder, shown while the field is empty. */
  hint?: string;
  /** `prefix` and `suffix` are fixed texts around the input, such as a currency or a unit. */
  prefix?: string;
  suffix?: string;
  /** Above 1, the field grows with its text up to this number of lines. */
  maxLines?: number;
  /** Masks the text like a password, even in several lines, and asks browsers not to remember it. */
  isSecret?: boolean;
  /** Tells whether a text is only an example. An example is selected on focus, ready to be replaced. */
  isSampleText?: (text: string) => boolean;
  /**
   * For names, codes and addresses: a phone's keyboard adds no capitals, corrections or curly quotation marks. By
   * default, only secrets and fields with a `type` or an `inputMode` are typed like that.
   */
  isVerbatim?: boolean;
  /** Accepts a text longer than `maxLength` and marks the field as invalid. */
  allowsLonger?: boolean;
}

const verbatim = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: 'false' } as const;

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
  isSampleText,
  isVerbatim,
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
      onFocus={isSampleText?.(field.value) ? selectAll : undefined}
      {...(isSecret && { autoComplete: 'off' })}
      {...((isVerbatim ?? (isSecret || type || field.inputMode)) && verbatim)}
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
          <TextArea dir="auto" placeholder={hint} rows={1} style={{ '--most-lines': maxLines } as CSSProperties} />
        ) : (
          <Input dir="auto" placeholder={hint} />
        )}
        {suffix && <span className="field-affix">{suffix}</span>}
      </FieldFrame>
    </AriaTextField>
  );
}
