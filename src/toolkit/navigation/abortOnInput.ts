/** Aborts once the owner touches, scrolls or types in `place`, so that automatic scrolling never works against them. */
export function abortOnInput(place: Document | Element): AbortController {
  const owner = new AbortController();
  for (const act of ['pointerdown', 'wheel', 'keydown']) {
    place.addEventListener(act, () => owner.abort(), { capture: true, signal: owner.signal });
  }
  return owner;
}
