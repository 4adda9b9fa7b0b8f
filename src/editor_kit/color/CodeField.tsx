import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Color } from '../../model/color';
import { canPaste, copyText, pastedText } from '../../platform/clipboard';
import { IconButton } from '../../toolkit/controls/IconButton';
import { TextField } from '../../toolkit/controls/TextField';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { colorCode, colorFromCode } from './colorCode';

export interface CodeFieldProps {
  color: Color;
  onChange: (color: Color) => void;
}

/** While the typed code is invalid, the colour from before the typing is in force. */
export function CodeField({ color, onChange }: CodeFieldProps) {
  const toasts = useToasts();
  const [typed, setTyped] = useState<{ text: string; before: Color } | null>(null);
  const code = colorCode(color);
  const isWrong = typed !== null && colorFromCode(typed.text) === undefined;
  const type = (text: string) => {
    const before = typed?.before ?? color;
    setTyped({ text, before });
    const next = colorFromCode(text) ?? before;
    if (next !== color) onChange(next);
  };
  const copy = async () =>
    toasts.show({ text: (await copyText(code)) ? `Copied ${code}` : 'The browser refused to copy' });
  const paste = async () => {
    const text = await pastedText();
    if (text === null) return toasts.show({ text: 'The browser refused. Paste into the field instead' });
    const pasted = colorFromCode(text);
    if (pasted === undefined) toasts.show({ text: 'There is no color code on the clipboard' });
    else onChange(pasted);
  };
  return (
    <div className="color-code">
      <TextField
        aria-label="Color code"
        value={typed?.text ?? code}
        onChange={type}
        onBlur={() => setTyped(null)}
        error={isWrong ? 'Enter a code like #2196F3' : undefined}
        border="outline"
        spellCheck="false"
        autoComplete="off"
      />
      <IconButton label="Copy" icon={editorIcon('content_copy')} onPress={copy} />
      {canPaste() && <IconButton label="Paste" icon={editorIcon('content_paste')} onPress={paste} />}
    </div>
  );
}
