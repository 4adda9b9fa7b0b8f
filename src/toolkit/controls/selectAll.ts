import type { FocusEvent } from 'react';

/** Selects a field's whole text on focus, for values that are replaced rather than edited. */
export function selectAll({ target }: FocusEvent<Element>) {
  const input = target as HTMLInputElement;
  input.select();
  // WebKit places the caret when the mouse button is released, which would undo the selection. Later presses may place
  // it.
  const press = new AbortController();
  const listen = { once: true, signal: press.signal };
  input.addEventListener('mouseup', (event) => event.preventDefault(), listen);
  input.addEventListener('mousedown', () => press.abort(), listen);
}
