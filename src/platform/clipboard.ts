/** For pages that came over plain http, as on a phone in the same network: they have no `navigator.clipboard`. */
function copyBySelection(text: string): boolean {
  // A span, since a text field would take the focus, and a phone would show its keyboard.
  const copy = document.createElement('span');
  copy.textContent = text;
  copy.style.cssText = 'position: fixed; opacity: 0; white-space: pre; user-select: text; -webkit-user-select: text';
  document.body.append(copy);
  document.getSelection()?.selectAllChildren(copy);
  const copied = document.execCommand('copy');
  copy.remove();
  return copied;
}

/** True when the text is on the clipboard. Call it from a press or a key, since browsers refuse it elsewhere. */
export async function copyText(text: string): Promise<boolean> {
  if (!navigator.clipboard) return copyBySelection(text);
  return navigator.clipboard.writeText(text).then(
    () => true,
    () => copyBySelection(text),
  );
}

/** The text on the clipboard; null if the browser or the owner doesn't allow reading it. */
export const pastedText = async (): Promise<string | null> => navigator.clipboard.readText().catch(() => null);
export const canPaste = (): boolean => Boolean(navigator.clipboard?.readText);
