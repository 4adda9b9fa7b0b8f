/** A page that came over plain http, as on a phone in the same network, has no clipboard of the modern kind. */
function copyBySelection(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  const focused = document.activeElement;
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  if (focused instanceof HTMLElement) focused.focus();
  return copied;
}

/** True when the text is on the clipboard. Call it from a press or a key: elsewhere browsers refuse. */
export async function copyText(text: string): Promise<boolean> {
  if (!navigator.clipboard) return copyBySelection(text);
  return navigator.clipboard.writeText(text).then(
    () => true,
    () => copyBySelection(text),
  );
}

/** What is on the clipboard, if the browser and the owner allow it. */
export const pastedText = async (): Promise<string> => navigator.clipboard.readText().catch(() => '');
export const canPaste = (): boolean => Boolean(navigator.clipboard?.readText);
