/** Focuses the first field with an error. Returns false if there is none. */
export function focusWrongField(within: HTMLElement): boolean {
  const wrong = within.querySelector<HTMLElement>('[aria-invalid]');
  wrong?.focus();
  return wrong !== null;
}
