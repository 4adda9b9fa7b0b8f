import type { FocusEvent } from 'react';

/** For fields whose text is rather replaced than changed. */
export function selectAll({ target }: FocusEvent<Element>) {
  const input = target as HTMLInputElement;
  input.select();
  // Where the press that gave the focus ends, WebKit would set the cursor. The next press may.
  const press = new AbortController();
  const listen = { once: true, signal: press.signal };
  input.addEventListener('mouseup', (event) => event.preventDefault(), listen);
  input.addEventListener('mousedown', () => press.abort(), listen);
}
