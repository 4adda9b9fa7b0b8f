import { useState } from 'react';
import type { KeyboardEvent } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Color } from '../../model/color';
import { canPaste, copyText, pastedText } from '../../platform/clipboard';
import { IconButton } from '../../toolkit/controls/IconButton';
import { selectAll } from '../../toolkit/controls/selectAll';
import { TextField } from '../../toolkit/controls/TextField';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { colorCode, colorFromCode } from './colorCode';

export interface CodeFieldProps {
  color: Color;
  onChange: (color: Color) => void;
  onEnter: () => void;
}

interface Typed {
  text: string;
  /** The colour from before the typing, which is in force again while the text is no whole code. */
  before: Color;
  inForce: Color;
}

/** "#1B5" is a code, and also the beginning of "#1B5E20". It counts once the owner leaves the field. */
const isShort = (text: string) => text.trim().length <= 4;

/** A colour that is picked elsewhere replaces the typed text. */
export function CodeField({ color, onChange, onEnter }: CodeFieldProps) {
  const toasts = useToasts();
  const [typed, setTyped] = useState<Typed | null>(null);
  const current = typed?.inForce === color ? typed : null;
  const code = colorCode(color);
  const wanted = current ? colorFromCode(current.text) : color;
  const type = (text: string) => {
    const { before } = current ?? { before: color };
    const inForce = (isShort(text) ? undefined : colorFromCode(text)) ?? before;
    setTyped({ text, before, inForce });
    if (inForce !== color) onChange(inForce);
  };
  const leave = () => {
    if (wanted === undefined) return;
    setTyped(null);
    if (wanted !== color) onChange(wanted);
  };
  const acceptOnEnter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return event.continuePropagation();
    // Otherwise the same key press would reach the button that gets the focus back.
    event.preventDefault();
    leave();
    onEnter();
  };
  const copy = async () =>
    toasts.show({ text: (await copyText(code)) ? `Copied ${code}` : 'The browser refused to copy' });
  const paste = async () => {
    const text = await pastedText();
    if (text === null) return toasts.show({ text: 'The browser refused. Paste into the field instead' });
    const pasted = colorFromCode(text);
    if (pasted === undefined) toasts.show({ text: 'There is no color code on the clipboard' });
    else {
      setTyped(null);
      onChange(pasted);
    }
  };
  return (
    <div className="color-code">
      <TextField
        aria-label="Color code"
        value={current?.text ?? code}
        onChange={type}
        onFocus={selectAll}
        onBlur={leave}
        onKeyDown={acceptOnEnter}
        error={wanted === undefined ? 'Enter a code like #2196F3' : undefined}
        border="outline"
        isVerbatim
        autoComplete="off"
      />
      <IconButton label="Copy" icon={editorIcon('content_copy')} onPress={copy} />
      {canPaste() && <IconButton label="Paste" icon={editorIcon('content_paste')} onPress={paste} />}
    </div>
  );
}
