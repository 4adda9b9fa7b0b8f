import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Color } from '../../model/color';
import { canPaste, copyText, pastedText } from '../../platform/clipboard';
import { IconButton } from '../../toolkit/controls/IconButton';
import { TextField } from '../../toolkit/controls/TextField';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { colorCode, colorFromCode } from './colorCode';

export interface CodeFieldProps {
  color: Color;
  onChange: (color: Color) => void;
}

/** The colour's code, to type, copy and paste. */
export function CodeField({ color, onChange }: CodeFieldProps) {
  const messages = useMessages();
  const [typed, setTyped] = useState<string | null>(null);
  const code = colorCode(color);
  const take = (text: string) => {
    const given = colorFromCode(text);
    if (given !== undefined) onChange(given);
    return given !== undefined;
  };
  const copy = async () =>
    messages.show({ text: (await copyText(code)) ? `Copied ${code}` : 'The browser refused to copy' });
  const paste = async () => {
    if (!take(await pastedText())) messages.show({ text: 'There is no colour code on the clipboard' });
  };
  return (
    <div className="color-code">
      <TextField
        aria-label="Color code"
        value={typed ?? code}
        onChange={(text) => {
          setTyped(text);
          take(text);
        }}
        onBlur={() => setTyped(null)}
        border="outline"
        spellCheck="false"
        autoComplete="off"
      />
      <IconButton label="Copy" icon={editorIcon('content_copy')} onPress={copy} />
      {canPaste() && <IconButton label="Paste" icon={editorIcon('content_paste')} onPress={paste} />}
    </div>
  );
}
