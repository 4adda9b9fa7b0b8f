import type { ReactNode } from 'react';
import { FieldError, Label, Text } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { useLook } from '../theme/look';
import { IconView } from './IconView';
import './FieldFrame.css';

/** What every field has around its input. */
export interface FieldFrameProps {
  label?: string;
  /** Stands under the field; an error takes its place. */
  help?: string;
  error?: string;
  /** Leads the field. */
  icon?: Glyph;
  /** Ends the field: an icon or a button. */
  trailing?: ReactNode;
  /** The theme says it where these don't. */
  border?: 'outline' | 'underline' | 'none';
  isFilled?: boolean;
}

interface FrameProps extends FieldFrameProps {
  /** The label makes room for a text. */
  hasValue: boolean;
  counter?: string;
  children: ReactNode;
}

export function FieldFrame({
  label,
  help,
  error,
  icon,
  trailing,
  border,
  isFilled,
  hasValue,
  counter,
  children,
}: FrameProps) {
  const look = useLook().textField;
  const kind = border ?? look.borderType;
  return (
    <>
      <div
        className="field-frame"
        data-border={kind}
        data-filled={(isFilled ?? look.filled) || undefined}
        data-icon={icon ? true : undefined}
        data-labelled={label ? true : undefined}
        data-has-value={hasValue || undefined}
        data-plain-at-rest={!look.unfocusedHasBorder || undefined}
        data-plain-in-use={!look.focusedHasBorder || undefined}
      >
        {kind === 'outline' && (
          <fieldset aria-hidden="true" className="field-outline">
            {label && <legend>{label}</legend>}
          </fieldset>
        )}
        <IconView icon={icon} />
        <div className="field-body">
          {label && <Label className="field-label">{label}</Label>}
          {children}
        </div>
        {trailing && <div className="field-trailing">{trailing}</div>}
      </div>
      {(help || error || counter) && (
        <div className="field-notes">
          {error ? <FieldError>{error}</FieldError> : <Text slot="description">{help}</Text>}
          {counter && <span>{counter}</span>}
        </div>
      )}
    </>
  );
}
