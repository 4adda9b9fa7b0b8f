import type { MouseEvent, ReactNode } from 'react';
import { FieldError, Label, Text } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { useLook } from '../theme/useLook';
import { IconView } from './IconView';
import './FieldFrame.css';

export interface FieldFrameProps {
  label?: string;
  /** Help text under the field; an error replaces it. */
  help?: string;
  error?: string;
  /** Icon at the start of the field. */
  icon?: Glyph;
  /** Icon or button at the end of the field. */
  trailing?: ReactNode;
  /** The theme decides about `border` and `isFilled` where they are left out. */
  border?: 'outline' | 'underline' | 'none';
  isFilled?: boolean;
}

interface FrameProps extends FieldFrameProps {
  /** Moves the label up, out of the way of the field's text. */
  hasValue: boolean;
  counter?: string;
  children: ReactNode;
}

/** Focuses the input when any part of its frame is pressed, except a button. */
function focusInput({ currentTarget, target }: MouseEvent<HTMLElement>) {
  if ((target as Element).closest('button, input, textarea')) return;
  currentTarget.querySelector<HTMLElement>('input, textarea')?.focus();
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
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the keyboard reaches the input itself */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard reaches the input itself */}
      <div
        className="touch-target field-frame"
        data-border={kind}
        data-filled={(isFilled ?? look.filled) || undefined}
        data-icon={icon ? true : undefined}
        data-labelled={label ? true : undefined}
        data-has-value={hasValue || undefined}
        data-plain-at-rest={!look.unfocusedHasBorder || undefined}
        data-plain-in-use={!look.focusedHasBorder || undefined}
        onClick={focusInput}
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
          {counter && <span className="field-counter">{counter}</span>}
        </div>
      )}
    </>
  );
}
