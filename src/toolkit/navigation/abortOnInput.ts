/** Aborts once the owner touches, scrolls or types, so that automatic scrolling never works against them. */
export function abortOnInput(document: Document): AbortController {
  const owner = new AbortController();
  for (const act of ['pointerdown', 'wheel', 'keydown']) {
    document.addEventListener(act, () => owner.abort(), { capture: true, signal: owner.signal });
  }
  return owner;
}
