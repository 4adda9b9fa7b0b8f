/** Aborted once the owner touches, scrolls or types: what moves by itself until then would take the page from their hands. */
export function abortOnInput(document: Document): AbortController {
  const owner = new AbortController();
  for (const act of ['pointerdown', 'wheel', 'keydown']) {
    document.addEventListener(act, () => owner.abort(), { capture: true, signal: owner.signal });
  }
  return owner;
}
